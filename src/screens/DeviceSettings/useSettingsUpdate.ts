import { InformationSolid } from '@habitra/icons'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { appState } from '../../bridges/appState'
import type { PreventBackHandle } from '../../components/Dialogs'
import { useMessageBanner } from '../../utils/banners'
import { useUpdateDeviceSettings } from './queries'
import type { SettingsChange } from './settings'
import { localeStrings } from './strings'

export type ThermostatSettingsUpdatingState = 'none' | 'in_progress' | 'finished'

/** The hub has this long to answer. */
const LIMIT = 60_000
/** For the resident to see that it is done. */
const FAREWELL = 1500
/** For the outcome to be read. */
const NOTICE = 5000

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
  const guard = useRef<PreventBackHandle>(null)
  const showMessage = useMessageBanner()
  const { mutate } = useUpdateDeviceSettings({
    deviceModel,
    onApplied: () => {
      setState('finished')
      onAnswer()
      setTimeout(showMessage({ color: 'success', text: localeStrings.device_settings_settings_saved }), NOTICE)
    },
    onFailed: () => {
      setState('none')
      onAnswer()
      setTimeout(showMessage({ color: 'error', text: localeStrings.device_settings_settings_failed }), NOTICE)
    },
    onUnsent: () => setState('none'),
  })

  const giveUp = useEffectEvent(() => {
    setState('none')
    const text = localeStrings.device_settings_settings_timeout
    showMessage({ color: 'warning', text, icon: InformationSolid, dismissBelow: true })
  })
  useEffect(() => {
    if (state !== 'in_progress') return
    const timer = setTimeout(() => giveUp(), LIMIT)
    const stopListening = appState.onChange((status) => status === 'background' && setState('none'))
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [state])

  useEffect(() => {
    if (state !== 'finished') return
    const timer = setTimeout(() => {
      guard.current?.leave()
      setState('none')
    }, FAREWELL)
    return () => clearTimeout(timer)
  }, [state])

  const send = (change: SettingsChange) => {
    setState('in_progress')
    mutate({ deviceId, ...change })
  }
  return { state, send, guard }
}
