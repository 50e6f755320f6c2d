/*
 * Builds WireConnected from Phosphor's PlugsConnected icon; WireDisconnected uses Plugs instead.
 */
import { PlugsConnectedIcon } from 'phosphor-react-native/src/icons/PlugsConnected'
import { createIcon } from './createIcon'

export const WireConnected = createIcon(PlugsConnectedIcon)
