/*
 * Holds the English and Spanish texts of the image upload and offers them through one hook. Texts
 * that depend on a number, a name or `multiple` are functions, so each language can build its own
 * sentence.
 */
import { useOwnTexts } from '../../kitTexts'
import type { ImageCrop } from '../types'

/**
 * Cropping places are read out in percent, rounded only for the text: a width of 33.4 becomes "33%
 * wide" while the crop itself keeps its fraction.
 */
type Place = Pick<ImageCrop, 'x' | 'y' | 'width' | 'height'>

/** Functions of `multiple`: whether the field takes several images. */
const english = {
  // The return type is written out because TypeScript would otherwise infer the two English
  // literals, and no Spanish text would fit `typeof english`.
  addImage: (multiple: boolean): string => (multiple ? 'ADD IMAGES' : 'ADD IMAGE'),
  addPhotos: 'Add Photos',
  apply: 'Apply',
  cropBox: 'Crop area',
  cropImage: 'Crop Image',
  cropNamed: (name: string) => `Crop ${name}`,
  cropValue: ({ x, y, width, height }: Place) =>
    `${Math.round(width)}% wide, ${Math.round(height)}% high, ${Math.round(x)}% from the left, ${Math.round(y)}% from the top`,
  customizeGallery: 'Customize Gallery',
  customizeYourGallery: 'Customize Your Gallery',
  describeDialog: (multiple: boolean): string =>
    multiple ? 'Add more images, or modify existing images' : 'Crop or remove the existing image',
  down: 'Down',
  dropImage: (multiple: boolean): string => (multiple ? 'Drop your images here' : 'Drop your image here'),
  // The position counts from 1, so a caller with an index adds one first.
  image: (position: number, count: number) => `Image ${position} of ${count}`,
  left: 'To the left',
  noImage: (multiple: boolean): string => (multiple ? 'There are no images in your gallery' : 'No image added'),
  right: 'To the right',
  takePhoto: (multiple: boolean): string => (multiple ? 'TAKE PHOTOS' : 'TAKE PHOTO'),
  up: 'Up',
}

/**
 * Typed by the English table, so a key that is added there and forgotten here fails to compile.
 */
const spanish: typeof english = {
  addImage: (multiple) => (multiple ? 'AGREGAR IMÁGENES' : 'AGREGAR IMAGEN'),
  addPhotos: 'Agregar fotos',
  apply: 'Aplicar',
  cropBox: 'Área de recorte',
  cropImage: 'Recortar imagen',
  cropNamed: (name) => `Recortar: ${name}`,
  cropValue: ({ x, y, width, height }) =>
    `${Math.round(width)} % de ancho, ${Math.round(height)} % de alto, a ${Math.round(x)} % de la izquierda y a ${Math.round(y)} % de arriba`,
  customizeGallery: 'Personalizar galería',
  customizeYourGallery: 'Personaliza tu galería',
  describeDialog: (multiple) => (multiple ? 'Agrega imágenes o cambia las que hay' : 'Recorta o quita la imagen'),
  down: 'Hacia abajo',
  dropImage: (multiple) => (multiple ? 'Suelta tus imágenes aquí' : 'Suelta tu imagen aquí'),
  image: (position, count) => `Imagen ${position} de ${count}`,
  left: 'A la izquierda',
  noImage: (multiple) => (multiple ? 'No hay imágenes en tu galería' : 'No hay ninguna imagen'),
  right: 'A la derecha',
  takePhoto: (multiple) => (multiple ? 'TOMAR FOTOS' : 'TOMAR FOTO'),
  up: 'Hacia arriba',
}

/**
 * Components call this rather than reading a table, so neither language is fixed in them.
 */
export const useImageTexts = () => useOwnTexts(english, spanish)
