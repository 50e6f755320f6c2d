/*
 * Builds CloudSnow from Phosphor's cloud glyph; Snowflake is a separate icon.
 */
import { CloudSnowIcon } from 'phosphor-react-native/src/icons/CloudSnow'
import { createIcon } from './createIcon'

export const CloudSnow = createIcon(CloudSnowIcon)
