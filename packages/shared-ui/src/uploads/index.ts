export { getFileMeta, getUploadcareUrl, isUploadcareFile } from './addresses'
export { isTooLarge } from './checks'
export { FileUploadField, FileUploadField as FileUploadFieldBase, type FileUploadFieldProps } from './FileUploadField'
export { buildUploadcareUrl, cropPercToPx, getImageSize, getInitialImageCrop } from './crop'
export type * from './types'
export { ImageCropper } from './images/ImageCropper'
export {
  ImageUploadField,
  ImageUploadField as ImageUploadFieldBase,
  type ImageUploadFieldProps,
} from './images/ImageUploadField'
export { useImageUpload } from './images/useImageUpload'
export { UploadcareProvider, useUploadcareConfig } from './UploadcareProvider'
export { useFileUpload } from './useFileUpload'
export { useServerFiles, useServerImages } from './useServerItems'
