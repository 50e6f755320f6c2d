import type { CountryKey } from '@habitra/utils'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { PopoverProps } from '../Popover'
import type { TextInputFieldProps } from '../TextInputField'

export interface CountryItemStyles {
  /** Behind the chosen country, and behind one that is pointed at or pressed. */
  selectedColor?: string
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  countryCodeTextStyle?: StyleProp<TextStyle>
}

export interface CountrySelectorStyles {
  style?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  separatorStyle?: StyleProp<ViewStyle>
  countryItemStyles?: CountryItemStyles
}

/** Which countries the field offers, by their English names. */
export interface CountryOptions {
  /** Chosen until the number names another. */
  defaultCountry?: CountryKey
  /** At the head of the list. */
  topCountries?: readonly CountryKey[]
  /** Only these. */
  includeCountries?: readonly CountryKey[]
  /** All but these. */
  excludeCountries?: readonly CountryKey[]
}

/** The value in `textInputProps` is the number with "+" and its calling code, as far as it is typed. */
export interface IntlPhoneInputFieldProps
  extends CountryOptions, Omit<TextInputFieldProps, 'loading' | 'StartAdornment' | 'endAdornment'> {
  /** Of the countries' names, unless it is the app's: "es" for one. */
  language?: string
  /** In place of the error, or of the word for a required field. */
  helperText?: string
  helperTextColor?: string
  inputLabelStyle?: StyleProp<TextStyle>
  /** Above the countries. */
  selectCountryText?: string
  countrySelectorStyles?: CountrySelectorStyles
  popoverStyle?: Partial<PopoverProps>
}
