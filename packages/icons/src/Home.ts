/*
 * Builds Home from Phosphor's House; SmartHome uses the HouseLine glyph instead.
 */
import { HouseIcon } from 'phosphor-react-native/src/icons/House'
import { createIcon } from './createIcon'

export const Home = createIcon(HouseIcon)
