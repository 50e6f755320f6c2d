import { Image } from 'react-native'
import type { ImageCrop, ImageMeta, UploadImageItem } from './types'

type Area = Pick<ImageCrop, 'x' | 'y' | 'width' | 'height'>

export const cropPercToPx = (crop: Area, size: ImageMeta): Area => ({
  x: crop.x * 0.01 * size.width,
  y: crop.y * 0.01 * size.height,
  width: crop.width * 0.01 * size.width,
  height: crop.height * 0.01 * size.height,
})

/** Where the upload service serves the cropped image, no wider than `maxWidth` pixels. */
export function buildUploadcareUrl(url: string, crop: Area, size: ImageMeta, { maxWidth = 0 } = {}) {
  const { x, y, width, height } = cropPercToPx(crop, size)
  const [left, top, cutWidth, cutHeight] = [x, y, width, height].map(toWhole)
  const base = url.endsWith('/') ? url : `${url}/`
  const resize = maxWidth && width > maxWidth ? `-/resize/${maxWidth}x/` : ''
  return `${base}-/crop/${cutWidth}x${cutHeight}/${left},${top}/${resize}`
}

/** Where what is left of an image is served, no wider than `maxWidth` pixels. */
export const getImageSrc = ({ url, crop, meta }: UploadImageItem, options?: { maxWidth?: number }) =>
  crop && meta ? buildUploadcareUrl(url, crop, meta, options) : url

/** Without the sign of a zero from below. */
const toWhole = (value: number) => Math.round(value) || 0

export const getImageSize = (uri: string) =>
  new Promise<ImageMeta>((resolve, reject) => Image.getSize(uri, (width, height) => resolve({ width, height }), reject))

interface InitialCropOptions extends ImageMeta {
  /** Width by height. */
  aspectRatio?: number
}

/** The largest crop of this ratio, at the image's top left. */
export function getInitialImageCrop({ width, height, aspectRatio }: InitialCropOptions): ImageCrop {
  const whole: ImageCrop = { unit: '%', x: 0, y: 0, width: 100, height: 100 }
  if (!aspectRatio) return whole
  const fullWidthHeight = width / aspectRatio
  if (Math.round(fullWidthHeight) === height) return whole
  return fullWidthHeight > height
    ? { ...whole, width: ((height * aspectRatio) / width) * 100 }
    : { ...whole, height: (fullWidthHeight / height) * 100 }
}
