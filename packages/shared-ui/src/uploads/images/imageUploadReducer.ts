import type { UploadImageItem } from '../types'

export interface ImageUploadState {
  dialogOpen: boolean
  /** What the dialog edits. The field learns of it when the resident applies it. */
  pendingImages: UploadImageItem[]
  /** The one of them that is being cropped. */
  cropImage?: UploadImageItem
  error?: string
}

export const initialState: ImageUploadState = { dialogOpen: false, pendingImages: [] }

type ImageUploadAction =
  | { type: 'openGallery' | 'setPendingImages'; payload: { images: UploadImageItem[] } }
  /** Opens the dialog on what the field holds, unless it is open already, and adds `placeholders` for new images. */
  | { type: 'changeImage'; payload: { images: UploadImageItem[]; placeholders: UploadImageItem[] } }
  /** Each placeholder makes way for its image, or for nothing after a failure. */
  | { type: 'endUpload'; payload: { placeholders: UploadImageItem[]; images: UploadImageItem[]; error?: string } }
  | { type: 'selectImageToCrop' | 'applyCrop' | 'removePendingImage'; payload: { image: UploadImageItem } }
  | { type: 'setError'; payload: { error: string } }
  | { type: 'closeDialog' | 'cancelCrop' | 'dismissError' }

export function imageUploadReducer(state: ImageUploadState, action: ImageUploadAction): ImageUploadState {
  const { dialogOpen, pendingImages, cropImage } = state
  switch (action.type) {
    case 'openGallery':
      return { dialogOpen: true, pendingImages: action.payload.images }
    case 'setPendingImages':
      return { ...state, pendingImages: sortLike(action.payload.images, pendingImages) }
    case 'changeImage': {
      const { images, placeholders } = action.payload
      return { dialogOpen: true, pendingImages: [...(dialogOpen ? pendingImages : images), ...placeholders] }
    }
    case 'endUpload': {
      const { placeholders, images, error = state.error } = action.payload
      const ids = placeholders.map(({ id }) => id)
      // Whoever has closed the dialog meanwhile wants no more of it.
      if (!dialogOpen || !pendingImages.some(({ id }) => ids.includes(id))) return state
      const getCurrent = (item: UploadImageItem) => {
        const index = ids.indexOf(item.id)
        return index < 0 ? item : images.slice(index, index + 1).map((image) => ({ ...image, id: item.id }))
      }
      return { ...state, pendingImages: pendingImages.flatMap(getCurrent), error }
    }
    case 'selectImageToCrop':
      return { ...state, cropImage: action.payload.image }
    case 'applyCrop': {
      if (!cropImage) return state
      const { image } = action.payload
      const isKnown = pendingImages.some(({ id }) => id === cropImage.id)
      const next = isKnown
        ? pendingImages.map((item) => (item.id === cropImage.id ? { ...item, ...image } : item))
        : [...pendingImages, { ...cropImage, crop: image.crop }]
      return { ...state, pendingImages: next, cropImage: undefined }
    }
    case 'cancelCrop':
      return { ...state, cropImage: undefined }
    case 'removePendingImage':
      return { ...state, pendingImages: pendingImages.filter(({ id }) => id !== action.payload.image.id) }
    case 'setError':
      return { ...state, error: action.payload.error }
    case 'dismissError':
      return { ...state, error: undefined }
    case 'closeDialog':
      // The images stay while the dialog goes out of sight.
      return { ...state, dialogOpen: false, error: undefined }
  }
}

/** An upload may have ended while a row was dragged: only the order counts. */
function sortLike(order: UploadImageItem[], images: UploadImageItem[]) {
  const ids = order.map(({ id }) => id)
  return [...images].sort((one, other) => ids.indexOf(one.id) - ids.indexOf(other.id))
}
