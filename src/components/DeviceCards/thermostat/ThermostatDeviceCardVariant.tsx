import { DeviceCardLoading, DeviceConfig, type DeviceCardProps } from '@habitra/device-kit'
import { useDeviceConfigurationParametersQuery } from '../../../hooks/deviceSettings'
import { useWidgetVariant } from '../../../hooks/widgetVariant'
import { getTemperatureScale } from '../../../utils/deviceSettings'
import { DeviceConfigProvider } from '../DeviceConfigProvider'
import * as compact from './compact/ThermostatDeviceCard'
import * as detailed from './detailed/ThermostatDeviceCard'

const looks = { default: compact.ThermostatDeviceCard, variant_a: detailed.ThermostatDeviceCard }

/** A thermostat in the look that the resident has chosen for this phone, and in the scale that its own display shows. */
export default function ThermostatDeviceCardVariant(props: DeviceCardProps) {
  const { id, configuration } = props.device
  const { data: variant } = useWidgetVariant()
  const { data: parameters } = useDeviceConfigurationParametersQuery(configuration.length ? id : undefined)
  const uiElement = DeviceConfig.useUiElement() ?? ''
  // The phone knows at once: the other look would only flash up, and without any the cards below would jump.
  if (!variant) return <DeviceCardLoading />
  const ThermostatDeviceCard = looks[variant]
  return (
    <DeviceConfigProvider uiElement={uiElement} {...getTemperatureScale(configuration, parameters)}>
      <ThermostatDeviceCard {...props} />
    </DeviceConfigProvider>
  )
}
