import { Calendar } from '@habitra/icons'
import { Button, Chip, pressBySpace, Typography, useRadioKeys, useTheme, VStack } from '@habitra/native-ui'
import { format } from 'date-fns/format'
import { parseISO } from 'date-fns/parseISO'
import { View } from 'react-native'
import { DurationPicker } from '../../components/DurationPicker'
import { DateSelectorField } from '../../components/FormFields'
import { useFormatDate } from '../../hooks/language'
import { withWholeTimes } from '../../utils/dates'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'
import type { useReservationOptions } from './useReservationOptions'

interface ReservationFieldsProps {
  options: ReturnType<typeof useReservationOptions>
}

/** Day, length and start of a reservation, each out of those that are free. */
export function ReservationFields({ options }: ReservationFieldsProps) {
  const { spacing } = useTheme()
  const days = options.selectableDates.map((date) => parseISO(date))
  // There may be free days of which no length can be booked.
  const isFull = options.selectableDurations.length === 0
  const field = { required: true, requiredText: common.localeStrings.required, disabled: isFull }
  const { selectDate, timeDuration, timeDurationFull, hourLabel, minuteLabel, noTimes } = localeStrings
  return (
    <VStack spacing={spacing.md}>
      <DateSelectorField
        {...field}
        label={selectDate}
        calendarLabel={selectDate}
        clearable={false}
        EndAdornment={Calendar}
        value={options.selectedDate ? parseISO(options.selectedDate) : undefined}
        onChangeDate={(date) => date && options.setSelectedDate(format(date, 'yyyy-MM-dd'))}
        includeDates={days}
        minDate={days[0]}
        maxDate={days.at(-1)}
      />
      <DurationPicker
        {...field}
        label={timeDuration}
        fullscreenLabel={timeDurationFull}
        options={options.selectableDurations}
        value={options.selectedDuration}
        onValueChange={options.setSelectedDuration}
        hourWheelProps={{ label: hourLabel }}
        minuteWheelProps={{ label: minuteLabel }}
      />
      {isFull && <Typography role="status">{noTimes}</Typography>}
      {Boolean(options.selectedDuration) && <Times options={options} />}
    </VStack>
  )
}

function Times({ options }: ReservationFieldsProps) {
  const { spacing } = useTheme()
  const { timeFilters, selectableSlots, toggleSelectedTimeFilter } = options
  const { selectTime, noFilteredSlots } = localeStrings
  return (
    <VStack spacing={spacing.md}>
      <Typography weight="semibold" style={{ fontSize: 12, textTransform: 'uppercase' }}>
        {selectTime}
      </Typography>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs }}>
        {timeFilters.map(({ value, selected }) => {
          const toggle = () => toggleSelectedTimeFilter(value)
          return (
            <Chip
              key={value}
              role="checkbox"
              aria-checked={selected}
              variation={selected ? 'solid' : 'muted'}
              size="medium"
              {...pressBySpace(toggle)}
              onPress={toggle}
            >
              {localeStrings[value]}
            </Chip>
          )
        })}
      </View>
      {selectableSlots.length > 0 ? (
        <Slots options={options} />
      ) : (
        <Typography role="status">{noFilteredSlots}</Typography>
      )}
    </VStack>
  )
}

function Slots({ options: { selectableSlots, selectedStartTime, setSelectedStartTime } }: ReservationFieldsProps) {
  const { spacing } = useTheme()
  const { formatTime } = useFormatDate()
  const selected = selectableSlots.findIndex(({ startTime }) => startTime === selectedStartTime)
  const { groupRef, getTabIndex } = useRadioKeys({ start: Math.max(selected, 0) })
  return (
    <View
      ref={groupRef}
      role="radiogroup"
      aria-label={localeStrings.selectTime}
      style={{ flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm }}
    >
      {selectableSlots.map(({ startTime, endTime, reservation }, index) => {
        const choose = () => setSelectedStartTime(startTime)
        return (
          <Button
            key={reservation.start_date_time}
            role="radio"
            aria-checked={index === selected}
            tabIndex={getTabIndex(index)}
            size="small"
            variation={index === selected ? 'default' : 'muted'}
            contentStyle={{ paddingHorizontal: 4 }}
            textStyle={{ fontSize: 14, textTransform: 'none' }}
            {...pressBySpace(choose)}
            onPress={choose}
            style={half}
          >
            {withWholeTimes(
              [startTime, endTime].map((time) => formatTime(time.slice(0, 8), 'h:mm a') + time.slice(8)).join(' - '),
            )}
          </Button>
        )
      })}
      {selectableSlots.length % 2 === 1 && <View style={half} />}
    </View>
  )
}

/** Two in a row, with room kept beside a last one. */
const half = { flexGrow: 1, flexBasis: '45%' } as const
