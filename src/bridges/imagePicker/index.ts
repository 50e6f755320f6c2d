import type { ImagePicker, PickedImages } from '@habitra/native-ui'

// Its code isn't part of the first script: it loads with the first photo.
const loadPick = () => import('./pick')

/** The camera and the photo library; a browser offers its files. */
export const imagePicker: ImagePicker = {
  launchCamera: (options) =>
    loadPick()
      .then(({ takePhoto }) => takePhoto(options))
      .catch(toFailure),
  launchImageLibrary: (options) =>
    loadPick()
      .then(({ choosePhotos }) => choosePhotos(options))
      .catch(toFailure),
}

const toFailure = (error: unknown): PickedImages => ({
  errorCode: 'others',
  errorMessage: error instanceof Error ? error.message : undefined,
})
