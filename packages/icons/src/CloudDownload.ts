/*
 * Builds CloudDownload from CloudArrowDown, the counterpart of CloudUpload's upward arrow.
 */
import { CloudArrowDownIcon } from 'phosphor-react-native/src/icons/CloudArrowDown'
import { createIcon } from './createIcon'

export const CloudDownload = createIcon(CloudArrowDownIcon)
