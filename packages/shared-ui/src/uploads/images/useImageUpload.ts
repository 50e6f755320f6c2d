/*
 * Takes chosen images from the file input or the phone, checks them, uploads them and hands the
 * finished list to the field. The reducer holds what the dialog shows, while the caller keeps the
 * field's own list. A choice runs through onChange, which either sets an error or starts upload;
 * upload dispatches placeholders first and the outcome later. The field hears of new images when
 * onApplyChanges is called, not when an upload ends.
 */
import { useUploadcare, type PickedAsset, type UploadcareFileInfo } from '@habitra/hooks'
import { useReducer, useRef } from 'react'
import { Platform } from 'react-native'
import { getUploadcareUrl } from '../addresses'
import { getIsValidFiletype, isAssetTooLarge, isTooLarge } from '../checks'
import { createItemId } from '../createItemId'
import { getInitialImageCrop } from '../crop'
import { getErrorMessage, useUploadTexts } from '../texts'
import type { UploadErrorCategory, UploadImageItem, UploadKind } from '../types'
import { useUploadcareConfig } from '../UploadcareProvider'
import { imageUploadReducer, initialState } from './imageUploadReducer'

export type ImageSource = 'library' | 'camera'

/** A phone's camera or photo library. Resolves to nothing when the resident leaves it, and rejects when it fails. */
export type SelectImages = (options: {
  multiple: boolean
  capture: string
  type: ImageSource
}) => Promise<PickedAsset[] | undefined>

export interface ImageUploadOptions {
  /** What the field holds. */
  images: UploadImageItem[]
  /** Width by height of what an image is cropped to at first. */
  aspectRatio?: number
  /** In kilobytes of 1024 bytes. */
  maxSize: number
  multiple: boolean
  /** "environment" takes the camera at the phone's back, anything else the one at its front. */
  capture: string
  onNativeSelect?: SelectImages
  /**
   * Gets the whole new list, after a removal from the field or when the dialog's changes are
   * applied.
   */
  onFilesChange: (images: UploadImageItem[]) => void
}

/** The state of an image field: images are uploaded, cropped and put in order in a dialog before the field gets them. */
export function useImageUpload({ images, aspectRatio, maxSize, multiple, capture, ...options }: ImageUploadOptions) {
  const { onNativeSelect, onFilesChange } = options
  const { publicKey } = useUploadcareConfig()
  const { uploadFiles } = useUploadcare(publicKey)
  const texts = useUploadTexts()
  const hiddenInput = useRef<HTMLInputElement>(null)
  const [state, dispatch] = useReducer(imageUploadReducer, initialState)
  // Entries still loading count for the status below only while the dialog is open, and there they
  // win over an error.
  const { dialogOpen, pendingImages, cropImage, error } = state

  // The message is kept as finished text, so the limit has to go in here: a maxSize of 15360 reads
  // as 15 MB.
  const onError = (type: UploadKind, category: UploadErrorCategory) =>
    dispatch({ type: 'setError', payload: { error: getErrorMessage({ type, category, maxSize }, texts) } })

  const upload = async (files: readonly (File | PickedAsset)[]) => {
    const placeholders = files.map(() => ({ id: createItemId(), url: '', loading: true }))
    // The reducer lives outside the hook and sees the field's images only through this payload.
    dispatch({ type: 'changeImage', payload: { images, placeholders } })
    // A failed upload becomes an outcome without images, so endUpload is dispatched for it too,
    // with the same placeholders that were announced before.
    const outcome = await uploadFiles(files).then(
      (results) => ({ images: results.map((result) => toImage(result, aspectRatio)) }),
      () => ({ images: [], error: texts.failed }),
    )
    dispatch({ type: 'endUpload', payload: { placeholders, ...outcome } })
  }

  const onChange = (files: readonly (File | PickedAsset)[]) => {
    // With the dialog open, its pending images are what a new choice would join, not the field's.
    const held = dialogOpen ? pendingImages : images
    if (files.length === 0) return
    // The first check that fails decides the message: type, then size, then number. A field for
    // one image that holds one refuses another, as 1 + 1 > 1; an empty one refuses two at once.
    if (!getIsValidFiletype({ files, accept: ['image/*'] })) onError('image', 'invalid')
    else if (files.some((file) => ('uri' in file ? isAssetTooLarge(file, maxSize) : isTooLarge(file, maxSize))))
      onError('image', 'tooLarge')
    else if (!multiple && held.length + files.length > 1) onError('image', 'tooMany')
    else void upload(files)
  }

  const onCloseDialog = () => dispatch({ type: 'closeDialog' })

  return {
    visible: dialogOpen,
    viewType: cropImage ? ('crop' as const) : ('list' as const),
    cropImage,
    pendingImages,
    status:
      dialogOpen && pendingImages.some(({ loading }) => loading)
        ? ('uploading' as const)
        : error
          ? ('error' as const)
          : ('idle' as const),
    error,
    hiddenInput,
    onChange,
    onSelectImage: async (type: ImageSource = 'library') => {
      // In the browser this just opens the file dialog; `type` has no effect there.
      if (Platform.OS === 'web') return hiddenInput.current?.click()
      const picked = onNativeSelect?.({ multiple, capture, type })
      // Leaving the picker gives undefined, which becomes an empty list that onChange ignores. The
      // second handler answers a picker that fails.
      await picked?.then(
        (assets = []) => onChange(assets),
        () => onError('image', 'default'),
      )
    },
    onOpen: () => dispatch({ type: 'openGallery', payload: { images } }),
    onCloseDialog,
    // Removes from the field's list at once, without the dialog; pending images have
    // onRemovePendingFile.
    onRemoveFile: ({ id }: UploadImageItem) => onFilesChange(images.filter((image) => image.id !== id)),
    onSelectImageToCrop: (image: UploadImageItem) => dispatch({ type: 'selectImageToCrop', payload: { image } }),
    onApplyCrop: (image: UploadImageItem) => {
      // An image whose size is unknown has no crop from toImage, so it would end here as well.
      if (!image.crop) throw new Error('You must call onSelectImageToCrop before calling onApplyCrop')
      dispatch({ type: 'applyCrop', payload: { image } })
    },
    onCancelCrop: () => dispatch({ type: 'cancelCrop' }),
    onOrderChange: (images: UploadImageItem[]) => dispatch({ type: 'setPendingImages', payload: { images } }),
    onRemovePendingFile: (image: UploadImageItem) => dispatch({ type: 'removePendingImage', payload: { image } }),
    onApplyChanges: (images: UploadImageItem[]) => {
      onFilesChange(images)
      onCloseDialog()
    },
    onError,
    onDismissError: () => dispatch({ type: 'dismissError' }),
  }
}

/** Of an image without a size nothing can be cut. */
function toImage({ uuid, width, height }: UploadcareFileInfo, aspectRatio?: number): UploadImageItem {
  // The id is new for the entry, so the same stored image can stand in a list twice. A width or
  // height that is missing or 0 leaves out both meta and crop.
  const image = { id: createItemId(), url: getUploadcareUrl(uuid) }
  if (!width || !height) return image
  const meta = { width, height }
  return { ...image, meta, crop: getInitialImageCrop({ ...meta, aspectRatio }) }
}
