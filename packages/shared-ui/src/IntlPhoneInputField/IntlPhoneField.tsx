import { useMergedRef } from '@habitra/hooks'
import { CaretUpDown } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import type { CountryKey, PhoneNumbers } from '@habitra/utils'
import { useRef } from 'react'
import { useWindowDimensions, View, type TextInput as NativeTextInput } from 'react-native'
import { FieldBox } from '../field/FieldBox'
import { getFieldAria, getFieldState } from '../field/fieldState'
import { useTextInputAdornment } from '../field/useTextInputAdornment'
import { useTextInputStyles } from '../field/useTextInputStyles'
import { useKitTexts, useOwnTexts } from '../kitTexts'
import { usePhoneCaret } from '../PhoneInputField/usePhoneCaret'
import { Pressable, PressableOpacity } from '../PressableOpacity'
import { TextInput } from '../TextInput'
import { useKeyPress, useTextInputEvents } from '../TextInputField'
import { Typography } from '../Typography'
import { CountryPicker } from './CountryPicker'
import { Flag } from './Flag'
import { english, spanish } from './strings'
import type { IntlPhoneInputFieldProps } from './types'
import { useIntlPhoneReducer } from './useIntlPhoneReducer'

const usualCountries: CountryKey[] = ['UnitedStates', 'UnitedKingdom', 'Canada']

/** What the field is once it has loaded. */
export function IntlPhoneField({
  phones,
  ref,
  label,
  assistiveText,
  assistiveTextStatus,
  defaultCountry = 'UnitedStates',
  topCountries = usualCountries,
  includeCountries,
  excludeCountries,
  language,
  textInputProps = {},
  EndAdornment,
  helperText,
  helperTextColor,
  inputLabelStyle,
  selectCountryText,
  countrySelectorStyles,
  popoverStyle,
  testID,
  style,
  ...field
}: IntlPhoneInputFieldProps & { phones: PhoneNumbers }) {
  const { colors, spacing } = useTheme()
  // On a narrow phone the number needs the room.
  const isNarrow = useWindowDimensions().width < 350
  const buttonWidth = isNarrow ? 56 : 88
  const kitTexts = useKitTexts()
  const texts = useOwnTexts(english, spanish)
  const boxRef = useRef<View>(null)
  const textInputRef = useRef<NativeTextInput>(null)
  const inputRef = useMergedRef(textInputRef, ref)
  const { disabled = false, error } = field

  const phone = useIntlPhoneReducer(phones, {
    defaultCountry,
    topCountries,
    includeCountries,
    excludeCountries,
    language: language ?? kitTexts.language,
    disabled,
    value: textInputProps.value ?? '',
    parentOnChangeText: textInputProps.onChangeText,
  })
  const { endAdornment, endInset, clearAdornmentRef } = useTextInputAdornment({
    textInputRef,
    hasValue: Boolean(phone.value),
    disabled,
    error,
    onClearInput: phone.onClearInput,
    EndAdornment,
  })
  const events = useTextInputEvents({ textInputRef, clearAdornmentRef, textInputProps, disabled })
  const look = useTextInputStyles({
    ...field,
    endAdornment,
    endInset,
    isFocused: events.isFocused || phone.selectListOpen,
  })
  const { keyPressed, onKeyPress } = useKeyPress()
  const caret = usePhoneCaret({ layOut: phone.layOut, keyPressed, onChange: textInputProps.onChange })
  const textColor = disabled ? 'inputTextDisabled' : 'inputText'

  return (
    <>
      <FieldBox
        {...{ label, assistiveText, assistiveTextStatus, endAdornment, disabled, testID, style }}
        error={Boolean(error)}
        labelStyle={[inputLabelStyle, look.labelStyle]}
        labelLine={{ left: buttonWidth + spacing.md, right: endInset }}
        isFocused={events.isFocused}
        hasValue
        onLabelPress={events.onLabelPress}
        helperText={helperText ?? look.helperText}
        helperTextColor={helperTextColor ?? look.helperTextColor}
      >
        {(naming) => (
          <View ref={boxRef} style={[{ flexDirection: 'row', overflow: 'hidden' }, look.containerStyle]}>
            <PressableOpacity
              role="button"
              aria-label={`${texts.changeCountry} ${phone.chosen.name}`}
              aria-expanded={phone.selectListOpen}
              disabled={disabled}
              onPress={phone.onToggleMenu}
              style={{
                flexDirection: 'row',
                alignItems: 'center',
                justifyContent: 'center',
                gap: isNarrow ? 0 : spacing.xs,
                width: buttonWidth,
                height: 56,
                backgroundColor: colors.inputSegmentedControlBackground,
                outlineOffset: -2,
              }}
            >
              <Flag countryCode={phone.chosen.countryCode} size={24} />
              <CaretUpDown size={24} color={colors.inputAdornment} />
            </PressableOpacity>
            <Pressable
              accessible={false}
              tabIndex={-1}
              disabled={disabled}
              onPress={events.onLabelPress}
              style={{
                height: 56,
                justifyContent: 'center',
                paddingTop: spacing.xl,
                paddingBottom: spacing.xs,
                paddingLeft: spacing.md,
              }}
            >
              <Typography
                weight="regular"
                selectable={false}
                color={textColor}
                style={{ fontSize: 16, lineHeight: 22 }}
              >
                {`+${phone.chosen.callingCode}`}
              </Typography>
            </Pressable>
            <TextInput
              {...naming}
              {...getFieldAria(getFieldState(field), events.isFocused)}
              autoComplete="tel"
              {...textInputProps}
              {...caret}
              ref={inputRef}
              keyboardType="phone-pad"
              editable={!disabled}
              placeholder={undefined}
              value={events.isFocused ? phone.typedValue : phone.value}
              onChangeText={phone.onChangeText}
              onKeyPress={(event) => {
                phone.onPaste(event)
                onKeyPress(event)
              }}
              onFocus={events.onFocus}
              onBlur={events.onBlur}
              style={{
                flex: 1,
                width: undefined,
                minWidth: 0,
                paddingLeft: spacing.xxs,
                paddingRight: 0,
                backgroundColor: 'transparent',
              }}
            />
          </View>
        )}
      </FieldBox>
      <CountryPicker
        {...phone}
        {...countrySelectorStyles}
        title={selectCountryText ?? texts.selectCountry}
        testID={testID && `${testID}-portal`}
        targetRef={boxRef}
        popoverStyle={popoverStyle}
      />
    </>
  )
}
