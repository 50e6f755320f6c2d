import { useEffect, useEffectEvent, useReducer, useState } from 'react'
import { getCurrentValue, getHourOptions, getMinuteOptions, initState, reducer } from './lengths'

interface DurationPickerOptions {
  /** In minutes, as the value. */
  options: readonly number[]
  value: number | null
  onValueChange: (value: number | null) => void
}

/** An hour wheel and a minute wheel that together offer certain lengths of time. */
export function useDurationPicker({ options, value, onValueChange }: DurationPickerOptions) {
  const [state, dispatch] = useReducer(reducer, { options, value }, initState)
  const given = [value, ...options].join()
  const [known, setKnown] = useState(given)
  if (given !== known) {
    setKnown(given)
    dispatch({ type: 'replaceOptions', options })
    dispatch({ type: 'replaceValue', value })
  }

  const current = getCurrentValue(state)
  const report = useEffectEvent(() => {
    if (current !== value) onValueChange(current)
  })
  useEffect(() => report(), [current])

  return {
    hour: {
      options: getHourOptions(state.options),
      value: state.hour,
      onValueChange: (hour: string) => dispatch({ type: 'setHour', value: hour }),
      startingIndex: 1,
    },
    minute: {
      options: getMinuteOptions(state.options, state.hour),
      value: state.minute,
      onValueChange: (minute: string) => dispatch({ type: 'setMinute', value: minute }),
    },
    reset: () => dispatch({ type: 'clear' }),
  }
}
