/*
 * Builds OutletWithPlug from Phosphor's Plug glyph, while Outlet is a custom path.
 */
import { PlugIcon } from 'phosphor-react-native/src/icons/Plug'
import { createIcon } from './createIcon'

export const OutletWithPlug = createIcon(PlugIcon)
