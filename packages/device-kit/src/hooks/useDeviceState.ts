import { useMutation } from '@tanstack/react-query'
import { useEffect, useState, useSyncExternalStore } from 'react'
import { DeviceConfig } from '../config/DeviceConfig'
import { deviceLabels, mergeDeviceLabels } from '../config/labels'
import { deviceDesiredAttributesMergeToAttributes } from '../utils/attributes'
import { getDeviceType } from '../utils/deviceType'
import type { DeviceStatusConverter } from '../utils/status'
import { createDeviceMachine, type DeviceHost, type DeviceMutate } from './deviceMachine'

type DeviceStateArguments = Pick<DeviceHost, 'device' | 'mutate' | 'pause' | 'configurePause' | 'options'> & {
  attributesToStatusFn: DeviceStatusConverter
}

/** A device and the command in flight, as a card shows them. Stands inside the provider of `DeviceConfig`. */
export function useDeviceState({
  device,
  mutate,
  pause,
  configurePause,
  attributesToStatusFn,
  options,
}: DeviceStateArguments) {
  const messaging = DeviceConfig.useDeviceMessaging()
  const onMutate = DeviceConfig.useOnMutate()
  const { labels, ...limits } = DeviceConfig.useConfig()
  const areReadingsCurrent = DeviceConfig.useAreReadingsCurrent()
  const { mutateAsync } = useDeviceAttributeMutation(mutate)
  // A mutation runs a moment later: whoever presses "Done" right after a choice would save what was there before.
  const send = options?.debounceMutation === false ? mutate : mutateAsync
  const host: DeviceHost = { ...messaging, device, options, pause, configurePause, onMutate, mutate: send }

  const [machine] = useState(() => createDeviceMachine(host))
  const state = useSyncExternalStore(machine.subscribe, machine.getState, machine.getState)
  useEffect(() => machine.start(), [machine])
  useEffect(() => machine.connect(host))
  useEffect(() => machine.sync(device), [machine, device])

  const { currentAttributes, desiredAttributes, desiredPaused, paused, isOnline, batteryLevel, isLoading } = state
  const isRead = currentAttributes !== null && isOnline !== null
  const input = { ...limits, isOnline, batteryLevel }
  const kind = getDeviceType(device.type, device.attributes)
  // What was read long ago says nothing of a command either: the lock that was jammed then may have been freed.
  const knownAttributes = areReadingsCurrent
    ? currentAttributes
    : currentAttributes?.map((attribute) => ({ ...attribute, last_read_state: null }))

  return {
    state,
    dispatch: machine.dispatch,
    status:
      isRead && areReadingsCurrent
        ? attributesToStatusFn({ ...input, attributes: currentAttributes, paused })
        : 'loading',
    desiredStatus:
      isRead && desiredAttributes
        ? attributesToStatusFn({
            ...input,
            attributes: deviceDesiredAttributesMergeToAttributes({
              currentAttributes: knownAttributes,
              desiredAttributes,
            }),
            paused: desiredPaused,
          })
        : undefined,
    isLoading,
    isOnline,
    batteryLevel,
    labels: mergeDeviceLabels(deviceLabels[kind], labels[kind]),
  }
}

/** The host's request as a mutation that is tried once and at once: a door doesn't open when the network comes back. */
export const useDeviceAttributeMutation = (mutate: DeviceMutate) =>
  useMutation({
    mutationFn: (command: Parameters<DeviceMutate>[0]) => mutate(command),
    networkMode: 'always',
    retry: false,
  })
