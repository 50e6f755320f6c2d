import type { PropsWithChildren } from 'react'
import { common } from '../../utils/strings'
import { useHeaderRightButton } from '../HeaderOptions'
import { MessageScreen } from './MessageScreen'

/** Stands for the settings of a device that has been taken out of the home. */
export function DeviceGone({ children }: PropsWithChildren) {
  // A form that stood here has left its button in the header.
  useHeaderRightButton(null)
  return (
    <MessageScreen text={common.localeStrings.device_gone} hasOpened>
      {children}
    </MessageScreen>
  )
}
