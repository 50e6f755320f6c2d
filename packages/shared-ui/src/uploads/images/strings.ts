import type { ImageCrop } from '../types'

type Place = Pick<ImageCrop, 'x' | 'y' | 'width' | 'height'>

export const english = {
  cropBox: 'Crop area',
  cropValue: ({ x, y, width, height }: Place) =>
    `${Math.round(width)}% wide, ${Math.round(height)}% high, ${Math.round(x)}% from the left, ${Math.round(y)}% from the top`,
}

export const spanish: typeof english = {
  cropBox: 'Área de recorte',
  cropValue: ({ x, y, width, height }) =>
    `${Math.round(width)} % de ancho, ${Math.round(height)} % de alto, a ${Math.round(x)} % de la izquierda y a ${Math.round(y)} % de arriba`,
}
