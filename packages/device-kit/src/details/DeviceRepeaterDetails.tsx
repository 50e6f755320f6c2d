/*
 * Shows the humidity and the temperature of a repeater side by side, each in the error colour
 * while its alert is set. The main component settles the text and colour of a reading, and
 * `Reading` draws them or, without a text, a skeleton.
 */
import { convertAndFormatTemperature, FAHRENHEIT } from '@habitra/formatters'
import { Thermometer, WaterDrop, type IconComponent } from '@habitra/icons'
import { HStack, plainText, Skeleton, Typography } from '@habitra/shared-ui'
import { useTheme, type ThemeColor } from '@habitra/tokens'
import { View } from 'react-native'
import type { DeviceDisplayConfig } from '../config/DeviceConfig'
import type { DeviceStatus } from '../utils/status'

type Props = {
  temperatureScale?: DeviceDisplayConfig['temperatureScale']
  status: DeviceStatus
  /** Per cent. */
  humidity?: number
  /** Degrees Fahrenheit. */
  temperature?: number
  /** Which reading is beyond its limit. */
  alerts: { humidity: boolean; temperature: boolean }
}

/** What a repeater measures; a reading that isn't there yet has its place kept. */
export function DeviceRepeaterDetails({ temperatureScale = FAHRENHEIT, status, humidity, temperature, alerts }: Props) {
  const { colors, isDarkMode, spacing } = useTheme()
  // In these statuses even readings that are passed in stay hidden. The return has to stay below
  // the hook, which must run on every render.
  if (status === 'occupied' || status === 'offline' || status === 'unknown') return null
  // A reading of 0 is treated like a missing one: humidity 45 gives "45%", humidity 0 the
  // skeleton.
  return (
    <HStack align="center" spacing={spacing.md}>
      <Reading
        icon={WaterDrop}
        color={alerts.humidity ? 'errorPrimary' : 'iconTier4'}
        text={humidity ? `${humidity}%` : undefined}
      />
      <View style={{ width: 1, height: 48, backgroundColor: colors.gray300 }} />
      <Reading
        icon={Thermometer}
        color={alerts.temperature ? 'errorPrimary' : isDarkMode ? 'gray400' : 'gray700'}
        text={temperature ? convertAndFormatTemperature(temperature, FAHRENHEIT, temperatureScale) : undefined}
      />
    </HStack>
  )
}

/**
 * `icon` is renamed because JSX takes a lower-case tag for a built-in element. `color` is a theme
 * name, which the text takes as it is and the icon needs looked up.
 */
function Reading({ icon: Icon, color, text }: { icon: IconComponent; color: ThemeColor; text?: string }) {
  const { colors, spacing } = useTheme()
  if (!text) return <Skeleton width={64} textVariation="semibold.title.four" />
  return (
    <HStack align="center" spacing={spacing.xs}>
      <Icon size={24} color={colors[color]} />
      <Typography variation="semibold.title.four" color={color} {...plainText}>
        {text}
      </Typography>
    </HStack>
  )
}
