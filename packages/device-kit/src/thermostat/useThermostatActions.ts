import { Close } from '@habitra/icons'
import { useState } from 'react'
import type { DeviceActionItem } from '../components/card/DeviceCardActions'
import { getDeviceText } from '../config/labels'
import type { ThermostatFanMode } from './converters'
import type { AwayMode, Thermostat } from './useThermostat'

type Row = 'root' | 'mode' | 'fanMode' | 'away'

/** The buttons of a thermostat's card: a few that each open their own row of choices. */
export function useThermostatActions(
  thermostat: Thermostat,
  { pause, configurePause, isPauseConfigured = Boolean(pause) }: AwayMode,
): { isRoot: boolean; actions: DeviceActionItem[] } {
  const [row, setRow] = useState<Row>('root')
  const { labels, disabled, isKnown, paused, modes } = thermostat
  const root = useRootActions(thermostat, Boolean(pause || configurePause), setRow)
  const textOf = (key: string) => getDeviceText(labels.action, key)

  const choice = (label: string, active: boolean, choose: () => void): DeviceActionItem => ({
    label,
    active,
    disabled,
    onPress: () => {
      setRow('root')
      choose()
    },
  })
  const close: DeviceActionItem = {
    icon: Close,
    accessibilityLabel: textOf('close'),
    disabled,
    onPress: () => setRow('root'),
  }
  const fan = (fanMode: ThermostatFanMode) =>
    choice(textOf(fanMode), thermostat.normalizedFanMode === fanMode && isKnown('fan_mode'), () =>
      thermostat.onFanMode(fanMode),
    )

  const getActions = (): DeviceActionItem[] => {
    switch (row) {
      case 'mode':
        return [
          ...modes.map((mode) =>
            choice(textOf(mode), mode !== 'off' && thermostat.normalizedMode === mode && isKnown('mode'), () =>
              thermostat.onMode(mode),
            ),
          ),
          close,
        ]
      case 'fanMode':
        return [fan('on'), fan('auto'), close]
      case 'away':
        if (configurePause && !isPauseConfigured) {
          return [{ ...choice(textOf('configureAway'), false, thermostat.onConfigurePause), disabled: false }]
        }
        return [
          choice(textOf('on'), paused && isKnown('paused'), () => thermostat.onPause(true)),
          choice(textOf('off'), !paused && isKnown('paused'), () => thermostat.onPause(false)),
          close,
        ]
      case 'root':
        return root
    }
  }
  return { isRoot: row === 'root', actions: getActions() }
}

/** A step of a setpoint leaves them as they are, and doesn't draw them again. */
function useRootActions(
  { labels, disabled, isPaused, desiredPaused, onPause }: Thermostat,
  hasAwayMode: boolean,
  open: (row: Row) => void,
) {
  // The compiler memoises a hook only if it calls other hooks or says so.
  'use memo'
  const textOf = (key: string) => getDeviceText(labels.action, key)
  if (isPaused) {
    return [{ label: textOf('disableAway'), onPress: () => onPause(false), disabled: desiredPaused !== undefined }]
  }
  const rows: DeviceActionItem[] = [
    { label: textOf('mode'), onPress: () => open('mode'), disabled },
    { label: textOf('fan'), onPress: () => open('fanMode'), disabled },
  ]
  if (hasAwayMode) rows.push({ label: textOf('away'), onPress: () => open('away'), disabled })
  return rows
}
