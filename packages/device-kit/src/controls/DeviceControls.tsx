/*
 * Lays out the paired command buttons for locks, switches, garage doors, valves and shades, with a
 * slider above those of the shades. No state is kept here: the caller says what is disabled and
 * what the level is, and learns of a press or a slide through its callbacks. Sending the command
 * and passing the new state back in are up to the caller.
 */
import {
  BulbOff,
  BulbOn,
  GarageDoorClosed,
  GarageDoorOpen,
  Lock,
  Unlock,
  WindowShadeClosed,
  WindowShadeOpen,
} from '@habitra/icons'
import { HStack, StatusBanner, VStack, type SliderProps } from '@habitra/shared-ui'
import type { ComponentType } from 'react'
import type { DeviceStatus } from '../utils/status'
import { DeviceControlButton } from './DeviceControlButton'

/**
 * The flags are separate so that one command can be off while the other is on; a flag that is left
 * out leaves its button enabled.
 */
type LockProps = { lockDisabled?: boolean; unlockDisabled?: boolean; onLock: () => void; onUnlock: () => void }

export const DeviceLockControls = ({ lockDisabled, unlockDisabled, onLock, onUnlock }: LockProps) => (
  <HStack spacing={16}>
    <DeviceControlButton label="Lock" Icon={Lock} onPress={onLock} disabled={lockDisabled} />
    <DeviceControlButton label="Unlock" Icon={Unlock} onPress={onUnlock} disabled={unlockDisabled} />
  </HStack>
)

type SwitchProps = { offDisabled?: boolean; onDisabled?: boolean; onOff: () => void; onOn: () => void }

export const DeviceSwitchControls = ({ offDisabled, onDisabled, onOff, onOn }: SwitchProps) => (
  <HStack spacing={16}>
    <DeviceControlButton label="Off" Icon={BulbOff} onPress={onOff} disabled={offDisabled} />
    <DeviceControlButton label="On" Icon={BulbOn} onPress={onOn} disabled={onDisabled} />
  </HStack>
)

type GarageDoorProps = {
  /** Nobody may use the door: the buttons give way to a banner. */
  disabled?: boolean
  /**
   * Belongs to the Close button, as `openDisabled` does to Open. With `disabled` set neither
   * matters, because no button is drawn.
   */
  closedDisabled?: boolean
  openDisabled?: boolean
  onClose: () => void
  onOpen: () => void
}

export const DeviceGarageDoorControls = ({
  disabled,
  closedDisabled,
  openDisabled,
  onClose,
  onOpen,
}: GarageDoorProps) =>
  disabled ? (
    <StatusBanner title="Controls are currently disabled." />
  ) : (
    <HStack spacing={16}>
      <DeviceControlButton label="Close" Icon={GarageDoorClosed} onPress={onClose} disabled={closedDisabled} />
      <DeviceControlButton label="Open" Icon={GarageDoorOpen} onPress={onOpen} disabled={openDisabled} />
    </HStack>
  )

type FlowSensorProps = {
  status: DeviceStatus
  closedDisabled?: boolean
  openDisabled?: boolean
  /** Told what the valve was doing. */
  onClose: (status: DeviceStatus) => void
  onOpen: (status: DeviceStatus) => void
}

/**
 * Each press is wrapped to add the `status` of the latest render, so a handler needs no state of
 * its own: Close during 'leakOpen' calls `onClose('leakOpen')`.
 */
export const DeviceFlowSensorControls = ({
  status,
  closedDisabled,
  openDisabled,
  onClose,
  onOpen,
}: FlowSensorProps) => (
  <HStack spacing={16}>
    <DeviceControlButton label="Close" Icon={Lock} onPress={() => onClose(status)} disabled={closedDisabled} />
    <DeviceControlButton label="Open" Icon={Unlock} onPress={() => onOpen(status)} disabled={openDisabled} />
  </HStack>
)

type ShadesProps = {
  status: DeviceStatus
  /** From 0, closed, to 100. */
  level: number
  /**
   * The new level isn't stored here; `level` stays as it was until the caller passes another.
   */
  onLevelChange: (level: number) => void
  onSlidingComplete?: (level: number) => void
  closeDisabled?: boolean
  openDisabled?: boolean
  onClose: () => void
  onOpen: () => void
  /**
   * Has no default, so the caller has to bring one.
   */
  SliderComponent: ComponentType<SliderProps>
}

/**
 * The slider is named "Open" because its value says how far open the shades are: a level of 40
 * reads 40%. The status 'loading' disables the slider alone; the buttons follow their own two
 * flags.
 */
export const DeviceShadesControls = ({
  status,
  level,
  onLevelChange,
  onSlidingComplete,
  closeDisabled,
  openDisabled,
  onClose,
  onOpen,
  SliderComponent,
}: ShadesProps) => (
  <VStack align="center" spacing={16} width={200}>
    <SliderComponent
      aria-label="Open"
      value={level}
      min={0}
      max={100}
      step={1}
      formatValue={(value) => `${value}%`}
      onValueChange={onLevelChange}
      onSlidingComplete={onSlidingComplete}
      disabled={status === 'loading'}
      style={{ width: 200 }}
    />
    <HStack spacing={16}>
      <DeviceControlButton label="Close" Icon={WindowShadeClosed} onPress={onClose} disabled={closeDisabled} />
      <DeviceControlButton label="Open" Icon={WindowShadeOpen} onPress={onOpen} disabled={openDisabled} />
    </HStack>
  </VStack>
)
