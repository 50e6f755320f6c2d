/*
 * Builds Screen from Phosphor's Monitor; DesktopComputer uses the Desktop glyph instead.
 */
import { MonitorIcon } from 'phosphor-react-native/src/icons/Monitor'
import { createIcon } from './createIcon'

export const Screen = createIcon(MonitorIcon)
