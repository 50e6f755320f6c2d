import type { CountryKey, PhoneNumbers } from '@habitra/utils'
import { useEffect, useReducer, useState } from 'react'
import { Platform, type TextInputKeyPressEvent } from 'react-native'
import { getCountryLists } from './countryLists'
import { initialReducerState, intlPhoneReducer } from './intlPhoneReducer'
import type { CountryOptions } from './types'

interface IntlPhoneOptions extends CountryOptions {
  value: string
  topCountries: readonly CountryKey[]
  parentOnChangeText?: (number: string) => void
  language: string
  disabled: boolean
}

/** The field's country and text, which follow from the number that its owner holds. */
export function useIntlPhoneReducer(
  phones: PhoneNumbers,
  {
    value,
    parentOnChangeText,
    language,
    disabled,
    defaultCountry: wantedCountry,
    topCountries,
    includeCountries,
    excludeCountries,
  }: IntlPhoneOptions,
) {
  const { defaultCountry, ...lists } = getCountryLists(phones.getCountryEntries(language), {
    defaultCountry: wantedCountry,
    topCountries,
    includeCountries,
    excludeCountries,
  })
  const [{ country, pasteEvent, selectListOpen }, dispatch] = useReducer(intlPhoneReducer, initialReducerState)

  if (disabled && selectListOpen) dispatch({ type: 'toggleMenu', payload: false })

  const [reported, setReported] = useState<string>()
  const report = (number: string) => {
    setReported(number)
    parentOnChangeText?.(number)
  }

  const [followed, setFollowed] = useState<{ value: string; defaultCountry?: CountryKey }>()
  if (followed?.value !== value || followed.defaultCountry !== defaultCountry) {
    setFollowed({ value, defaultCountry })
    const meta = phones.getPhoneMeta(value)
    const ofNumber = meta && phones.getCountryName(meta)
    // Emptied or replaced from outside, as by a contact, it begins anew: the country of the last number says nothing.
    const isNew = value !== reported && !value.startsWith('+')
    const isKept = followed?.defaultCountry === defaultCountry && !isNew
    const next = isKept ? ofNumber : (ofNumber ?? defaultCountry ?? initialReducerState.country)
    if (next) dispatch({ type: 'changeCountry', payload: next })
  }

  const toNumber = (text: string) => phones.transformInputText(text, { curCountry: country, pasteEvent })
  const toShown = (number: string) => phones.transformValueToInputValue(number, { curCountry: country })
  // The owner gets no extension, whose digits must stand apart as long as they are typed.
  const [typed, setTyped] = useState<{ text: string; number: string }>()
  const typedValue = toShown(typed?.number === value ? typed.text : value)
  const layOut = (text: string) => toShown(toNumber(text))
  const onChangeText = (input: string) => {
    const hasNoEffect = Platform.OS !== 'web' && layOut(input) === typedValue
    const text = toNumber(hasNoEffect ? deleteDigit(input, typedValue) : input)
    const number = phones.withoutExtension(text)
    setTyped({ text, number })
    report(number)
  }

  // Numbers that were stored without a calling code get the one that the resident sees.
  useEffect(() => {
    const number = phones.withoutExtension(!value || value.startsWith('+') ? value : toNumber(value))
    if (number !== value) parentOnChangeText?.(number)
  })

  return {
    ...lists,
    country,
    chosen: phones.getCountryEntry(country, language),
    value: toShown(value),
    typedValue,
    /** What will stand in the field in place of a text. */
    layOut,
    selectListOpen,
    onChangeText,
    onClearInput: () => report(''),
    /** The number belonged to the country before. */
    onChangeCountry: (next: CountryKey) => {
      report('')
      dispatch({ type: 'changeCountry', payload: next })
    },
    onToggleMenu: () => dispatch({ type: 'toggleMenu', payload: !selectListOpen }),
    onCloseMenu: () => dispatch({ type: 'toggleMenu', payload: false }),
    onPaste: ({ nativeEvent }: TextInputKeyPressEvent) =>
      dispatch({ type: 'pasteEvent', payload: isPasteShortcut(nativeEvent) }),
  }
}

/**
 * A blank that is deleted from a complete number is back at once, and on an iPhone the caret behind it: the key would never
 * do anything there. It takes the digit before the blank.
 */
function deleteDigit(text: string, before: string) {
  const place = [...before].findIndex((character, index) => character !== text[index])
  const isDeletion = text === before.slice(0, place) + before.slice(place + 1)
  return isDeletion ? text.slice(0, place).replace(/\d$/, '') + text.slice(place) : text
}

/** Phones have none. */
const isPasteShortcut = (event: TextInputKeyPressEvent['nativeEvent']) =>
  event.key === 'v' && Boolean(('ctrlKey' in event && event.ctrlKey) || ('metaKey' in event && event.metaKey))
