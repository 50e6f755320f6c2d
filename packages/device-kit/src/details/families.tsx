/*
 * Builds the detail views of the device kinds, from sensors to shades. Each view settles its
 * options first, passes them to a state hook, and hands options and state to `StateDetail`, which
 * picks the badge and the commands for the common layout. Garage doors, kinds with a level and the
 * remaining kinds each have their own hook but meet again in that last step.
 */
import type { ReactNode } from 'react'
import { DeviceActions, type DeviceDetailTextAction } from '../components/detail/DeviceActions'
import type { DeviceStateOptions } from '../config/options'
import { DeviceFamilyBadge, DeviceFamilyBadgeStatic } from '../families/DeviceFamilyBadge'
import { isDeviceLevelKind, type DeviceFamilyKind, type DeviceLevelKind } from '../families/families'
import { useDeviceGarageDoorState } from '../families/garageDoor'
import { useDeviceFamilyState } from '../families/useDeviceFamilyState'
import { useDeviceLevelState } from '../families/useDeviceLevelState'
import { DeviceDetail, getDetailBadge, useDetailOptions, type DeviceDetailProps } from './DeviceDetail'

type CommandProps = DeviceDetailProps & {
  /** Looks that all its buttons share. */
  actionButtonProps?: Partial<DeviceDetailTextAction>
}

/**
 * In all of these `kind` follows the spread, so nothing in the props can override it.
 */
export const DeviceContactSensor = (props: DeviceDetailProps) => <FamilyDetail {...props} kind="contactSensor" />
export const DeviceLeakSensor = (props: DeviceDetailProps) => <FamilyDetail {...props} kind="leakSensor" />
export const DeviceMotionSensor = (props: DeviceDetailProps) => <FamilyDetail {...props} kind="motionSensor" />
export const DeviceRepeater = (props: DeviceDetailProps) => <FamilyDetail {...props} kind="repeater" />
export const DeviceSiren = (props: DeviceDetailProps) => <FamilyDetail {...props} kind="siren" />
/**
 * `keepsCommands` leaves the buttons of the valve in sight when it is offline or occupied, where
 * the other views drop theirs.
 */
export const DeviceFlowSensor = (props: CommandProps) => <FamilyDetail {...props} kind="flowSensor" keepsCommands />
export const DeviceLock = (props: CommandProps) => <FamilyDetail {...props} kind="lock" />
export const DeviceSwitch = (props: CommandProps) => <FamilyDetail {...props} kind="switch" />
export const DeviceDimmer = (props: CommandProps) => <LevelDetail {...props} kind="dimmer" />
export const DeviceShades = (props: CommandProps) => <LevelDetail {...props} kind="shades" />

export function DeviceGarageDoor(props: CommandProps) {
  const options = useDetailOptions(props)
  const state = useDeviceGarageDoorState({ ...props, options })
  return <StateDetail {...props} kind="garageDoor" options={options} state={state} />
}

/** Any kind by its name. */
export function DeviceKind({ kind, ...props }: CommandProps & { kind: DeviceFamilyKind }) {
  // Has to come before the last return, which would accept this kind too but run the general hook.
  // The branches return components instead of calling hooks, so a change of `kind` mounts another
  // view and the order of hooks stays intact.
  if (kind === 'garageDoor') return <DeviceGarageDoor {...props} />
  if (isDeviceLevelKind(kind)) return <LevelDetail {...props} kind={kind} />
  // Repeats the flag that `DeviceFlowSensor` sets, so that a valve behaves alike by either way;
  // the two have to change together.
  return <FamilyDetail {...props} kind={kind} keepsCommands={kind === 'flowSensor'} />
}

function FamilyDetail(props: CommandProps & { kind: DeviceFamilyKind; keepsCommands?: boolean }) {
  const options = useDetailOptions(props)
  // The hook gets the settled `options` next to the raw `deviceStateOptions` that the props still
  // carry.
  const state = useDeviceFamilyState(props.kind, { ...props, options })
  return <StateDetail {...props} options={options} state={state} />
}

function LevelDetail(props: CommandProps & { kind: DeviceLevelKind }) {
  const options = useDetailOptions(props)
  const state = useDeviceLevelState(props.kind, { ...props, options, variation: 'detail' })
  // A level kind brings its own commands in `detailActions`; when these are null or undefined,
  // `StateDetail` falls back to the plain buttons.
  return <StateDetail {...props} options={options} state={state} commands={state.detailActions} />
}

type StateProps = CommandProps & {
  kind: DeviceFamilyKind
  options?: DeviceStateOptions | null
  /**
   * `title` and `run` aren't read here, so a hook need not return them to fit.
   */
  state: Omit<ReturnType<typeof useDeviceFamilyState>, 'title' | 'run'>
  commands?: ReactNode
  keepsCommands?: boolean
}

/**
 * `actionButtonProps` take effect only in the fallback row of buttons, not in `commands` that are
 * passed in. What remains in `props`, such as `device`, `style` and `keepsCommands`, goes on to
 * the layout.
 */
function StateDetail({ kind, options, state, actionButtonProps, commands, ...props }: StateProps) {
  const isStatic = options?.isBadgeStatic
  // Both badges take the same props, so only the component changes; switching `isBadgeStatic`
  // mounts the other one anew.
  const Badge = isStatic ? DeviceFamilyBadgeStatic : DeviceFamilyBadge
  return (
    <DeviceDetail
      {...props}
      state={state}
      badge={<Badge kind={kind} {...getDetailBadge(state, isStatic)} />}
      commands={commands ?? <DeviceActions actions={state.actions} props={actionButtonProps} />}
    />
  )
}
