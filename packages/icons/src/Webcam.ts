/*
 * Wraps Phosphor's Webcam icon under the same name, without a weight.
 */
import { WebcamIcon } from 'phosphor-react-native/src/icons/Webcam'
import { createIcon } from './createIcon'

export const Webcam = createIcon(WebcamIcon)
