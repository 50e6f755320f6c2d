import { useTheme } from '@habitra/tokens'
import { memo, useId, type ReactNode } from 'react'
import { View, type PressableProps, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { ActivityIndicator } from '../ActivityIndicator'
import { AssistiveText, type AssistiveTextStatus } from '../AssistiveText'
import { Adornment } from './Adornment'
import { FieldDescription } from './AdornmentButton'
import {
  AnimatedTextInputFieldLabel,
  useAnimatedTextInputFieldLabel,
  type LabelPositionOptions,
} from './AnimatedTextInputFieldLabel'
import { TextInputFieldHelperText } from './TextInputFieldHelperText'

export interface FieldBoxProps extends Partial<LabelPositionOptions> {
  label?: ReactNode
  /** What screen readers say in place of the label. */
  'aria-label'?: string
  /** For what else the label names. */
  labelID?: string
  labelStyle?: StyleProp<TextStyle>
  /** Where the label's line begins and ends, unless the text of the field does so where a text input's does. */
  labelLine?: { left?: ViewStyle['left']; right?: ViewStyle['right'] }
  /** Of a label that stands in the place of the text; one unless the field is higher. */
  restingLabelLines?: number
  onLabelPress?: PressableProps['onPress']
  helperText?: string
  helperTextColor?: string
  /** A hint in a box above the field. */
  assistiveText?: ReactNode
  assistiveTextStatus?: AssistiveTextStatus
  startAdornment?: ReactNode
  endAdornment?: ReactNode
  /** Shows a spinner at the start. */
  loading?: boolean
  disabled?: boolean
  error?: boolean
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** What screen readers say of the content: the raised label itself is hidden from them. */
export interface FieldNaming {
  'aria-label'?: string
  'aria-describedby'?: string
  accessibilityHint?: string
}

interface Props extends FieldBoxProps {
  children: (naming: FieldNaming) => ReactNode
}

/**
 * All that stands around what a field holds: the label that rises, icons at both ends, the hint above and the line below.
 * It decides nothing. What it holds wears the `containerStyle` of `useTextInputStyles`, may be of any height from 56 on,
 * and takes the name that it is given. It isn't drawn for each letter: `TextInputFieldBase` leads the text past it.
 */
export const FieldBox = memo(function FieldBox({
  label,
  'aria-label': name,
  labelID,
  labelStyle,
  labelLine,
  restingLabelLines,
  onLabelPress,
  getLabelTopPosition,
  isFocused = false,
  hasValue = false,
  autocomplete = false,
  helperText,
  helperTextColor,
  assistiveText,
  assistiveTextStatus,
  startAdornment,
  endAdornment,
  loading = false,
  disabled = false,
  error = false,
  testID,
  style,
  children,
}: Props) {
  const { colors, spacing } = useTheme()
  const helperTextID = useId()
  const ownLabelID = useId()
  const nameID = labelID ?? ownLabelID
  const spokenName = name ?? (typeof label === 'string' ? label : undefined)
  const { labelTopPosition } = useAnimatedTextInputFieldLabel({
    isFocused,
    hasValue,
    autocomplete,
    getLabelTopPosition,
  })
  const start = loading ? <ActivityIndicator size={24} color={colors.inputAdornmentDisabled} /> : startAdornment

  return (
    <View testID={testID} style={style}>
      {assistiveText ? (
        <AssistiveText
          status={assistiveTextStatus}
          style={{
            borderBottomLeftRadius: 0,
            borderBottomRightRadius: 0,
            paddingBottom: spacing.sm,
            marginBottom: -4,
          }}
        >
          {assistiveText}
        </AssistiveText>
      ) : null}
      <View>
        <AnimatedTextInputFieldLabel
          id={nameID}
          labelTopPosition={labelTopPosition}
          isFocused={isFocused}
          hasValue={hasValue}
          restingLines={restingLabelLines}
          onPress={onLabelPress}
          error={error}
          disabled={disabled || loading}
          hasStartAdornment={Boolean(start)}
          labelStyle={labelStyle}
          style={{ right: spacing.md, ...labelLine }}
        >
          {label}
        </AnimatedTextInputFieldLabel>
        {children({
          'aria-label': spokenName,
          'aria-describedby': helperText ? helperTextID : undefined,
          accessibilityHint: helperText,
        })}
        <Adornment type="start" adornment={start} />
        <FieldDescription value={{ 'aria-describedby': label ? nameID : undefined, accessibilityHint: spokenName }}>
          <Adornment type="end" adornment={endAdornment} />
        </FieldDescription>
        <TextInputFieldHelperText id={helperTextID} color={helperTextColor}>
          {helperText}
        </TextInputFieldHelperText>
      </View>
    </View>
  )
})
