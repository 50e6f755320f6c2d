/*
 * Shows a time as two turning columns and a choice of AM or PM, and reports each change as a whole
 * time in texts. It keeps no time of its own: what is shown comes from value, and a change appears
 * once the owner passes the new one in. In the browser it also steers the focus, which starts in
 * the hour column and moves between the parts with the left and right arrows.
 */
import { useWebEvent } from '@habitra/hooks'
import { HStack, plainText, RadioGroup, Typography, VStack, WheelColumn, type WheelOption } from '@habitra/shared-ui'
import { militaryToStandard, padNumber, type StandardTime } from '@habitra/utils'
import { useEffect, useRef } from 'react'
import { Platform, type View } from 'react-native'
import type { TimeValue } from '../dates/timeSchema'
import { PickerPanel } from '../fields/PickerPanel'
import { useTimeTexts } from './strings'
import { getShownTime } from './timeValues'

interface TimePickerPanelProps {
  value?: TimeValue | null
  is24Hour: boolean
  /** Always a whole time; with a period its hour is one of the 12-hour clock. */
  onChange: (values: { hour: string; minute: string; period?: StandardTime['period'] }) => void
}

/**
 * Label and value are the same padded text, because a column finds its place by comparing with the
 * shown text. The second argument is a length, not an end: list(1, 12) ends at 12, list(0, 60) at
 * 59.
 */
const list = (first: number, length: number) =>
  Array.from({ length }, (_, index) => padNumber(first + index)).map((label) => ({ label, value: label }))
const hours12 = list(1, 12)
const hours24 = list(0, 24)
const minutes = list(0, 60)
const periods = (['AM', 'PM'] as const).map((period) => ({ label: period, value: period }))

/** Columns for hour and minute, and the half of the day below them. */
export function TimePickerPanel({ value, is24Hour, onChange }: TimePickerPanelProps) {
  const texts = useTimeTexts()
  const shown = getShownTime(value, is24Hour)
  // Fills the gaps for reporting only. In an empty field, picking minute 15 reports hour 01 and
  // minute 15, while the columns are given the unfilled texts and so don't claim a choice.
  const { hour = '01', minute = '00', period } = shown
  const panel = useRef<View>(null)
  // Runs once, when the panel appears; a later change of value must not pull the focus back to the
  // hours. Outside the browser there are no parts to find, so nothing happens.
  useEffect(() => focusPart(panel.current, 0), [])
  // Up and down turn a column, left and right lead to the next.
  useWebEvent(panel, 'keydown', (event) => {
    const moves: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 }
    const move = moves[event.key]
    // Other keys have no entry and end here, as does a press that some part has already dealt
    // with.
    if (!move || event.defaultPrevented) return
    const part = getParts(panel.current).findIndex((element) => element.contains(document.activeElement))
    // With the focus outside the parts the index is -1 and the key is ignored. There is no
    // wrapping: right from the minutes (1) leads to the period (2), and right from there finds no
    // part 3, so the focus stays.
    if (part >= 0) focusPart(panel.current, part + move)
  })

  const choosePeriod = (chosen: StandardTime['period']) => {
    const now = new Date()
    // The hour must be on the 12-hour clock since a period goes with it: 15:30 with AM chosen is
    // sent as 3, 30 and AM. An empty field takes the time of the press. The ?? keeps hour 0 and
    // minute 0, which are real values.
    onChange({
      hour: String(militaryToStandard(value?.hour ?? now.getHours()).hour),
      minute: String(value?.minute ?? now.getMinutes()),
      period: chosen,
    })
  }
  return (
    <PickerPanel>
      <VStack ref={panel} align="center" spacing={16} style={{ padding: 16 }}>
        <Typography {...plainText} variation="semibold.caps.medium" color="textCaption">
          {texts.selectTime}
        </Typography>
        <HStack align="center" spacing={8}>
          <Column
            name={texts.hourColumn}
            head={texts.hours}
            options={is24Hour ? hours24 : hours12}
            value={shown.hour}
            onChange={(chosen) => onChange({ hour: chosen, minute, period })}
            incrementLabel={texts.incrementHour}
            decrementLabel={texts.decrementHour}
          />
          <Typography aria-hidden weight="semibold" style={{ paddingTop: headHeight }}>
            :
          </Typography>
          <Column
            name={texts.minuteColumn}
            head={texts.minutes}
            options={minutes}
            value={shown.minute}
            onChange={(chosen) => onChange({ hour, minute: chosen, period })}
            incrementLabel={texts.incrementMinute}
            decrementLabel={texts.decrementMinute}
          />
        </HStack>
        <RadioGroup
          aria-label={texts.periodChoice}
          radioType="horizontalCard"
          radioWidth={100}
          stackProps={{ justify: 'center' }}
          items={periods}
          value={period}
          onChange={choosePeriod}
        />
        <Typography aria-live="polite">
          {[shown.hour, shown.minute, period].map((part) => part ?? '--').join(' : ')}
        </Typography>
      </VStack>
    </PickerPanel>
  )
}

/** In the browser: the columns, and the choice below them. */
const getParts = (panel: unknown) =>
  Platform.OS === 'web' && panel instanceof HTMLElement
    ? [...panel.querySelectorAll('[role="menu"], [role="radiogroup"]')]
    : []

/**
 * Within a part, the element that the Tab key would reach takes the focus. A missing part or
 * element is passed over.
 */
const focusPart = (panel: unknown, index: number) =>
  getParts(panel)[index]?.querySelector<HTMLElement>('[tabindex="0"]')?.focus({ preventScroll: true })

/** Of what stands above the columns and has nothing to match it below. */
const headHeight = 20

interface ColumnProps {
  name: string
  head: string
  options: WheelOption<string>[]
  value?: string
  onChange: (value: string) => void
  incrementLabel: string
  decrementLabel: string
}

function Column({ name, head, options, value, onChange, incrementLabel, decrementLabel }: ColumnProps) {
  /** After the last comes the first. */
  const step = (by: 1 | -1) => () => {
    // A value that isn't found gives -1, which is raised to 0: an empty hour column counts as
    // standing on its first entry, so one step up from there gives 02 on the 12-hour clock.
    const from = Math.max(
      options.findIndex((option) => option.value === value),
      0,
    )
    // Adding the length keeps the sum from going below zero: one down from minute 00 is (0 - 1 +
    // 60) % 60, which is 59.
    const next = options[(from + by + options.length) % options.length]
    if (next) onChange(next.value)
  }
  return (
    <WheelColumn
      aria-label={name}
      head={head}
      options={options}
      value={value}
      onValueChange={onChange}
      up={{ label: incrementLabel, onPress: step(1) }}
      down={{ label: decrementLabel, onPress: step(-1) }}
    />
  )
}
