/*
 * Builds CloudUpload from CloudArrowUp, the counterpart of CloudDownload's downward arrow.
 */
import { CloudArrowUpIcon } from 'phosphor-react-native/src/icons/CloudArrowUp'
import { createIcon } from './createIcon'

export const CloudUpload = createIcon(CloudArrowUpIcon)
