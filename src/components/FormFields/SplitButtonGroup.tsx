import { Button, pressBySpace, useRadioKeys, useTheme, type ButtonProps } from '@habitra/native-ui'
import { View, type StyleProp, type ViewStyle } from 'react-native'

interface SplitButtonOption<Value> {
  label: string
  value: Value
}

interface SplitButtonGroupProps<Value> {
  options: readonly SplitButtonOption<Value>[]
  /** Nothing is selected while no option has this very value. */
  value?: Value
  /** Called at every press, also on the button that is selected already. */
  onChangeValue: (value: Value) => void
  size?: ButtonProps['size']
  disabled?: boolean
  /** The group's name for screen readers. */
  label?: string
  /** Between the buttons. */
  spacing?: number
  /** Gives a longer label more room; otherwise all buttons are equally wide. */
  dynamicButtonWidths?: boolean
  /** Changes what one button is drawn with. */
  buttonProps?: (props: ButtonProps, option: SplitButtonOption<Value>, index: number) => ButtonProps
  style?: StyleProp<ViewStyle>
}

/** One choice out of a few, as a row of buttons. */
export function SplitButtonGroup<Value>({
  options,
  value,
  onChangeValue,
  size,
  disabled = false,
  label,
  spacing = 4,
  dynamicButtonWidths = false,
  buttonProps,
  style,
}: SplitButtonGroupProps<Value>) {
  const { rounding } = useTheme()
  const selected = options.findIndex((option) => option.value === value)
  const { groupRef, getTabIndex } = useRadioKeys({ start: Math.max(selected, 0), wraps: true })

  const getProps = (option: SplitButtonOption<Value>, index: number): ButtonProps => {
    const press = () => onChangeValue(option.value)
    const start = index === 0 ? rounding.lg : rounding.sm
    const end = index === options.length - 1 ? rounding.lg : rounding.sm
    return {
      children: option.label,
      variation: index === selected ? 'default' : 'muted',
      size,
      disabled,
      accessible: !disabled,
      role: 'radio',
      'aria-checked': index === selected,
      'aria-label': option.label,
      'aria-live': 'assertive',
      tabIndex: getTabIndex(index),
      ...pressBySpace(press),
      onPress: press,
      style: {
        ...(dynamicButtonWidths ? { flexGrow: 1, flexShrink: 1 } : { flex: 1 }),
        borderTopStartRadius: start,
        borderBottomStartRadius: start,
        borderTopEndRadius: end,
        borderBottomEndRadius: end,
      },
    }
  }
  return (
    <View ref={groupRef} role="radiogroup" aria-label={label} style={[{ flexDirection: 'row', gap: spacing }, style]}>
      {options.map((option, index) => {
        const props = getProps(option, index)
        return <Button key={index} {...(buttonProps ? buttonProps(props, option, index) : props)} />
      })}
    </View>
  )
}
