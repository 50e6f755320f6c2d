/*
 * Gathers shared controls on one scrolling screen, under a titled section apiece. Controls that
 * need a value sit in small components with state of their own, so using one doesn't redraw the
 * others. Nothing entered here is stored; it is gone when the screen unmounts.
 */
import { useDebouncedCallback } from '@habitra/hooks'
import { Calendar } from '@habitra/icons'
import { Button, FlatListItemSeparator, SelectWheel, TextInputField, Typography, useTheme } from '@habitra/native-ui'
import { useState, type PropsWithChildren } from 'react'
import { ScrollView, Vibration, View } from 'react-native'
import { DurationPicker } from '../../../components/DurationPicker'
import { DateSelectorField } from '../../../components/FormFields'
import { PhotoGallery } from '../../../components/PhotoGallery'
import { getLanguage } from '../../../utils/localeStrings'
import { alert } from './alert'
import { parseDurations } from './parseDurations'
import { samplePhotos } from './samplePhotos'

/** Shared controls to try out by hand. */
export function UiPlayground() {
  const { colors } = useTheme()
  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }}>
      <Typography variation="semibold.title.two" style={{ margin: 16, textAlign: 'center' }}>
        Welcome to the UI Playground!
      </Typography>
      <Section title="Insert your components below" />
      <Section title="Long Press Button">
        <Button duration={2000} onLongPress={thank} style={{ margin: 16 }}>
          Press and Hold Me
        </Button>
      </Section>
      <Section title="Select Wheel">
        <Wheel />
      </Section>
      <Section title="Date Selector Field">
        <DateField />
      </Section>
      <Section title="Photo Gallery">
        <PhotoGallery
          photos={samplePhotos}
          style={{ height: 200, marginVertical: 24, marginHorizontal: 16, borderRadius: 12, backgroundColor: 'black' }}
        />
      </Section>
      <Section title="Duration Picker">
        <Durations />
      </Section>
    </ScrollView>
  )
}

/**
 * Children are optional: the first section has none and shows just its title and the separator.
 */
const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <>
    <Typography variation="semibold.title.four" aria-level={3} style={{ marginVertical: 8, textAlign: 'center' }}>
      {title}
    </Typography>
    {children}
    <FlatListItemSeparator />
  </>
)

/**
 * Called once the button has been held for its 2000 ms. The 1000 ms apply on Android; iOS vibrates
 * for a fixed time whatever number is given.
 */
function thank() {
  Vibration.vibrate(1000)
  void alert('thank you for holding me')
}

/**
 * Values are strings and may differ from what is shown: "00" stands for '0', and "--" for the
 * empty value.
 */
const wheelOptions = [
  { label: '--', value: '' },
  { label: '00', value: '0' },
  { label: '15', value: '15' },
  { label: '30', value: '30' },
  { label: '45', value: '45' },
  { label: '60', value: '60' },
]

function Wheel() {
  // Has to equal the value of one of the options, not its label, for the wheel to have something
  // selected at the start.
  const [value, setValue] = useState('30')
  return <SelectWheel label="Label" options={wheelOptions} value={value} onValueChange={setValue} />
}

function DateField() {
  // Undefined until a date is picked, so the field starts out empty.
  const [date, setDate] = useState<Date>()
  return (
    <DateSelectorField
      label="Select Date"
      calendarLabel="Select Date"
      StartAdornment={Calendar}
      required
      format={getLanguage().startsWith('en') ? 'mm/dd/yyyy' : 'yyyy-mm-dd'}
      value={date}
      onChangeDate={setDate}
      style={{ marginHorizontal: 12, marginVertical: 24 }}
    />
  )
}

function Durations() {
  // The text is kept apart from the parsed options, since it passes through states such as "30,"
  // while someone types. Both start out with the same three durations.
  const [text, setText] = useState('30,60,90')
  const [options, setOptions] = useState([30, 60, 90])
  const [duration, setDuration] = useState<number | null>(null)
  // Runs when typing has paused for two seconds. It writes the parsed list back into the field, so
  // 30, 60 and 90 read "30,60,90"; done at each keystroke, that would change the text under the
  // typist's hands.
  const readLater = useDebouncedCallback((typed: string) => {
    const durations = parseDurations(typed)
    setOptions(durations)
    setText(durations.join(','))
  }, 2000)
  // The field shows what its state holds, so the text has to be set at once; only the parsing can
  // wait.
  const change = (typed: string) => {
    setText(typed)
    readLater(typed)
  }
  return (
    <View style={{ margin: 16, gap: 16 }}>
      <TextInputField
        label="Options"
        assistiveText="Allowed durations (in minutes), comma-separated"
        textInputProps={{ value: text, onChangeText: change }}
      />
      <DurationPicker
        label="Duration"
        options={options}
        value={duration}
        onValueChange={setDuration}
        hourWheelProps={{ label: 'HR' }}
        minuteWheelProps={{ label: 'MIN' }}
      />
    </View>
  )
}
