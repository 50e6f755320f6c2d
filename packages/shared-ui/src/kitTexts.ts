import { createContext, useContext } from 'react'

type Language = 'en' | 'es'

/**
 * What the kit says by itself, on screen and to screen readers. A text that a caller gives a view comes first. All of it
 * is in the app's first script: views that the first screens don't need keep their texts beside them (`useOwnTexts`).
 */
export const kitTexts = {
  language: 'en' as Language,
  cancel: 'Cancel',
  clearValue: 'clear value',
  close: 'close',
  confirm: 'Confirm',
  currentResident: 'Current',
  decrease: 'decrease',
  dismiss: 'Dismiss',
  endOfResults: 'End of results',
  fetchingMoreResults: 'Fetching more results...',
  hidePassword: 'hide password',
  increase: 'increase',
  loading: 'loading',
  menu: 'Menu',
  menuOf: (name: string) => `${name} Menu`,
  noEmail: 'NO EMAIL',
  noPhone: 'NO PHONE',
  ok: 'Ok',
  required: 'Required',
  showPassword: 'show password',
  submit: 'Submit',
  submitting: 'Submitting...',
  viewLess: 'View Less',
  viewMore: 'View More',
  /** In the pattern that a date field shows while it is empty. */
  yearDigits: 'yyyy',
}

export type KitTexts = typeof kitTexts

/** An app in another language provides its own; a table that stays the same redraws nobody. */
export const KitTextsContext = createContext(kitTexts)

export const useKitTexts = () => useContext(KitTextsContext)

/** A view's own texts in the language of the app. */
export const useOwnTexts = <Texts>(english: Texts, spanish: NoInfer<Texts>) =>
  useKitTexts().language === 'es' ? spanish : english
