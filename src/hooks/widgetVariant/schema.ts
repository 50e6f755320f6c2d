import { boolean, object } from 'yup'

export const featureHighlightsSchema = object({ dismissedWidgetVariantThermostatCard: boolean() })
