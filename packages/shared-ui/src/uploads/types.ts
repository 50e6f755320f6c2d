/** A file of a file field. */
export interface UploadFileItem {
  /** Of the entry, not of the stored file. */
  id: string
  /** Empty while the file is on its way. */
  url: string
  name: string
  /** Stands for a file that is on its way. */
  loading?: boolean
}

/** In percent of the image. */
export interface ImageCrop {
  unit: '%'
  x: number
  y: number
  width: number
  height: number
  /** Width by height, which the crop keeps. */
  aspect?: number
}

/** In pixels. */
export interface ImageMeta {
  width: number
  height: number
}

/** An image of an image field. */
export interface UploadImageItem {
  /** Of the entry, not of the stored image; never "placeholder". */
  id: string
  /** Of the whole image. Empty while it is on its way. */
  url: string
  crop?: ImageCrop
  meta?: ImageMeta
  /** Stands for an image that is on its way. */
  loading?: boolean
}

export type UploadKind = 'file' | 'image'

export type UploadErrorCategory = 'tooLarge' | 'invalid' | 'tooMany' | 'default'
