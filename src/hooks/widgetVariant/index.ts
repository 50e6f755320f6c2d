import {
  asyncStorageKeys,
  concurrentAsyncStorage,
  keyValueStore,
  useChangeStored,
  useStored,
  type Stored,
} from '../../utils/storage'

/** How this phone draws the cards of thermostats: compact or detailed. */
export type ThermostatWidgetVariant = 'default' | 'variant_a'

export const widgetAppearanceFormLabelMap: Record<ThermostatWidgetVariant, string> = {
  default: 'Compact',
  variant_a: 'Detailed',
}

export const widgetAppearanceFormValueMap: Record<ThermostatWidgetVariant, 0 | 1> = { default: 0, variant_a: 1 }

/** Whatever else is stored, such as the choice of a later version, reads as the compact card; so does an unreadable one. */
export async function getWidgetVariant(): Promise<ThermostatWidgetVariant> {
  const stored = await keyValueStore.getItem(asyncStorageKeys.widgetVariant).catch(() => null)
  return stored === 'variant_a' ? 'variant_a' : 'default'
}

export const setWidgetVariant = (variant: ThermostatWidgetVariant) =>
  keyValueStore.setItem(asyncStorageKeys.widgetVariant, variant)

/** Stored as plain text, not as JSON. */
const widgetVariant: Stored<ThermostatWidgetVariant> = {
  name: 'widgetVariant',
  store: {
    get: getWidgetVariant,
    update: async (change) => {
      const variant = change(await getWidgetVariant())
      await setWidgetVariant(variant)
      return variant
    },
  },
}

export const useWidgetVariant = () => useStored(widgetVariant)

/** Every card changes at once. */
export function useUpdateWidgetVariant() {
  const { mutate } = useChangeStored(widgetVariant)
  return { mutate: (variant: ThermostatWidgetVariant) => mutate(() => variant) }
}

export interface WidgetVariantFeatureHighlights {
  /** Whether the resident has seen where the look of the card is chosen. */
  dismissedWidgetVariantThermostatCard?: boolean
}

const featureHighlights: Stored<WidgetVariantFeatureHighlights> = {
  name: 'widgetVariantFeatureHighlights',
  store: concurrentAsyncStorage<WidgetVariantFeatureHighlights>({
    key: asyncStorageKeys.widgetVariantFeatureHighlights,
    schema: async () => (await import('./schema')).featureHighlightsSchema,
    default: {},
  }),
}

export const useWidgetVariantFeatureHighlights = () => useStored(featureHighlights)

export function useUpdateWidgetVariantFeatureHighlights() {
  const { mutate } = useChangeStored(featureHighlights)
  return { mutate: (changes: WidgetVariantFeatureHighlights) => mutate((old) => ({ ...old, ...changes })) }
}
