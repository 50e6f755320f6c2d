import { Check, Close, type IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'
import type { ButtonPressState } from '../Button'
import { ButtonSpinner } from '../Button/ButtonSpinner'
import { useOwnTexts } from '../kitTexts'
import { Pressable, touchReach } from '../PressableOpacity'
import { english, spanish } from './strings'

export interface ConfirmationButtonAdornmentProps {
  onPressConfirm: () => void
  onPressCancel: () => void
  /** A spinner takes the place of both icons. */
  isLoading?: boolean
  disabled?: boolean
  /** Of the icons. */
  size?: AdornmentSize
  color?: string
  confirmIcon?: IconComponent
  cancelIcon?: IconComponent
}

type AdornmentSize = 24 | 18

/** The same with the icons and with the spinner, so that a button keeps its width. */
export const adornmentWidth = (size: AdornmentSize) => 2 * (size + 8) + 72

/** The answers to a question: to go on, or not. */
export function ConfirmationButtonAdornment({
  onPressConfirm,
  onPressCancel,
  isLoading = false,
  disabled = false,
  size = 24,
  color,
  confirmIcon = Check,
  cancelIcon = Close,
}: ConfirmationButtonAdornmentProps) {
  const { colors, colorByMode } = useTheme()
  const texts = useOwnTexts(english, spanish)
  const answer = { size, color: color ?? colors.iconTier1, disabled }
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: isLoading ? 'center' : 'space-between',
        width: adornmentWidth(size),
        paddingLeft: isLoading ? 12 : 24,
        paddingRight: isLoading ? 0 : 12,
      }}
    >
      {isLoading ? (
        <ButtonSpinner size={size === 18 ? 20 : 24} color={colorByMode('gray900', 'gray300')} />
      ) : (
        <>
          <Answer {...answer} label={texts.confirm} icon={confirmIcon} onPress={onPressConfirm} />
          <Answer {...answer} label={texts.cancel} icon={cancelIcon} onPress={onPressCancel} />
        </>
      )}
    </View>
  )
}

interface AnswerProps {
  label: string
  icon: IconComponent
  size: AdornmentSize
  color: string
  disabled: boolean
  onPress: () => void
}

function Answer({ label, icon: Icon, size, color, disabled, onPress }: AnswerProps) {
  const { rounding } = useTheme()
  return (
    <Pressable role="button" aria-label={label} disabled={disabled} onPress={() => onPress()} style={touchReach(8)}>
      {({ hovered }: ButtonPressState) => (
        <View
          style={{
            paddingHorizontal: 3,
            paddingVertical: size === 18 ? 1 : 3,
            borderWidth: 1,
            borderColor: hovered ? color : 'transparent',
            borderRadius: rounding.md,
          }}
        >
          <Icon size={size} color={color} />
        </View>
      )}
    </Pressable>
  )
}
