import { CloseCircleSolid, ExclamationCircleSolid, ShieldDisabled, type IconComponent } from '@habitra/icons'
import { useWebEvent } from '@habitra/hooks'
import { useTheme, type ThemeColor } from '@habitra/tokens'
import { useRef, type ComponentType, type ReactNode, type RefObject } from 'react'
import { View, type TextInput } from 'react-native'
import { getFieldState, type FieldProps, type FieldStatus } from './fieldState'
import { useKitTexts } from '../kitTexts'
import { HStack } from '../Stack'
import { AdornmentButton } from './AdornmentButton'
import { adornmentInset } from './useTextInputStyles'

/** An icon, or anything drawn like one. */
export type AdornmentComponent = IconComponent | ComponentType<{ size: number; color: string }>

interface TextInputAdornmentOptions extends Pick<FieldProps, 'disabled' | 'error'> {
  textInputRef?: RefObject<TextInput | null>
  hasValue?: boolean
  clearable?: boolean
  onClearInput?: () => void
  StartAdornment?: AdornmentComponent
  EndAdornment?: AdornmentComponent
  /** A ready view, for what isn't drawn like an icon. */
  endAdornment?: ReactNode
}

const iconColors: Record<FieldStatus, ThemeColor> = {
  idle: 'inputAdornment',
  focused: 'inputAdornment',
  invalid: 'inputAdornmentError',
  disabled: 'inputAdornmentDisabled',
}

/** What stands at both ends of a field. The end is a row also when it holds nothing, so that texts end alike. */
export function useTextInputAdornment({
  textInputRef,
  hasValue = false,
  disabled,
  error,
  clearable = true,
  onClearInput,
  StartAdornment,
  EndAdornment,
  endAdornment,
}: TextInputAdornmentOptions) {
  const { colors } = useTheme()
  const { clearValue } = useKitTexts()
  const clearAdornmentRef = useRef<View>(null)
  const { status } = getFieldState({ disabled, error })
  const iconProps = { size: 24, color: colors[iconColors[status]] }
  const Start = status === 'disabled' ? ShieldDisabled : StartAdornment
  const isInvalid = status === 'invalid'
  const canClear = clearable && hasValue && status !== 'disabled'
  const endIcons = [isInvalid, canClear, EndAdornment, endAdornment].filter(Boolean).length

  // The text input keeps the focus, also when the mouse slides off the button.
  useWebEvent(clearAdornmentRef, 'mousedown', (event) => event.preventDefault())

  const clear = () => {
    textInputRef?.current?.focus()
    onClearInput?.()
  }

  return {
    clearAdornmentRef,
    /** For `useTextInputStyles`. */
    endInset: adornmentInset + 32 * Math.max(endIcons - 1, 0),
    startAdornment: Start && <AdornmentIcon Icon={Start} {...iconProps} />,
    endAdornment: (
      <HStack spacing={8} align="center" pointerEvents="box-none">
        {isInvalid && <AdornmentIcon Icon={ExclamationCircleSolid} {...iconProps} />}
        {canClear && (
          <AdornmentButton
            ref={clearAdornmentRef}
            // In a text input the keyboard deletes what is there.
            {...(textInputRef && { accessible: false, tabIndex: -1 })}
            aria-label={clearValue}
            onPress={clear}
          >
            <CloseCircleSolid size={24} color={colors.inputClearAdornment} />
          </AdornmentButton>
        )}
        {EndAdornment && <AdornmentIcon Icon={EndAdornment} {...iconProps} />}
        {endAdornment}
      </HStack>
    ),
  }
}

/** Lets a touch through to the field. */
const AdornmentIcon = ({ Icon, ...props }: { Icon: AdornmentComponent; size: number; color: string }) => (
  <View pointerEvents="none">
    <Icon {...props} />
  </View>
)
