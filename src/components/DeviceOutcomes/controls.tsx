import {
  isDeviceLevelKind,
  type DeviceFamilyKind,
  type DeviceMutate,
  type DeviceRecord,
  type DeviceStateOptions,
  type DeviceUIType,
} from '@habitra/device-kit'
import { DeviceKind } from '@habitra/device-kit/details'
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

/** The controls of a device that has none of its own here, by its kind. */
export function OutcomeControl({ kind, ...props }: OutcomeControlProps & { kind: DeviceFamilyKind }) {
  const style = isDeviceLevelKind(kind) ? undefined : { paddingHorizontal: spacingGlobals.md }
  return (
    <DeviceKind kind={kind} {...getOutcomeProps(kind, props)} actionButtonProps={actionButtonProps} style={style} />
  )
}

/** The looks that a control gives its buttons here. */
export const actionButtonProps = { variation: 'muted', size: 'small' } as const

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
