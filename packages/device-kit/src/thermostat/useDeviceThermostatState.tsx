import { convertAndFormatTemperature, FAHRENHEIT } from '@habitra/formatters'
import { Skeleton, VStack, type ChipProps } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import { DeviceCardSubtext, DeviceCardTitle } from '../components/card/DeviceCardTexts'
import { DeviceConfig } from '../config/DeviceConfig'
import { getDeviceText } from '../config/labels'
import { useOfflineHelp } from '../families/useOfflineHelp'
import { getThermostatSubtitle } from './subtitle'
import { ThermostatDetails } from './ThermostatDetails'
import { getShownSetpoints, ThermostatSetpoints } from './ThermostatSetpoints'
import { useThermostat, type DeviceThermostatArguments } from './useThermostat'
import { useThermostatActions } from './useThermostatActions'

type Arguments = DeviceThermostatArguments & {
  /** A detail view gets all modes and fan modes along, as `detailActions`. */
  variation?: 'card' | 'detail'
}

/** What a thermostat's card says and offers. */
export function useDeviceThermostatState({ variation = 'card', ...props }: Arguments) {
  const { device, troubleshoot } = props
  const thermostat = useThermostat(props)
  const { labels, isOnline, status } = thermostat
  const { temperature, humidity } = thermostat.properties ?? {}
  const { isRoot, actions } = useThermostatActions(thermostat, props)
  const help = useOfflineHelp({ device, isOnline, labels, troubleshoot })
  const { colors } = useTheme()
  const format = useTemperature()

  const { accent, ...subtitle } = getThermostatSubtitle({ ...thermostat, format })
  const subtitleProps: ChipProps = accent
    ? { style: { borderColor: colors[accent] }, textStyle: { color: colors[accent] } }
    : {}
  const setpoints = isOnline && getShownSetpoints(thermostat).length > 0 && (
    <ThermostatSetpoints thermostat={thermostat} variation={variation} format={format} />
  )
  const readings = [
    temperature && getDeviceText(labels.status, 'inside', format(temperature)),
    humidity && getDeviceText(labels.status, 'humidity', humidity),
  ]
  const details = help?.details ?? (setpoints || undefined)
  return {
    ...thermostat,
    ...subtitle,
    subtitleProps,
    title: labels.status.title ?? (
      <Title
        name={device.name}
        isLoading={status === 'loading'}
        readings={isOnline ? readings.filter(Boolean).join(' | ') : ''}
      />
    ),
    actions: isRoot && help ? help.actions : actions,
    details,
    detailActions:
      variation === 'detail' ? <ThermostatDetails thermostat={thermostat} setpoints={details} /> : undefined,
  }
}

function useTemperature() {
  const { temperatureScale } = DeviceConfig.useConfig()
  return (fahrenheit: number) => convertAndFormatTemperature(fahrenheit, FAHRENHEIT, temperatureScale)
}

type TitleProps = { name: string; isLoading: boolean; readings: string }

/** The name over the readings inside. It stays while they load: a home may have several thermostats. */
function Title({ name, isLoading, readings }: TitleProps) {
  const cardSize = DeviceConfig.useCardSize()
  const { spacing } = useTheme()
  return (
    <VStack spacing={spacing.xxs}>
      <DeviceCardTitle cardSize={cardSize}>{name}</DeviceCardTitle>
      {isLoading ? (
        <Skeleton width={84} textVariation="regular.caption.medium" />
      ) : (
        readings !== '' && <DeviceCardSubtext cardSize={cardSize} text={readings} />
      )}
    </VStack>
  )
}
