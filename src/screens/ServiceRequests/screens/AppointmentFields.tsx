import { useFieldValue, useSetFieldValue } from '@habitra/forms'
import { Calendar } from '@habitra/icons'
import { useEffect, useEffectEvent } from 'react'
import { FormDatePickerField } from '../../../components/FormFields'
import { FormSelectField } from '../../../components/SelectField'
import type { AppointmentTimeframe } from '../../../utils/serviceRequests'
import { toDayKey, type AppointmentWindows } from './appointmentWindows'
import { localeStrings } from './strings'

/** The fields' values. */
export interface AppointmentValues {
  appt_pref_local_date?: Date | null
  appt_pref_timeframe: AppointmentTimeframe | null
}

/** The day for a visit, and the part of that day. */
export function AppointmentFields({ preferences }: { preferences: AppointmentWindows }) {
  const day = useFieldValue<Date | null>('appt_pref_local_date')
  const timeFrames = (day && preferences.timeFramesByDate?.[toDayKey(day)]) ?? []
  useFollowingTimeFrame(day, timeFrames[0]?.value)
  return (
    <>
      <FormDatePickerField
        name="appt_pref_local_date"
        label={localeStrings.date}
        calendarLabel={localeStrings.date}
        format="mm/dd/yyyy"
        clearable
        StartAdornment={Calendar}
        testID="appointment_date"
        {...preferences.datePickerFieldProps}
      />
      <FormSelectField
        name="appt_pref_timeframe"
        label={localeStrings.time_slot}
        options={timeFrames}
        disabled={!day}
      />
    </>
  )
}

/** A day comes with the widest part of it, until the resident picks another, and goes with it. */
function useFollowingTimeFrame(day: Date | null | undefined, widest: AppointmentTimeframe | undefined) {
  const timeFrame = useFieldValue<AppointmentTimeframe | null>('appt_pref_timeframe')
  const setDay = useSetFieldValue('appt_pref_local_date')
  const setTimeFrame = useSetFieldValue('appt_pref_timeframe')
  const follow = useEffectEvent(() => {
    // Cleared, the field has no value; the form began with null and is as it was.
    if (day === undefined) setDay(null)
    if (!day && timeFrame) setTimeFrame(null)
    if (widest && !timeFrame) setTimeFrame(widest)
  })
  useEffect(() => follow(), [day, widest])
}

type SetError = (field: keyof AppointmentValues, error: string) => void

/** The preference as it is sent; nothing when it is offered no longer, which its field then says. */
export function getAppointment(
  { timeFramesByDate = {} }: AppointmentWindows,
  { appt_pref_local_date: date, appt_pref_timeframe }: AppointmentValues,
  setError: SetError,
) {
  if (!date) return { appt_pref_local_date: null, appt_pref_timeframe: null }
  const appt_pref_local_date = toDayKey(date)
  const timeFrames = timeFramesByDate[appt_pref_local_date]
  if (!timeFrames) return setError('appt_pref_local_date', localeStrings.date_unavailable)
  const isOffered = timeFrames.some(({ value }) => value === appt_pref_timeframe)
  if (!isOffered) return setError('appt_pref_timeframe', localeStrings.timeframe_unavailable)
  return { appt_pref_local_date, appt_pref_timeframe }
}
