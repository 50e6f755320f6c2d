/*
 * Shows button groups of the kit next to one from the forms package. Two of the groups for the
 * mode share a state, so a choice in one shows in the other, while the locked group has a fixed
 * value.
 */
import { ButtonGroup as FieldButtonGroup } from '@habitra/forms'
import { Moon, Sun } from '@habitra/icons'
import { ButtonGroup, Typography } from '@habitra/native-ui'
import { useState } from 'react'
import { View } from 'react-native'

/**
 * Off has the number 0, which is falsy but still has to count as a choice.
 */
const modes = [
  { label: 'Heat', value: 'heat' },
  { label: 'Cool', value: 'cool' },
  { label: 'Off', value: 0 },
]
const halves = [
  { label: 'Day', value: 'am', IconLeft: Sun },
  { label: 'Night', value: 'pm', IconRight: Moon },
]

export default function Choices() {
  // Undefined until a mode is chosen, which JSON writes as null inside an array.
  const [mode, setMode] = useState<string | number>()
  const [half, setHalf] = useState('am')
  return (
    <View style={{ padding: 16, gap: 16 }}>
      <ButtonGroup label="Mode" options={modes} value={mode} onChangeValue={setMode} />
      <ButtonGroup label="Half of the day" size="large" options={halves} value={half} onChangeValue={setHalf} />
      <FieldButtonGroup label="Mode in a form" options={modes} value={mode} onChangeValue={setMode} />
      <ButtonGroup label="Locked mode" disabled options={modes} value="cool" onChangeValue={setMode} />
      <Typography role="status">{JSON.stringify([mode, half])}</Typography>
    </View>
  )
}
