import { PressableOpacity, pressBySpace, useTheme } from '@habitra/native-ui'
import { lazyView, outOfReach } from '@habitra/utils'
import { useFocusEffect } from '@react-navigation/native'
import { Suspense, useCallback, useEffect, useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { DeviceCardPlaceholder, DeviceConfigProvider, labelOptions } from '../../components/DeviceCards'
import { DeviceGone } from '../../components/MessageScreen'
import { useSafeContent } from '../../components/SafeSpace'
import { useUnitDevicesQuery } from '../../hooks/devices'
import {
  useUpdateWidgetVariant,
  useWidgetVariant,
  widgetAppearanceFormLabelMap,
  type ThermostatWidgetVariant,
} from '../../hooks/widgetVariant'
import { logEvent } from '../../utils/analytics'
import { a11y } from '../../utils/strings'
import { widgetStyleChanged } from './events'
import { LabelSwitch } from './LabelSwitch'
import { localeStrings } from './strings'

/** Chooses how this phone draws thermostats; their cards follow at once. */
export function WidgetAppearance() {
  const { data: variant } = useWidgetVariant()
  const { data: thermostat } = useThermostat()
  const [id, setId] = useState(thermostat?.id)
  if (thermostat && thermostat.id !== id) setId(thermostat.id)
  if (thermostat === null) return <DeviceGone id={id} />
  return variant && <WidgetAppearanceForm widgetVariant={variant} />
}

function WidgetAppearanceForm({ widgetVariant }: { widgetVariant: ThermostatWidgetVariant }) {
  const { colors, spacing } = useTheme()
  const { mutate: updateWidgetVariant } = useUpdateWidgetVariant()
  useLogVariantChangeEvent(widgetVariant)
  const isDetailed = widgetVariant === 'variant_a'
  const change = () => updateWidgetVariant(isDetailed ? 'default' : 'variant_a')
  return (
    <ScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={useSafeContent({ paddingHorizontal: spacing.md, paddingVertical: spacing.md })}
    >
      <PressableOpacity
        role="switch"
        aria-label={a11y.localeStrings.tstat_widget_a11y_label}
        aria-checked={isDetailed}
        // eslint-disable-next-line no-restricted-syntax -- In the browser a switch has no value beside its state.
        accessibilityValue={{ text: widgetAppearanceFormLabelMap[widgetVariant] }}
        onPress={change}
        {...pressBySpace(change)}
        style={{ gap: spacing.xl }}
      >
        <LabelSwitch
          size="small"
          labelLeft={localeStrings.compact}
          labelRight={localeStrings.detailed}
          value={isDetailed}
          style={{ alignSelf: 'center' }}
        />
        <Preview />
      </PressableOpacity>
    </ScrollView>
  )
}

/** The resident's own thermostat as it will look. It can be seen, not used. */
function Preview() {
  const { data: thermostat } = useThermostat()
  return (
    thermostat && (
      <View {...outOfReach} aria-hidden style={{ pointerEvents: 'none' }}>
        <Suspense fallback={<DeviceCardPlaceholder />}>
          <DeviceConfigProvider uiElement="widget appearance">
            <ThermostatCard
              device={thermostat}
              deviceStateOptions={labelOptions.thermostat}
              mutate={async () => null}
            />
          </DeviceConfigProvider>
        </Suspense>
      </View>
    )
  )
}

/** Null for a home without one. */
const useThermostat = () => useUnitDevicesQuery({ select: (devices) => devices.find(isThermostat) ?? null })

const isThermostat = ({ type }: { type: string }) => type === 'thermostat'

const ThermostatCard = lazyView(
  () => import('../../components/DeviceCards/thermostat/ThermostatDeviceCardVariant'),
  'default',
)

/** Counts what the resident leaves with, not each try. */
function useLogVariantChangeEvent(variant: ThermostatWidgetVariant) {
  const [start] = useState(variant)
  const latest = useRef(variant)
  useEffect(() => {
    latest.current = variant
  }, [variant])
  useFocusEffect(
    // `useFocusEffect` runs again for every new function. A listener for its "blur" would miss the way back.
    useCallback(
      () => () => {
        if (latest.current !== start) logEvent(widgetStyleChanged(latest.current))
      },
      [start],
    ),
  )
}
