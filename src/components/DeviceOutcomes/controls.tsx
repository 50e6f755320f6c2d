import type { DeviceMutate, DeviceRecord, DeviceStateOptions, DeviceUIType } from '@habitra/device-kit'
import { DeviceDimmer, DeviceGarageDoor, DeviceLock, DeviceShades, DeviceSwitch } from '@habitra/device-kit/details'
import { spacingGlobals } from '@habitra/tokens'
import type { DeviceAttributeValues } from '../../utils/deviceOutcomes'
import { labelOptions } from '../DeviceCards'
import { handleMutateOutcome } from './handleMutateOutcome'
import { localeStrings } from './strings'

export interface OutcomeControlProps {
  /** The device as the outcome leaves it. */
  device: DeviceRecord
  value: DeviceAttributeValues
  /** Called for each attribute that a command changes. */
  onChange: (name: string, state: string) => void
}

export const Switch = (props: OutcomeControlProps) => <DeviceSwitch {...getButtonProps('switch', props)} />
export const Lock = (props: OutcomeControlProps) => <DeviceLock {...getButtonProps('lock', props)} />
export const Garage = (props: OutcomeControlProps) => <DeviceGarageDoor {...getButtonProps('garageDoor', props)} />

export const DeviceOutcomeDimmer = (props: OutcomeControlProps) => (
  <DeviceDimmer {...getOutcomeProps('dimmer', props)} actionButtonProps={actionButtonProps} />
)
export const DeviceOutcomeShadeControls = (props: OutcomeControlProps) => (
  <DeviceShades {...getOutcomeProps('shades', props)} actionButtonProps={actionButtonProps} />
)

/** The looks that a control gives its buttons here. */
export const actionButtonProps = { variation: 'muted', size: 'small' } as const

const getButtonProps = (kind: DeviceUIType, props: OutcomeControlProps) => ({
  ...getOutcomeProps(kind, props),
  actionButtonProps,
  style: { paddingHorizontal: spacingGlobals.md },
})

/** What makes a device's own view one of its outcome: commands change the values, never the device. */
export function getOutcomeProps(kind: DeviceUIType, { device, value, onChange }: OutcomeControlProps) {
  const mutate: DeviceMutate = ({ attributes }) =>
    handleMutateOutcome({ attributes, device, attributeValues: value, onChange })
  const { action } = labelOptions[kind].labels?.[kind] ?? {}
  const deviceStateOptions: DeviceStateOptions = {
    // A choice counts at once: whoever saves right after it saves it.
    debounceMutation: false,
    isBadgeStatic: true,
    // The title is heard only: it names a slider.
    labels: { [kind]: { action, status: { title: localeStrings.level, subtitle: null } } },
  }
  return { device, mutate, deviceStateOptions }
}
