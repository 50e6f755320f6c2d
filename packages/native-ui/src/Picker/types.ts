import type { ReactNode, Ref } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

export interface PickerOption<Value extends string | number = string | number> {
  label: string
  value: Value
}

/** The system's own control for choosing one of several options. */
interface PickerWheelProps<Value extends string | number> {
  options: PickerOption<Value>[]
  /** Without one, nothing is chosen yet. */
  value?: Value
  onValueChange?: (value: Value, index: number) => void
  'aria-label'?: string
  style?: StyleProp<TextStyle>
}

export interface PickerHandle {
  toggle: () => void
  open: () => void
  close: () => void
}

interface PickerTrigger<Value> {
  pickerIsVisible: boolean
  setPickerIsVisible: (isVisible: boolean) => void
  value?: Value
}

export interface PickerProps<Value extends string | number> extends Omit<PickerWheelProps<Value>, 'style'> {
  /** Opens and closes the wheel of an iPhone; elsewhere the picker is always there. */
  ref?: Ref<PickerHandle>
  /** What an iPhone's wheel folds out below. */
  children?: (trigger: PickerTrigger<Value>) => ReactNode
  ios?: { pickerStyle?: StyleProp<TextStyle> }
  /** For the browser, too. */
  android?: { outerStyle?: StyleProp<ViewStyle>; pickerStyle?: StyleProp<TextStyle> }
}

/** For values of any kind. */
export type PickerWheelComponent = <Value extends string | number>(props: PickerWheelProps<Value>) => ReactNode
