/*
 * Builds Rocket from RocketLaunch, a different Phosphor glyph from its plain Rocket.
 */
import { RocketLaunchIcon } from 'phosphor-react-native/src/icons/RocketLaunch'
import { createIcon } from './createIcon'

export const Rocket = createIcon(RocketLaunchIcon)
