import type { ImagePickerOptions, PickedImages } from '@habitra/native-ui'
import { Platform } from 'react-native'
import { crashReporting } from '../../../bridges/crashReporting'
import { imagePicker } from '../../../bridges/imagePicker'
import { cameraPermission, permissions, photosPermission, type PermissionStatus } from '../../../bridges/permissions'
import { useAlert } from '../../../components/DialogQueue'
import { openAppSettings } from '../../../utils/openAppSettings'

export type PickerOptions = Partial<ImagePickerOptions>

/** Is told of a photo, not of a refusal, a failure or of leaving without one. */
type OnResult = (result: PickedImages) => void

/** Takes or chooses photos small enough to send. What stands in the way is told to the resident. */
export function useCamera() {
  const alert = useAlert()

  const reportDenied = (what: string) =>
    alert({
      title: 'Permission Denied ',
      message: `In order to complete this task, the app needs permission to access your ${what}. Please go to 'Settings' and ensure access to your ${what} is provided.`,
      onConfirm: openAppSettings,
    })

  const receive = (result: PickedImages, onResult: OnResult, failure: { title: string; message: string }) => {
    const { didCancel, errorCode, errorMessage, assets = [] } = result
    if (didCancel) return console.log('[camera] left without a photo')
    if (errorCode) {
      alert({ title: failure.title, message: `${failure.message} ${errorMessage ?? ''}`.trim() })
      return crashReporting.captureMessage(errorMessage ?? `Unknown Error Code: ${errorCode}`)
    }
    // From a camera, too: where there is none, a browser offers files.
    if (assets.some(({ type }) => type === 'image/gif')) {
      alert({ title: 'Invalid Photo', message: 'Gifs are currently not supported. Please select another photo.' })
      const types = assets.map(({ type }) => type).join(',')
      return crashReporting.captureMessage(`User Error: selected invalid file ${types}`)
    }
    onResult(result)
  }

  const showCamera = async (onResult: OnResult, options?: PickerOptions) => {
    if (!isAllowed(await permissions.request(cameraPermission))) return reportDenied('camera')
    receive(await imagePicker.launchCamera({ ...defaults, ...options }), onResult, {
      title: 'Error Opening Camera',
      message: 'There was an error opening the camera. Please try again or select a photo from the library.',
    })
  }

  const showPhotos = async (onResult: OnResult, options?: PickerOptions) => {
    const isOpen = opensWithoutPermission() || isAllowed(await permissions.request(photosPermission))
    if (!isOpen) return reportDenied('photos')
    receive(await imagePicker.launchImageLibrary({ ...defaults, selectionLimit: 1, ...options }), onResult, {
      title: 'Invalid Photo',
      message: 'There was an error uploading the selected photo. Please select a different photo and try again.',
    })
  }

  return {
    openCamera: (onResult: OnResult, options?: PickerOptions) =>
      showCamera(onResult, options).catch((error) => report('Error Opening Camera', error)),
    openPhotos: (onResult: OnResult, options?: PickerOptions) =>
      showPhotos(onResult, options).catch((error) => report('Error opening photo picker', error)),
  }
}

const defaults = { mediaType: 'photo', maxWidth: 1000, maxHeight: 1000, quality: 0.3 } as const

/** The phone's own picker hands over the chosen photo alone. */
const opensWithoutPermission = () =>
  Platform.select({ ios: 14, android: 33, default: Infinity }) <= parseInt(String(Platform.Version), 10)

const isAllowed = (status: PermissionStatus) => status === 'granted' || status === 'limited'

const report = (what: string, error: unknown) => crashReporting.captureMessage(`${what}: ${String(error)}`)
