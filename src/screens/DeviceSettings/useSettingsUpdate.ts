import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { appState } from '../../bridges/appState'
import { useBriefBanner, useMessageBanner } from '../../utils/banners'
import { useUpdateDeviceSettings } from './queries'
import type { DeviceSettingsUpdate } from './settings'
import { localeStrings } from './strings'

export type ThermostatSettingsUpdatingState = 'none' | 'in_progress' | 'finished'

/** The hub has this long to answer. */
const LIMIT = 60_000
/** For the resident to see that it is done. */
const FAREWELL = 1500

/** One update after the other, with what the resident hears of it; a success closes the screen. */
export function useSettingsUpdate({
  deviceId,
  deviceModel,
  onAnswer,
}: {
  deviceId: number
  deviceModel: string
  onAnswer: () => void
}) {
  const [state, setState] = useState<ThermostatSettingsUpdatingState>('none')
  const { goBack, canGoBack } = useNavigation()
  const showBriefly = useBriefBanner()
  const showWarning = useMessageBanner()
  const { mutateAsync } = useUpdateDeviceSettings({
    deviceModel,
    onApplied: () => {
      setState('finished')
      onAnswer()
      showBriefly({ color: 'success', text: localeStrings.device_settings_settings_saved, duration: 5000 })
    },
    onFailed: () => {
      setState('none')
      onAnswer()
      showBriefly({ color: 'error', text: localeStrings.device_settings_settings_failed, duration: 5000 })
    },
  })

  const giveUp = useRef<() => void>(undefined)
  useEffect(() => {
    giveUp.current = () => {
      setState('none')
      showWarning({ color: 'warning', text: localeStrings.device_settings_settings_timeout, dismissBelow: true })
    }
  })
  useEffect(() => {
    if (state !== 'in_progress') return
    const timer = setTimeout(() => giveUp.current?.(), LIMIT)
    const stopListening = appState.onChange((status) => status === 'background' && setState('none'))
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [state])

  useEffect(() => {
    if (state !== 'finished') return
    const timer = setTimeout(() => {
      if (canGoBack()) goBack()
      setState('none')
    }, FAREWELL)
    return () => clearTimeout(timer)
  }, [state, canGoBack, goBack])

  const send = (settings: DeviceSettingsUpdate) => {
    setState('in_progress')
    // The mutation has told the resident.
    mutateAsync({ deviceId, settings }).catch(() => setState('none'))
  }
  return { state, send }
}
