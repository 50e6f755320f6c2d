import { widgetAppearanceFormLabelMap, type ThermostatWidgetVariant } from '../../hooks/widgetVariant'
import type { AnalyticsEvent } from '../../utils/analytics'

export function widgetStyleChanged(variant: ThermostatWidgetVariant): AnalyticsEvent {
  const label = widgetAppearanceFormLabelMap[variant]
  return {
    name: `Widget_style_${label}`,
    description: `Resident selected ${label} widget`,
    uiElement: `Thermostat Widget Style - ${label}`,
  }
}
