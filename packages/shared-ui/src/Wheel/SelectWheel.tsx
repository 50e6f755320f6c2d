import { useEffect, useEffectEvent } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { useOwnTexts } from '../kitTexts'
import type { WheelOption } from './Wheel'
import { WheelColumn } from './WheelColumn'

export interface SelectWheelProps {
  options: readonly WheelOption<string>[]
  value?: string
  onValueChange: (value: string) => void
  /** Above the wheel, and its name. */
  label: string
  labelTextStyle?: StyleProp<TextStyle>
  /** Chosen as the wheel shows without a choice. */
  startingIndex?: number
  style?: StyleProp<ViewStyle>
}

/** One choice out of a few, on a wheel that has an end on both sides. */
export function SelectWheel({
  options,
  value,
  onValueChange,
  label,
  labelTextStyle,
  startingIndex,
  style,
}: SelectWheelProps) {
  const texts = useOwnTexts(english, spanish)
  const selected = options.findIndex((option) => option.value === value)
  const choose = (index: number) => {
    const option = options[index]
    if (option) onValueChange(option.value)
  }
  const start = useEffectEvent(() => {
    if (!value && startingIndex) choose(startingIndex)
  })
  useEffect(() => start(), [])
  return (
    <WheelColumn
      aria-label={label}
      head={label}
      headVariation="semibold.body.medium"
      headStyle={labelTextStyle}
      options={options}
      value={value}
      onValueChange={onValueChange}
      itemWidth={75}
      // The wheel turns up to what stands above: less, with numbers in their order.
      up={{ label: texts.decrement, disabled: selected <= 0, onPress: () => choose(selected - 1) }}
      down={{
        label: texts.increment,
        disabled: selected >= options.length - 1,
        onPress: () => choose(selected + 1),
      }}
      style={style}
    />
  )
}

const english = { increment: 'increment', decrement: 'decrement' }
const spanish: typeof english = { increment: 'aumentar', decrement: 'disminuir' }
