import { useImperativeHandle } from 'react'
import { View } from 'react-native'
import { PickerWheel } from './PickerWheel'
import type { PickerProps } from './types'

const alwaysOpen = { toggle: () => {}, open: () => {}, close: () => {} }

/** Android's drop-down list, or the browser's. */
export function Picker<Value extends string | number>({ ref, android, ios, children, ...props }: PickerProps<Value>) {
  useImperativeHandle(ref, () => alwaysOpen)
  return (
    <View style={android?.outerStyle}>
      <PickerWheel {...props} style={android?.pickerStyle} />
    </View>
  )
}
