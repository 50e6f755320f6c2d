import type { CountryKey } from '@habitra/utils'

interface IntlPhoneState {
  selectListOpen: boolean
  country: CountryKey
  /** The last key was the browser's shortcut for pasting. */
  pasteEvent: boolean
}

type IntlPhoneAction =
  { type: 'changeCountry'; payload: CountryKey } | { type: 'toggleMenu' | 'pasteEvent'; payload: boolean }

export const initialReducerState: IntlPhoneState = {
  selectListOpen: false,
  country: 'UnitedStates',
  pasteEvent: false,
}

export function intlPhoneReducer(state: IntlPhoneState, { type, payload }: IntlPhoneAction): IntlPhoneState {
  switch (type) {
    case 'changeCountry':
      return { ...state, country: payload, selectListOpen: false }
    case 'toggleMenu':
      return { ...state, selectListOpen: payload }
    case 'pasteEvent':
      return { ...state, pasteEvent: payload }
  }
}
