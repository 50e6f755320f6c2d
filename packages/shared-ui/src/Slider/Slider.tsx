import type { IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { useState, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { ActivityIndicator } from '../ActivityIndicator'
import { AssistiveText, type AssistiveTextStatus } from '../AssistiveText'
import { HStack } from '../Stack'
import { Typography } from '../Typography'
import { SliderBase, type SliderBaseProps } from './SliderBase'
import { SliderValueInput } from './SliderValueInput'

export interface SliderProps extends Omit<SliderBaseProps, 'setActive'> {
  value: number
  onValueChange: (value: number) => void
  formatValue?: (value: number) => string
  /** A hint in a box above the slider; a text names the slider, too. */
  assistiveText?: ReactNode
  assistiveTextStatus?: AssistiveTextStatus
  /** Icons that light up while the slider is moved, or ready views. */
  StartAdornment?: IconComponent
  EndAdornment?: IconComponent
  startAdornment?: ReactNode
  endAdornment?: ReactNode
  /** Shows a spinner in place of what stands at the end. */
  isRefreshing?: boolean
  /** The value can be typed, too. */
  editableInput?: boolean
  /** Of the slider itself. */
  containerStyle?: StyleProp<ViewStyle>
  /** Of what stands at both ends. */
  adornmentStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** A slider between its icons, with its value beside it. */
export function Slider({
  formatValue = String,
  assistiveText,
  assistiveTextStatus,
  StartAdornment,
  EndAdornment,
  startAdornment,
  endAdornment,
  isRefreshing = false,
  editableInput = false,
  style,
  containerStyle,
  adornmentStyle,
  testID,
  ...slider
}: SliderProps) {
  const { colors, colorByMode, spacing } = useTheme()
  const [isActive, setActive] = useState(false)
  const { value, onValueChange, disabled, 'aria-label': label = hintAsLabel(assistiveText) } = slider
  const icon = { size: 24, color: isActive ? colors.primary : colorByMode('gray600', 'gray400') }
  const shownValue = formatValue(value)
  const start = startAdornment ?? (StartAdornment && <StartAdornment {...icon} />)
  const end = endAdornment ?? (EndAdornment && <EndAdornment {...icon} />)

  return (
    <View testID={testID} style={style}>
      {assistiveText ? (
        <AssistiveText status={assistiveTextStatus} style={{ marginBottom: spacing.xs }}>
          {assistiveText}
        </AssistiveText>
      ) : null}
      <HStack align="center">
        {start && <View style={[{ marginRight: spacing.md }, adornmentStyle]}>{start}</View>}
        <SliderBase
          {...slider}
          aria-label={label}
          aria-valuetext={shownValue}
          setActive={setActive}
          style={[{ flex: 1, marginHorizontal: spacing.sm }, containerStyle]}
        />
        <HStack align="center" spacing={spacing.md} style={[{ marginLeft: spacing.md }, adornmentStyle]}>
          {isRefreshing ? <ActivityIndicator size={24} /> : end}
          {editableInput ? (
            <SliderValueInput
              aria-label={label}
              value={shownValue}
              isSliding={isActive}
              disabled={disabled}
              onChangeValue={onValueChange}
            />
          ) : (
            <Typography style={{ width: 56, textAlign: 'center' }}>{shownValue}</Typography>
          )}
        </HStack>
      </HStack>
    </View>
  )
}

const hintAsLabel = (hint: ReactNode) => (typeof hint === 'string' ? hint : undefined)
