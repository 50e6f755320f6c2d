import type { PickedAsset } from '@habitra/hooks'

/** Of `maxSize`, in kilobytes of 1024 bytes. */
export const defaultMaxSize = 15_360

export const isTooLarge = (file: Pick<File, 'size'>, maxSize: number) => file.size > maxSize * 1024

/** A phone doesn't always say how large a file is: such a one passes. */
export const isAssetTooLarge = ({ fileSize = 0 }: PickedAsset, maxSize: number) =>
  isTooLarge({ size: fileSize }, maxSize)

interface TypeCheck {
  files: readonly (Pick<File, 'name' | 'type'> | PickedAsset)[]
  /** Kinds ("image/*"), types ("application/pdf") or extensions (".pdf"); all types when absent. */
  accept?: readonly string[]
}

/** Whether each file is of one of the accepted types. */
export const getIsValidFiletype = ({ files, accept }: TypeCheck) =>
  !accept || files.every((file) => accept.some((entry) => isOfType(file, entry)))

function isOfType(file: TypeCheck['files'][number], entry: string) {
  const type = file.type ?? ''
  if (entry.endsWith('/*')) return type.startsWith(entry.slice(0, -1))
  const name = 'name' in file ? file.name : 'fileName' in file ? file.fileName : undefined
  return type === entry || (!!name && extensionOf(name) === extensionOf(entry))
}

/** With its dot; a text without one counts whole. */
const extensionOf = (text: string) => text.slice(Math.max(0, text.lastIndexOf('.'))).toLowerCase()
