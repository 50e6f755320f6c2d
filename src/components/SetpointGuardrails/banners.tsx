import { convertAndFormatTemperature, FAHRENHEIT, type TemperatureUnit } from '@habitra/formatters'
import { Thermometer } from '@habitra/icons'
import { Banner, HStack, plainText, Typography, useTheme } from '@habitra/native-ui'
import { localeStrings } from './strings'

interface SetpointAlert {
  /** The setpoint; like the limit in degrees Fahrenheit. */
  value?: number
  onClose: () => void
  isDismissed: boolean
  temperatureScale: TemperatureUnit
}

export const SetpointAlertCoolBanner = ({ min, value, ...props }: SetpointAlert & { min?: number }) =>
  min && value && value <= min ? (
    <SetpointAlertBanner
      {...props}
      limit={min}
      title={localeStrings.setpoint_minimum_title}
      text={localeStrings.setpoint_minimum_text}
    />
  ) : null

export const SetpointAlertHeatBanner = ({ max, value, ...props }: SetpointAlert & { max?: number }) =>
  max && value && value >= max ? (
    <SetpointAlertBanner
      {...props}
      limit={max}
      title={localeStrings.setpoint_maximum_title}
      text={localeStrings.setpoint_maxium_text}
    />
  ) : null

type Props = Omit<SetpointAlert, 'value'> & { limit: number; title: string; text: string }

function SetpointAlertBanner({ limit, title, text, isDismissed, temperatureScale, onClose }: Props) {
  const { colors, spacing } = useTheme()
  if (isDismissed) return null
  return (
    <Banner
      color="primary"
      border={false}
      onClose={onClose}
      title={
        <HStack align="center" spacing={spacing.xs}>
          <Thermometer color={colors.textPrimary} />
          <Typography {...plainText} variation="semibold.title.five" role="status">
            {title}
          </Typography>
        </HStack>
      }
      style={{ marginHorizontal: spacing.md, marginBottom: spacing.md }}
    >
      {localeStrings.formatString(text, convertAndFormatTemperature(limit, FAHRENHEIT, temperatureScale))}
    </Banner>
  )
}
