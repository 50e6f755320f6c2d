import { AssistiveText, Skeleton, useTheme, WhileLoading } from '@habitra/native-ui'
import { View } from 'react-native'
import { InlineRetry } from '../../../components/MessageScreen'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import {
  useHasAmenities,
  useUnitHasCommunityBroadcast,
  useUnitHasPackages,
  useUnitHasServiceRequests,
} from '../../../hooks/persona'
import { useRingDevices } from '../../../hooks/ring'
import { logEvent } from '../../../utils/analytics'
import type { CommunicationPreferences } from '../communicationPreferences'
import { notificationsChanged } from '../events'
import { useCommunicationPreferencesQuery, useUpdateCommunicationPreferencesMutation } from '../queries'
import { useSettingsAssistiveTextStyle } from '../settingsStyle'
import { SwitchRow } from '../SwitchRow'
import { getNotificationSections } from './sections'

/** A switch for each kind of notification that may reach the phone. */
export default function Notifications() {
  const { spacing } = useTheme()
  const { data, isError, isPaused, refetch } = useCommunicationPreferencesQuery()
  if (data) return <PreferencesForm data={data.push} />
  if (isError || isPaused) return <InlineRetry onRetry={() => void refetch()} />
  return (
    <WhileLoading style={{ gap: spacing.xxs }}>
      {Array.from({ length: 14 }, (_, row) => (
        <Skeleton key={row} height={56} />
      ))}
    </WhileLoading>
  )
}

export function PreferencesForm({ data }: { data: CommunicationPreferences['push'] }) {
  const { spacing } = useTheme()
  const { assistiveTextStyle } = useSettingsAssistiveTextStyle()
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutateAsync: update } = useUpdateCommunicationPreferencesMutation()
  const { data: cameras = [] } = useRingDevices()
  const sections = getNotificationSections(data, {
    hasCameras: cameras.length > 0,
    hasServiceRequests: useUnitHasServiceRequests(),
    hasBroadcasts: useUnitHasCommunityBroadcast(),
    hasPackages: useUnitHasPackages(),
    hasAmenities: useHasAmenities(),
  })

  const change = async (key: string, enabled: boolean) => {
    try {
      await update({ push: { [key]: enabled } })
      logEvent(notificationsChanged(key))
    } catch {
      // The mutation has told the resident.
    }
  }
  return (
    <View style={{ gap: spacing.md }}>
      {sections.map(({ heading, entries }) => (
        <View key={heading} role="group" aria-label={heading} style={{ gap: spacing.xxs }}>
          <AssistiveText style={assistiveTextStyle}>{heading}</AssistiveText>
          {entries.map(({ key, label, enabled }) => (
            <SwitchRow
              key={key}
              label={label}
              value={enabled}
              onValueChange={(on) => unavailableOffline(() => change(key, on))}
            />
          ))}
        </View>
      ))}
    </View>
  )
}
