/*
 * Lays out a slider row with an adornment at each end and the value after the second one, as plain
 * text or as an input. The caller owns the value: moves and typed numbers both go out through the
 * same `onValueChange`, and the new value comes back as a prop. The one state kept here is whether
 * the slider is being moved. The row sets it, the icons take their colour from it, and the input
 * is told of it so that a move can replace a half-typed text.
 */
import type { IconComponent } from '@habitra/icons'
import { ActivityIndicator, HStack, SliderRow, Typography, useTheme, type SliderRowProps } from '@habitra/shared-ui'
import { useState, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { SliderValueInput } from './SliderValueInput'

/**
 * `setActive` is left out because the component passes its own to the row.
 */
export interface SliderProps extends Omit<SliderRowProps, 'setActive'> {
  formatValue?: (value: number) => string
  /** Icons that light up while the slider is moved, or ready views. */
  StartAdornment?: IconComponent
  EndAdornment?: IconComponent
  startAdornment?: ReactNode
  endAdornment?: ReactNode
  /** Shows a spinner in place of the icon at the end. */
  isRefreshing?: boolean
  /** The value can be typed, too. */
  editableInput?: boolean
  /** Of what stands at both ends. */
  adornmentStyle?: StyleProp<ViewStyle>
}

/** A slider between its icons, with its value beside it. */
export function Slider({
  formatValue = String,
  StartAdornment,
  EndAdornment,
  startAdornment,
  endAdornment,
  isRefreshing = false,
  editableInput = false,
  containerStyle,
  adornmentStyle,
  ...row
}: SliderProps) {
  const { colors, colorByMode, spacing } = useTheme()
  const [isActive, setActive] = useState(false)
  // These stay in `row` as well, since the row needs them too.
  const { value, onValueChange, disabled, assistiveText } = row
  const icon = { size: 24, color: isActive ? colors.primary : colorByMode('gray600', 'gray400') }
  // One text for the eye and for screen readers; a caller's own `aria-valuetext` still wins, as
  // `row` is spread after it.
  const shownValue = formatValue(value)
  // A ready view goes before an icon component. With neither, `start` stays empty and no view with
  // a margin is drawn.
  const start = startAdornment ?? (StartAdornment && <StartAdornment {...icon} />)
  const end = endAdornment ?? (EndAdornment && <EndAdornment {...icon} />)

  return (
    <SliderRow
      aria-valuetext={shownValue}
      {...row}
      setActive={setActive}
      containerStyle={[{ flex: 1, marginHorizontal: spacing.sm }, containerStyle]}
      start={start && <View style={[{ marginRight: spacing.md }, adornmentStyle]}>{start}</View>}
      end={
        <HStack align="center" spacing={spacing.md} style={[{ marginLeft: spacing.md }, adornmentStyle]}>
          {isRefreshing ? <ActivityIndicator size={24} /> : end}
          {editableInput ? (
            <SliderValueInput
              aria-label={row['aria-label'] ?? (typeof assistiveText === 'string' ? assistiveText : undefined)}
              value={shownValue}
              isSliding={isActive}
              disabled={disabled}
              onChangeValue={onValueChange}
            />
          ) : (
            <Typography style={{ width: 56, textAlign: 'center' }}>{shownValue}</Typography>
          )}
        </HStack>
      }
    />
  )
}
