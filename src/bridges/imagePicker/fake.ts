import type { ImagePicker, ImagePickerOptions, PickedImages } from '@habitra/native-ui'
import { fakeState } from '../fakes'

/** `result`: what the resident takes or chooses. */
const state = fakeState(() => ({
  opened: [] as { from: 'camera' | 'library'; options: ImagePickerOptions }[],
  result: { didCancel: true } as PickedImages,
}))

const open = (from: 'camera' | 'library') => async (options: ImagePickerOptions) => {
  state.opened.push({ from, options })
  return state.result
}

export const imagePicker: ImagePicker & { state: typeof state } = {
  state,
  launchCamera: open('camera'),
  launchImageLibrary: open('library'),
}
