import {
  SegmentedField,
  SegmentedInput,
  SegmentedInputSpacer,
  useSegmentedInputsActions,
  type SegmentedFieldProps,
} from '@habitra/shared-ui'
import { standardToMilitary, type StandardTime } from '@habitra/utils'
import { useImperativeHandle, type Ref } from 'react'
import type { TimeValue } from '../dates/timeSchema'
import { useTimeTexts } from './strings'
import {
  decrementHour,
  decrementMinute,
  handlePaste,
  incrementHour,
  incrementMinute,
  keyPressHour,
  keyPressMinute,
  keyPressPeriod,
  togglePeriod,
} from './timeKeys'
import {
  getShownTime,
  numberValuesToStringObject,
  stringObjectToNumberValues,
  type TimeStringObject,
} from './timeValues'

export interface TimeInputFieldHandle {
  /** With a period the hour is one of the 12-hour clock. */
  updateValues: (values?: { hour: string; minute: string; period?: StandardTime['period'] }) => void
  resetFocus: () => void
}

export interface TimeInputFieldProps extends SegmentedFieldProps {
  ref?: Ref<TimeInputFieldHandle>
  value?: TimeValue | null
  /** Nothing once the field is empty. */
  onChange: (value?: TimeValue) => void
  is24Hour?: boolean
  /** The minutes that an arrow key goes on by. */
  minuteInterval?: string
}

const places = { hour: 0, minute: 1, period: 2 }
const periodKeys = ['a', 'p', 'A', 'P']

/** A time of day that is typed in parts. */
export function TimeInputField({
  ref,
  value,
  onChange,
  is24Hour = false,
  minuteInterval = '30',
  ...field
}: TimeInputFieldProps) {
  const texts = useTimeTexts()
  const actions = useSegmentedInputsActions()
  const time = numberValuesToStringObject(value)
  const shown = getShownTime(value, is24Hour)

  useImperativeHandle(ref, () => ({
    updateValues: (values) => {
      if (!values) return
      const { hour, minute, period } = values
      onChange({ hour: period ? standardToMilitary(Number(hour), period) : Number(hour), minute: Number(minute) })
    },
    resetFocus: () => actions.current?.focus(),
  }))

  const report = (next: TimeStringObject) => onChange(stringObjectToNumberValues(next))
  const focusInput = (part: keyof typeof places) => actions.current?.focusInput(places[part])
  const typeHour = (key: string, isFirst: boolean) => {
    // The half of the day stays until its own box says otherwise: 3:30 PM with a 4 over the 3 is 4:30 PM.
    const isAfternoon = !is24Hour && Number(time.hour) >= 12
    // A 0 on its own has become 12 by then, which as a whole hour would have led on to the minutes.
    const typedHour = shown.hour === '12' ? '0' : shown.hour
    const hour = isFirst ? undefined : isAfternoon ? typedHour : time.hour
    const typed = keyPressHour(key, { value: { ...time, hour }, is24Hour, focusInput })
    report(isAfternoon && Number(typed.hour) < 12 ? togglePeriod(typed) : typed)
  }
  const paste = (text: string) => {
    const pasted = handlePaste(text)
    if (!pasted) return
    report(pasted)
    focusInput('minute')
  }

  return (
    <SegmentedField
      {...field}
      actions={actions}
      name={[field.label, texts.timeInput].filter(Boolean).join(' ')}
      hasSmallLabel
      hasValue={Boolean(value)}
      onClear={() => onChange()}
    >
      <SegmentedInput
        index={places.hour}
        aria-label={texts.hour}
        accessibilityHint={texts.hourHint}
        {...spoken(texts.hourValue(shown.hour))}
        inputMode="numeric"
        placeholder="hh"
        value={shown.hour}
        onKeyPress={typeHour}
        onArrowUp={() => report(incrementHour(time, { is24Hour }))}
        onArrowDown={() => report(decrementHour(time, { is24Hour }))}
        onPaste={paste}
      />
      <SegmentedInputSpacer>:</SegmentedInputSpacer>
      <SegmentedInput
        index={places.minute}
        aria-label={texts.minute}
        accessibilityHint={texts.minuteHint}
        {...spoken(texts.minuteValue(shown.minute))}
        inputMode="numeric"
        placeholder="mm"
        value={shown.minute}
        onKeyPress={(key, isFirst) =>
          report(keyPressMinute(key, { value: isFirst ? { hour: time.hour } : time, focusInput }))
        }
        onArrowUp={() => report(incrementMinute(time, { interval: minuteInterval }))}
        onArrowDown={() => report(decrementMinute(time, { interval: minuteInterval }))}
        onPaste={paste}
      />
      {!is24Hour && (
        <SegmentedInput
          index={places.period}
          aria-label={texts.period}
          accessibilityHint={texts.periodHint}
          {...spoken(texts.periodValue(shown.period))}
          placeholder="--"
          value={shown.period}
          allowedKeys={periodKeys}
          onKeyPress={(key) => report(keyPressPeriod(key, { value: time }))}
          onArrowUp={() => report(togglePeriod(time))}
          onArrowDown={() => report(togglePeriod(time))}
          onPaste={paste}
          style={{ marginLeft: 4 }}
        />
      )}
    </SegmentedField>
  )
}

/** A phone's text input knows only the older name; a browser reads out what stands in the box. */
const spoken = (text: string) => ({ accessibilityValue: { text } })
