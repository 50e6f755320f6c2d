import { DeviceThermostatBadgeStatic } from '@habitra/device-kit/thermostat'
import { DEGREE_SYMBOL } from '@habitra/formatters'
import { ActivityIndicator, plainText, Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { device } from '../../../../utils/strings'
import { DeviceThermostatBadgeAdornment as Adornment } from './adornments'
import * as rules from './badgeRules'

const SIZE = 84
const topLeft = { position: 'absolute', top: 0, left: 0 } as const
const bottomLeft = { position: 'absolute', bottom: 0, left: 0 } as const
const bottomRight = { position: 'absolute', bottom: 0, right: 0 } as const

/** The temperature inside, and in the corners what the thermostat is doing. */
export function DeviceThermostatBadge(badge: rules.ThermostatBadge) {
  const { colorByMode } = useTheme()
  const { status, batteryLevel } = badge
  if (status === 'offline') {
    return (
      <View accessible role="img" aria-label={rules.getBadgeLabel({ status })}>
        <DeviceThermostatBadgeStatic status={status} size={SIZE} fillContainer />
      </View>
    )
  }
  const label = rules.getBadgeLabel(badge)
  return (
    <View
      {...(label ? ({ accessible: true, role: 'img', 'aria-label': label } as const) : undefined)}
      style={{
        width: SIZE,
        height: SIZE,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 50,
        backgroundColor: colorByMode('gray075', 'black'),
      }}
    >
      {rules.shouldShowAdornmentAuto(badge) && <Adornment.Auto style={topLeft} />}
      {rules.shouldShowAdornmentHeat(badge) && <Adornment.Heat style={topLeft} />}
      {rules.shouldShowAdornmentEmergencyHeat(badge) && <Adornment.EHeat style={topLeft} />}
      {rules.shouldShowAdornmentCool(badge) && <Adornment.Cool style={topLeft} />}
      {rules.shouldShowAdornmentOff(badge) && <Adornment.Off style={topLeft} />}
      {rules.shouldShowAdornmentPaused(badge) && <Adornment.Paused style={topLeft} />}
      <Center {...badge} />
      {rules.shouldShowAdornmentFan(badge) && <Adornment.FanOff style={bottomLeft} />}
      {batteryLevel !== undefined && <Adornment.Battery style={bottomRight} batteryLevel={batteryLevel} />}
    </View>
  )
}

function Center({ status, currentTemp }: rules.ThermostatBadge) {
  const { colors, colorByMode, isDarkMode } = useTheme()
  if (status === 'loading') return <ActivityIndicator size={32} color={colors.gray400} />
  const temperature = currentTemp || '--'
  return (
    <View aria-hidden style={{ alignItems: 'center' }}>
      <Typography variation="regular.caption.medium" color={isDarkMode ? 'gray400' : 'gray600'}>
        {device.localeStrings.inside_label}
      </Typography>
      <Typography
        {...plainText}
        variation="semibold.title.two"
        style={{
          // A longer one would run under the signs in the corners.
          fontSize: temperature.length > 2 ? 26 : 34,
          lineHeight: 40,
          fontWeight: '600',
          color: colorByMode('gray700', 'gray300'),
        }}
      >
        {temperature + DEGREE_SYMBOL}
      </Typography>
    </View>
  )
}
