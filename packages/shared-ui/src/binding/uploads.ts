import { isEqual } from '@habitra/utils'
import { useServerFiles, useServerImages, type FileUploadFieldProps, type ImageUploadFieldProps } from '../uploads'
import { getImageSrc } from '../uploads/crop'
import type { FormFieldAccess, FormFieldBinding } from './fieldBinding'

export type BoundFileUploadFieldProps = FormFieldBinding & Omit<FileUploadFieldProps, 'files' | 'onFilesChange'>

/** The form keeps the addresses of the files that have arrived, the field those that are on their way, too. */
export function useBoundFileUploadField(
  { name: _name, ...props }: BoundFileUploadFieldProps,
  { value = [], setValue, error }: Pick<FormFieldAccess<string | string[]>, 'value' | 'setValue' | 'error'>,
): FileUploadFieldProps {
  const stored = [value].flat().filter(Boolean)
  const [files, setFiles] = useServerFiles(stored)
  return {
    ...props,
    error,
    files,
    onFilesChange: (next) => {
      setFiles(next)
      const urls = next.filter(({ loading }) => !loading).map(({ url }) => url)
      // Or a required field would say that it is empty while its first file is on the way.
      if (!isEqual(urls, stored)) setValue(urls)
    },
  }
}

export type BoundImageUploadFieldProps = FormFieldBinding & Omit<ImageUploadFieldProps, 'images' | 'onFilesChange'>

/** The form keeps the addresses of the images as they were cropped. */
export function useBoundImageUploadField(
  { name: _name, ...props }: BoundImageUploadFieldProps,
  { value = [], setValue, error }: Pick<FormFieldAccess<string | string[]>, 'value' | 'setValue' | 'error'>,
): ImageUploadFieldProps {
  const [images, setImages] = useServerImages([value].flat().filter(Boolean))
  return {
    ...props,
    error,
    images,
    onFilesChange: (next) => {
      setImages(next)
      setValue(next.map((image) => getImageSrc(image)))
    },
  }
}
