/*
 * Holds the resident's choice of date, duration, start time and times of day in a reducer,
 * together with the availability they are chosen from. The availability comes in with the first
 * state and is dispatched again whenever the caller passes another object; a timer adds a tick at
 * each full minute. What the hook returns is read from that one state, and the setters only
 * dispatch, so the reducer decides how one choice affects the others.
 */
import { useEffect, useEffectEvent, useReducer, useState } from 'react'
import type { AmenityAvailability } from '../../utils/amenities'
import { initState, reducer, type InitialValues, type TimeOfDay } from './reservationOptions'

const noChoice: InitialValues = { selectedDate: '', selectedDuration: null, selectedStartTime: null }
const timesOfDay: TimeOfDay[] = ['morning', 'afternoon', 'evening']

/** What can be booked of an amenity at this moment, and what the resident has chosen of it. */
export function useReservationOptions(
  amenity_id: string,
  availability: AmenityAvailability | undefined,
  initialValues = noChoice,
) {
  const [state, dispatch] = useReducer(reducer, { ...initialValues, availability }, initState)
  const [known, setKnown] = useState(availability)
  // Compared by identity and handled while rendering, so that React starts over with the new state
  // before children see options of the old availability. `setKnown` ends the repetition: without
  // it the condition would hold again on the next pass. The caller must therefore pass a stable
  // object, not one built anew in each render.
  if (availability !== known) {
    setKnown(availability)
    dispatch({ type: 'setAvailability', data: availability })
  }
  useFullMinutes(() => dispatch({ type: 'tick' }))

  const { selectedTimeFilters, selectedReservation } = state
  return {
    selectedDate: state.selectedDate,
    selectedDuration: state.selectedDuration,
    selectedStartTime: state.selectedStartTime,
    selectableDates: state.selectableDates,
    selectableDurations: state.selectableDurations,
    selectableSlots: state.filteredSlots,
    timeFilters: timesOfDay.map((value) => ({ value, selected: selectedTimeFilters[value] })),
    selectedReservation: selectedReservation && { amenity_id, ...selectedReservation },
    setSelectedDate: (value: string) => dispatch({ type: 'setSelectedDate', value }),
    setSelectedDuration: (value: number | null) => dispatch({ type: 'setSelectedDuration', value }),
    setSelectedStartTime: (value: string) => dispatch({ type: 'setSelectedStartTime', value }),
    toggleSelectedTimeFilter: (filter: TimeOfDay) => dispatch({ type: 'toggleSelectedTimeFilter', filter }),
  }
}

const minute = 60_000

/** Calls back whenever the phone's clock shows another minute. */
function useFullMinutes(callback: () => void) {
  // The effect below runs once, yet the tick calls the callback of the latest render.
  const tick = useEffectEvent(callback)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    const wait = () => {
      // Measured afresh after each tick, so that late timers don't add up as time goes on. At 20
      // seconds past the minute it waits 60,000 - 20,000 = 40,000 ms; exactly on the minute, a
      // whole 60,000.
      timer = setTimeout(
        () => {
          tick()
          wait()
        },
        minute - (Date.now() % minute),
      )
    }
    wait()
    // `timer` is reassigned by each wait, so this stops the one that is pending.
    return () => clearTimeout(timer)
  }, [])
}
