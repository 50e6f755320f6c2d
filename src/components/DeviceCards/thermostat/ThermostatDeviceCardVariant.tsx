import { DeviceConfig, type DeviceCardProps } from '@habitra/device-kit'
import { useDeviceConfigurationParametersQuery } from '../../../hooks/deviceSettings'
import { useWidgetVariant } from '../../../hooks/widgetVariant'
import { getTemperatureScale } from '../../../utils/deviceSettings'
import { DeviceConfigProvider } from '../DeviceConfigProvider'
import { ThermostatDeviceCard } from './ThermostatDeviceCard'

/** A thermostat in the look that the resident has chosen for this phone, and in the scale that its own display shows. */
export default function ThermostatDeviceCardVariant(props: DeviceCardProps) {
  const { id, configuration } = props.device
  const { data: variant } = useWidgetVariant()
  const { data: parameters } = useDeviceConfigurationParametersQuery(configuration.length ? id : undefined)
  const uiElement = DeviceConfig.useUiElement() ?? ''
  // The phone knows at once. The other look would only flash up.
  if (!variant) return null
  return (
    <DeviceConfigProvider uiElement={uiElement} {...getTemperatureScale(configuration, parameters)}>
      <ThermostatDeviceCard {...props} />
    </DeviceConfigProvider>
  )
}
