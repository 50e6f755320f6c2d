/*
 * Uploads chosen files for a field whose list belongs to the caller. A choice from the browser's
 * input or the phone's picker goes through onChange, which checks it, and on to upload, which puts
 * placeholders in the list and later replaces them with the stored files. The reducer holds just
 * status and error. Changes to the list go through useItemList, so they start from its latest
 * state even after a long upload.
 */
import { useUploadcare, type PickedAsset, type UploadcareFileInfo } from '@habitra/hooks'
import { useReducer, useRef } from 'react'
import { Platform } from 'react-native'
import { getUploadcareUrl } from './addresses'
import { defaultMaxSize, getIsValidFiletype, isAssetTooLarge, isTooLarge } from './checks'
import { createItemId } from './createItemId'
import { fileUploadReducer, initialState } from './fileUploadReducer'
import type { FileSelection } from './pickDocuments'
import { getErrorMessage, useUploadTexts } from './texts'
import type { UploadErrorCategory, UploadFileItem, UploadKind } from './types'
import { useUploadcareConfig } from './UploadcareProvider'
import { replaceItems, useItemList } from './useItemList'

export interface FileUploadOptions {
  files?: readonly UploadFileItem[]
  /** In kilobytes of 1024 bytes. */
  maxSize?: number
  /** Extensions (".pdf"), types or kinds ("image/*"); all files when absent. */
  accept?: readonly string[]
  multiple?: boolean
  /** A phone's picker. Gives nothing when the resident leaves it, and fails when it can't be used. */
  onNativeSelect?: (selection: FileSelection) => Promise<PickedAsset[] | undefined>
  /** Gets an entry for each file at once, and again with its address when it has been uploaded. */
  onFilesChange: (files: UploadFileItem[]) => void
}

const noFiles: readonly UploadFileItem[] = []

export function useFileUpload({
  files = noFiles,
  maxSize = defaultMaxSize,
  accept,
  multiple = false,
  onNativeSelect,
  onFilesChange,
}: FileUploadOptions) {
  const { publicKey } = useUploadcareConfig()
  const { uploadFiles } = useUploadcare(publicKey)
  const texts = useUploadTexts()
  const [{ status, error }, dispatch] = useReducer(fileUploadReducer, initialState)
  const hiddenInput = useRef<HTMLInputElement>(null)
  const list = useItemList(files, onFilesChange)

  const onError = (type: UploadKind, category: UploadErrorCategory) =>
    dispatch({ type: 'setError', payload: getErrorMessage({ type, category, maxSize }, texts) })

  const upload = async (chosen: readonly (File | PickedAsset)[]) => {
    const placeholders = chosen.map(() => ({ id: createItemId(), name: '', url: '', loading: true }))
    dispatch({ type: 'setStatus', payload: 'uploading' })
    // Placeholders go to the end and hold the place of their files. If [a, p1, p2] has lost a by
    // the time the upload ends, [p1, p2] becomes [u1, u2].
    list.change((items) => [...items, ...placeholders])
    try {
      const uploaded = (await uploadFiles(chosen)).map(toItem)
      list.change((items) => replaceItems(items, placeholders, uploaded))
      dispatch({ type: 'endUpload' })
    } catch {
      // When the upload fails, all placeholders of this choice go, and the other entries stay.
      list.change((items) => replaceItems(items, placeholders, []))
      onError('file', 'default')
    }
  }

  const onChange = async (chosen: readonly (File | PickedAsset)[]) => {
    if (!chosen.length) return
    // The first check that fails decides the message: type, then size, then number.
    if (!getIsValidFiletype({ files: chosen, accept })) return onError('file', 'invalid')
    if (chosen.some((file) => ('uri' in file ? isAssetTooLarge(file, maxSize) : isTooLarge(file, maxSize))))
      return onError('file', 'tooLarge')
    // Counts the list as it is now, placeholders included: while one file is on its way, a field
    // for a single file refuses the next, as 1 + 1 > 1.
    if (!multiple && list.count() + chosen.length > 1) return onError('file', 'tooMany')
    await upload(chosen)
  }

  // Leaving the picker gives an empty choice, which onChange ignores; a picker that fails sets the
  // general error.
  const selectOnPhone = () =>
    onNativeSelect?.({ multiple, accept }).then(
      (chosen = []) => onChange(chosen),
      () => onError('file', 'default'),
    )

  return {
    status,
    error,
    /** For the browser's file input. */
    hiddenInput,
    onChange,
    onSelectFile: () => (Platform.OS === 'web' ? hiddenInput.current?.click() : void selectOnPhone()),
    // Filters the latest list, so entries added by an upload since the last render aren't lost.
    onRemoveFile: ({ id }: UploadFileItem) => list.change((items) => items.filter((item) => item.id !== id)),
    onError,
    onDismissError: () => dispatch({ type: 'dismissError' }),
  }
}

/**
 * The id is a new one, not the placeholder's, so an entry changes its id when its upload ends. A
 * file without a name is called by its uuid.
 */
const toItem = ({ uuid, name }: UploadcareFileInfo): UploadFileItem => ({
  id: createItemId(),
  url: getUploadcareUrl(uuid, name),
  name: name || uuid,
  loading: false,
})
