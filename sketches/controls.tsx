/*
 * Lays out switches, sliders and search boxes in their variants, from the native kit as well as
 * from the forms package. Controls of one kind share a single state, so a change in one shows in
 * all its siblings. The status line prints the four states as JSON for the tests to read.
 */
import { SearchInput, Slider as FieldSlider, Switch as FieldSwitch } from '@habitra/forms'
import { Clock, Moon, Sun } from '@habitra/icons'
import { IconButton, Slider, Switch, Typography, useTheme } from '@habitra/native-ui'
import { useState } from 'react'
import { ScrollView } from 'react-native'

/** Switches, sliders and search boxes, as screens and as forms have them. */
export default function Controls() {
  const [isOn, setOn] = useState(true)
  const [level, setLevel] = useState(70)
  const [text, setText] = useState('')
  // Stays empty until the button inside the first search box is pressed, which tells that press
  // apart from typing.
  const [done, setDone] = useState('')
  const icon = { size: 24, color: useTheme().colors.primary }
  // Spread into all five sliders, so they agree on the range of 60 to 90 and on the value.
  const heat = { min: 60, max: 90, value: level, onValueChange: setLevel }
  // Clearing empties the shared text, and with it both boxes.
  const search = { value: text, onChangeText: setText, onClearInput: () => setText('') }
  // In the slider with views the value picks the icon: the initial 70 is below 75 and gives the
  // moon, 75 and above give the sun.
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
      <Typography role="status">{JSON.stringify([isOn, level, text, done])}</Typography>
      <Switch label="Alerts" value={isOn} onValueChange={setOn} required />
      <Switch isListItem label="Alerts in a list" value={isOn} onValueChange={setOn} error="Not while you are away" />
      <Switch isListItem name="Bare" value={isOn} onValueChange={setOn} />
      <FieldSwitch isListItem label="Alerts in a form" value={isOn} onValueChange={setOn} />

      <Slider {...heat} assistiveText="Heating to" formatValue={(value) => `${value} °F`} />
      <Slider
        {...heat}
        aria-label="With views"
        startAdornment={<Sun {...icon} />}
        formatValue={(value) => (value < 75 ? <Moon {...icon} /> : <Sun {...icon} />)}
      />
      <Slider {...heat} aria-label="Being read" isRefreshing endAdornment={<Sun {...icon} />} />
      <Slider {...heat} aria-label="Closed" disabled />
      <FieldSlider {...heat} assistiveText="In a form" StartAdornment={Moon} EndAdornment={Sun} editableInput />

      <SearchInput
        {...search}
        placeholder="Search contacts"
        EndAdornment={
          <IconButton
            variation="plain"
            icon={Clock}
            size="small"
            aria-label="Recent"
            onPress={() => setDone('recent')}
          />
        }
      />
      <SearchInput {...search} size="compact" placeholder="Search here, too" />
    </ScrollView>
  )
}
