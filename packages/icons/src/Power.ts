/*
 * Builds Power from Phosphor's on/off symbol; OutletWithPlug covers the plug.
 */
import { PowerIcon } from 'phosphor-react-native/src/icons/Power'
import { createIcon } from './createIcon'

export const Power = createIcon(PowerIcon)
