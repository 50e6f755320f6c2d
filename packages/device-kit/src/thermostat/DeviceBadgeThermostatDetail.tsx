import { convertTemperatureWithoutAbbreviation, DEGREE_SYMBOL, FAHRENHEIT } from '@habitra/formatters'
import { plainText, Typography } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'
import { DeviceConfig } from '../config/DeviceConfig'
import { deviceLabels, getDeviceText, mergeDeviceLabels } from '../config/labels'

/** The temperature inside, in place of a picture. `currentTemp` is in degrees Fahrenheit. */
export function DeviceBadgeThermostatDetail({ currentTemp, size = 84 }: { currentTemp?: number; size?: number }) {
  const { colorByMode } = useTheme()
  const { labels, temperatureScale } = DeviceConfig.useConfig()
  const { status } = mergeDeviceLabels(deviceLabels.thermostat, labels.thermostat)
  const inside = (value: string) => getDeviceText(status, 'inside', value)

  const isKnown = currentTemp !== undefined
  const temperature = isKnown ? convertTemperatureWithoutAbbreviation(currentTemp, FAHRENHEIT, temperatureScale) : '--'
  const color = colorByMode('gray700', 'gray300')
  return (
    <View
      accessible
      role="img"
      aria-label={inside(currentTemp ? temperature + DEGREE_SYMBOL : '--')}
      style={{
        width: size,
        height: size,
        borderRadius: 100,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colorByMode('gray075', 'black'),
      }}
    >
      <View aria-hidden style={{ width: '100%' }}>
        <Typography
          variation="regular.caption.large"
          style={{ textAlign: 'center', color: colorByMode('gray600', 'gray400') }}
        >
          {inside('--').replace(' --', '')}
        </Typography>
        <View style={{ alignSelf: 'center' }}>
          <Typography {...plainText} variation="semibold.title.two" style={{ fontSize: 48, lineHeight: 36, color }}>
            {temperature}
          </Typography>
          {currentTemp ? (
            <Typography
              {...plainText}
              variation="bold.title.two"
              style={{
                position: 'absolute',
                top: -2,
                left: '100%',
                marginLeft: -4,
                fontSize: 48,
                lineHeight: 40,
                fontWeight: '600',
                color,
              }}
            >
              {DEGREE_SYMBOL}
            </Typography>
          ) : null}
        </View>
      </View>
    </View>
  )
}
