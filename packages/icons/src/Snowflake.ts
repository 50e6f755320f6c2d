/*
 * Builds Snowflake from Phosphor's single flake; CloudSnow shows the weather.
 */
import { SnowflakeIcon } from 'phosphor-react-native/src/icons/Snowflake'
import { createIcon } from './createIcon'

export const Snowflake = createIcon(SnowflakeIcon)
