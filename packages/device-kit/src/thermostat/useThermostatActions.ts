import { Close } from '@habitra/icons'
import { useState } from 'react'
import type { DeviceActionItem } from '../components/card/DeviceCardActions'
import { getDeviceText } from '../config/labels'
import type { ThermostatFanMode } from './converters'
import type { AwayMode, Thermostat } from './useThermostat'

/** The buttons of a thermostat's card: a few that each open their own row of choices. */
export function useThermostatActions(
  thermostat: Thermostat,
  { pause, configurePause, isPauseConfigured = Boolean(pause) }: AwayMode,
): { isRoot: boolean; actions: DeviceActionItem[] } {
  const [row, setRow] = useState<'root' | 'mode' | 'fanMode' | 'away'>('root')
  const { labels, disabled, isKnown, paused, isPaused, desiredPaused, modes } = thermostat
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
      case 'root': {
        if (isPaused) {
          const disableAway = () => thermostat.onPause(false)
          return [{ label: textOf('disableAway'), onPress: disableAway, disabled: desiredPaused !== undefined }]
        }
        const rows: DeviceActionItem[] = [
          { label: textOf('mode'), onPress: () => setRow('mode'), disabled },
          { label: textOf('fan'), onPress: () => setRow('fanMode'), disabled },
        ]
        if (pause || configurePause) rows.push({ label: textOf('away'), onPress: () => setRow('away'), disabled })
        return rows
      }
    }
  }
  return { isRoot: row === 'root', actions: getActions() }
}
