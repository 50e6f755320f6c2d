/*
 * Shows how an update is getting on, as a text with a bar. A timer that runs only during the
 * update moves the bar, and the finished state overrides it with a full one.
 */
import { AssistiveText, LinearProgress, useTheme } from '@habitra/native-ui'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { localeStrings } from './strings'
import type { ThermostatSettingsUpdatingState } from './useSettingsUpdate'

/** Nobody knows how long a hub takes: the bar fills in six seconds and waits for the answer at its end. */
export function ThermostatSettingsProgress({ state }: { state: ThermostatSettingsUpdatingState }) {
  const { spacing } = useTheme()
  const isDone = state === 'finished'
  const progress = useSteps(state === 'in_progress')
  // Has to come after the hooks, which must run in every state.
  if (state === 'none') return null
  const { device_settings_settings_applying, device_settings_settings_saved } = localeStrings
  const text = isDone ? device_settings_settings_saved : device_settings_settings_applying
  return (
    <View style={{ paddingHorizontal: spacing.md, paddingTop: spacing.md, gap: spacing.xs }}>
      <AssistiveText status="info">{text}</AssistiveText>
      <LinearProgress
        aria-label={text}
        progress={isDone ? 100 : progress}
        color="infoPrimary"
        transformLabel={() => ''}
      />
    </View>
  )
}

function useSteps(isRunning: boolean) {
  const [steps, setSteps] = useState(0)
  useEffect(() => {
    if (!isRunning) return
    // One step every 60 ms reaches 99 after about 5.9 seconds. The cap keeps the last step for the
    // real answer.
    const timer = setInterval(() => setSteps((done) => Math.min(done + 1, 99)), 60)
    // Runs when the update ends or the component unmounts. The reset makes the next update start
    // from 0 again.
    return () => {
      clearInterval(timer)
      setSteps(0)
    }
  }, [isRunning])
  return steps
}
