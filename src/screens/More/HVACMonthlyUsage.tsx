/*
 * Shows an illustration, a text and one switch, which writes the e-mail setting of the current
 * unit. The switch has no state of its own: it follows the unit, or the running mutation while
 * there is one.
 */
import { Typography, useTheme } from '@habitra/native-ui'
import { ScrollView, View } from 'react-native'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useSafeContent } from '../../components/SafeSpace'
import { useFreshUnit, useUpdateUnitMutation } from '../../hooks/units'
import { logEvent } from '../../utils/analytics'
import { useBackToSettings } from './AdditionalSettings'
import { usageEmailsChanged } from './events'
import { HVACUsageIllustration } from './HVACUsageIllustration'
import { localeStrings } from './strings'
import { SwitchRow } from './SwitchRow'

/** Subscribes the unit to a monthly e-mail about its heating and cooling. */
export function HVACMonthlyUsage() {
  const { colors, spacing } = useTheme()
  const { unavailableOffline } = useOfflineBannerContext()
  const unit = useFreshUnit()
  const { mutateAsync: updateUnit, isPending, variables } = useUpdateUnitMutation()
  // While the update runs, the switch shows what was asked for. After a failure isPending is false
  // again and the switch falls back to the unit's value. Without a unit it is off.
  const subscribed = (isPending ? variables : unit)?.energystar_email_enabled ?? false
  useBackToSettings()

  // It never rejects on a failed update, so the switch can call it without handling errors.
  const subscribe = async (on: boolean) => {
    try {
      await updateUnit({ energystar_email_enabled: on })
      // Reached only once the update has succeeded, so failed attempts are not counted.
      logEvent(usageEmailsChanged(on))
    } catch {
      // The mutation has told the resident.
    }
  }
  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }} contentContainerStyle={useSafeContent()}>
      <View style={{ alignItems: 'center', paddingTop: spacing.xl }}>
        <HVACUsageIllustration />
      </View>
      <Typography
        style={{
          textAlign: 'center',
          paddingHorizontal: spacing.sm,
          paddingTop: spacing.xl,
          paddingBottom: spacing.md,
        }}
      >
        {localeStrings.usage_body_text}
      </Typography>
      <View style={{ margin: spacing.md }}>
        <SwitchRow
          label={localeStrings.receive_usage_emails}
          value={subscribed}
          onValueChange={(on) => unavailableOffline(() => subscribe(on))}
        />
      </View>
    </ScrollView>
  )
}
