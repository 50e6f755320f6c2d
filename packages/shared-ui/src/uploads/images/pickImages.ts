/*
 * Launches the phone's camera or its library with the same basic options and passes the picked
 * assets on as they are.
 */
import type { ImagePicker, ImagePickerOptions } from '../../Platform'
import type { SelectImages } from './useImageUpload'

/** Nothing when the resident leaves the phone's camera or library. */
export async function pickImages(
  picker: ImagePicker,
  { multiple, capture, type }: Parameters<SelectImages>[0],
): ReturnType<SelectImages> {
  const options: ImagePickerOptions = { mediaType: 'photo', quality: 1, includeBase64: false, includeExtra: false }
  const { didCancel, errorCode, errorMessage, assets } =
    type === 'camera'
      ? await picker.launchCamera({
          ...options,
          cameraType: capture === 'environment' ? 'back' : 'front',
          saveToPhotos: false,
        })
      : await picker.launchImageLibrary({ ...options, selectionLimit: multiple ? undefined : 1 })
  // Cancelling is checked before errors, so leaving the picker never throws. A failure without a
  // message throws its code instead, such as "others".
  if (didCancel) return undefined
  if (errorCode || errorMessage) throw new Error(errorMessage ?? errorCode)
  return assets
}
