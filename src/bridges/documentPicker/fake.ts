import type { DocumentPicker, PickedDocument } from '@habitra/native-ui'
import { fakeState } from '../fakes'

const cancelled = new Error('cancelled')

/** `chosen`: what the resident chooses; without it the picker is left. */
const state = fakeState(() => ({ chosen: undefined as PickedDocument[] | undefined }))

const { types } = jest.requireActual<{ documentPicker: DocumentPicker }>('./index').documentPicker

export const documentPicker: DocumentPicker & { state: typeof state } = {
  state,
  pick: async () => {
    if (!state.chosen) throw cancelled
    return state.chosen
  },
  isErrorWithCode: (error) => error === cancelled,
  errorCodes: {},
  types,
}
