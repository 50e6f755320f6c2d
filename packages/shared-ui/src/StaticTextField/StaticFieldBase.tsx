import { useTheme } from '@habitra/tokens'
import { isTruthy } from '@habitra/utils'
import type { ReactNode, Ref } from 'react'
import { StyleSheet, View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { FieldBox, type FieldBoxProps } from '../field/FieldBox'
import { PressableOpacity } from '../PressableOpacity'
import { Typography } from '../Typography'

export interface StaticFieldBaseProps<Value> extends Omit<
  FieldBoxProps,
  'error' | 'isFocused' | 'hasValue' | 'autocomplete' | 'getLabelTopPosition' | 'labelLine' | 'onLabelPress'
> {
  /** Reaches the box. */
  ref?: Ref<View>
  /** Texts and numbers are shown as they are. */
  value?: Value
  /** Puts the value into words: what is shown, or what screen readers say of a value that is drawn. */
  transformValue?: (value: Value | undefined) => string
  /** Draws the value in place of a text, over the press area: chips, say, with `box-none` around them. */
  renderValue?: (shown: { value?: Value }) => ReactNode
  /** Of the box and of the label. */
  onPress?: PressableProps['onPress']
  /** Of the box. */
  containerStyle?: StyleProp<ViewStyle>
}

/** Lays a field out that holds something to read; it decides nothing. */
export function StaticFieldBase<Value>({
  ref,
  value,
  transformValue = toText,
  renderValue,
  onPress,
  containerStyle,
  ...field
}: StaticFieldBaseProps<Value>) {
  const { colors, spacing } = useTheme()
  const { disabled = false } = field
  const text = renderValue && transformValue === toText ? undefined : transformValue(value)
  const boxStyle = StyleSheet.flatten([
    {
      flexDirection: 'row',
      flexWrap: 'wrap',
      minHeight: 56,
      paddingTop: spacing.xl,
      paddingLeft: spacing.md,
      paddingRight: 80,
      backgroundColor: disabled ? colors.inputBackgroundDisabled : colors.inputBackground,
    } as const,
    containerStyle,
  ])

  return (
    <FieldBox
      {...field}
      hasValue={isTruthy(value)}
      getLabelTopPosition={Array.isArray(value) ? getListLabelTop : undefined}
      labelLine={{ right: boxStyle.paddingRight }}
      onLabelPress={onPress}
    >
      {({ 'aria-label': label, ...naming }) => (
        <View>
          <PressableOpacity
            ref={ref}
            {...naming}
            aria-label={[label, text].filter(Boolean).join(', ')}
            role={onPress ? 'button' : 'group'}
            tabIndex={onPress && !disabled ? 0 : -1}
            disabled={disabled}
            onPress={onPress}
            style={[boxStyle, renderValue && StyleSheet.absoluteFill]}
          >
            {!renderValue && (
              <Typography
                weight="regular"
                color={disabled ? 'inputTextDisabled' : 'inputText'}
                style={{ flex: 1, minWidth: 120, fontSize: 16, lineHeight: 22, marginBottom: spacing.xs }}
              >
                {text}
              </Typography>
            )}
          </PressableOpacity>
          {renderValue && (
            // Inside the button, screen readers would find none of the value's own.
            <View pointerEvents="box-none" style={[boxStyle, styles.bare]}>
              {renderValue({ value })}
            </View>
          )}
        </View>
      )}
    </FieldBox>
  )
}

const styles = StyleSheet.create({ bare: { borderColor: 'transparent', backgroundColor: 'transparent' } })

/** Chips are higher than a line of text. */
const getListLabelTop = (_isFocused: boolean, isFilled: boolean) => (isFilled ? 8 : 18)

function toText(value: unknown) {
  if (!isTruthy(value)) return ''
  if (typeof value === 'string' || typeof value === 'number') return String(value)
  console.warn('if value is not a string it must be transformed with either transformValue or renderValue')
  return ''
}
