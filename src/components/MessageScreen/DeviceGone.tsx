import type { PropsWithChildren } from 'react'
import { useGoneDevices } from '../../hooks/devices'
import { common } from '../../utils/strings'
import { useHeaderRightButton } from '../HeaderOptions'
import { MissingScreen } from './MissingScreen'

interface DeviceGoneProps extends PropsWithChildren {
  /** Undefined for whichever device the home would need. */
  id: number | undefined
}

/** Stands for the settings of a device that the home lacks: it has been taken out, or can't be read just then. */
export function DeviceGone({ id, children }: DeviceGoneProps) {
  // A form that stood here has left its button in the header.
  useHeaderRightButton(null)
  return (
    <MissingScreen text={common.localeStrings.device_gone} missing={useGoneDevices(id === undefined ? [] : [id])}>
      {children}
    </MissingScreen>
  )
}
