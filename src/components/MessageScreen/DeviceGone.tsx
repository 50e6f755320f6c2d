import { common } from '../../utils/strings'
import { MessageScreen } from './MessageScreen'

/** Stands for the settings of a device that has been taken out of the home. */
export const DeviceGone = () => <MessageScreen text={common.localeStrings.device_gone} hasOpened />
