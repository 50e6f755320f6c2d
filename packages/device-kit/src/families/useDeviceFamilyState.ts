import type { ChipProps } from '@habitra/shared-ui'
import type { DeviceActionItem } from '../components/card/DeviceCardActions'
import { getDeviceSubtitle, getDeviceText, type MergedDeviceLabels } from '../config/labels'
import type { DeviceStateOptions } from '../config/options'
import type { DeviceMutate } from '../hooks/deviceMachine'
import type { DeviceState } from '../hooks/deviceReducer'
import { useDeviceLabels } from '../hooks/useDeviceLabels'
import { useDeviceState } from '../hooks/useDeviceState'
import type { DeviceRecord } from '../utils/records'
import type { DeviceStatus } from '../utils/status'
import { deviceFamilies, type DeviceFamilyKind } from './families'
import { useOfflineHelp } from './useOfflineHelp'

export type DeviceFamilyArguments = {
  device: DeviceRecord
  mutate: DeviceMutate
  /** Starts guided troubleshooting; with it the card offers help while the device can't be reached. */
  troubleshoot?: (device: DeviceRecord) => void
  options?: DeviceStateOptions | null
}

/** What the card of any kind says and offers; `run` sends a command by its name. */
export function useDeviceFamilyState(
  kind: DeviceFamilyKind,
  { device, mutate, troubleshoot, options }: DeviceFamilyArguments,
) {
  const { attributesToStatus, colors, pending = {} } = deviceFamilies[kind]
  const machine = useDeviceState({ device, mutate, options, attributesToStatusFn: attributesToStatus })
  const { status, desiredStatus } = machine
  const labels = useDeviceLabels(machine.labels, options?.labels?.[kind])
  const { run, disabled, actions } = useCommands(kind, { ...machine, labels })
  const help = useOfflineHelp({ device, isOnline: machine.isOnline, labels, troubleshoot })

  const shown = desiredStatus ?? status
  const text = getDeviceText(labels.status, (desiredStatus && pending[desiredStatus]) ?? shown)

  return {
    ...machine,
    labels,
    title: device.name,
    subtitle: getDeviceSubtitle(labels, text),
    subtitleColor: colors?.[shown] ?? commonColors[shown] ?? 'primary',
    actions: help?.actions ?? actions,
    details: help?.details,
    disabled,
    run,
  }
}

type Machine = Pick<ReturnType<typeof useDeviceState>, 'status' | 'dispatch'> & { labels: MergedDeviceLabels }

/** The buttons look the same while a command runs, and aren't drawn again. */
function useCommands(kind: DeviceFamilyKind, { status, dispatch, labels }: Machine) {
  // The compiler memoises a hook only if it calls other hooks or says so.
  'use memo'
  const { commands = {}, worksWhilePaused } = deviceFamilies[kind]
  const disabled = status === 'offline' || status === 'occupied' || (status === 'paused' && !worksWhilePaused)
  const run = (name: string) => {
    const command = commands[name]
    if (!command) return
    const desiredAttributes =
      typeof command === 'function' ? (state: DeviceState) => command(state, status !== 'loading') : command
    dispatch({ type: 'setDesiredAttributes', payload: { desiredAttributes } })
  }
  const actions = Object.keys(commands).map((name): DeviceActionItem => ({
    label: getDeviceText(labels.action, name),
    onPress: () => run(name),
    disabled,
  }))
  return { run, disabled, actions }
}

const commonColors: Partial<Record<DeviceStatus, ChipProps['color']>> = {
  error: 'error',
  occupied: 'warning',
  offline: 'error',
  unknown: 'warning',
}
