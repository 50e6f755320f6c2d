import {
  FileUploadField as SharedFileUploadField,
  ImageUploadField as SharedImageUploadField,
  type FileUploadFieldProps,
  type ImageUploadFieldProps,
} from '@habitra/shared-ui'
import { labelVariation } from './labelVariation'

// Apart from the other controls: whoever shows a checkbox doesn't load what uploads need.

export const FileUploadField = (props: FileUploadFieldProps) => (
  <SharedFileUploadField labelVariation={labelVariation} {...props} />
)

export const ImageUploadField = (props: ImageUploadFieldProps) => (
  <SharedImageUploadField labelVariation={labelVariation} {...props} />
)
