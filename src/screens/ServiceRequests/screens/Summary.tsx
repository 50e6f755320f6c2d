import { useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { crashReporting } from '../../../bridges/crashReporting'
import { DetailField, DetailRow } from '../../../components/DetailField'
import type { ServiceRequestRecord } from '../records'
import { RequestStatusBadge } from '../RequestStatusBadge'
import { localeStrings } from './strings'
import { useFormattedTime } from './useFormattedTime'

/** Whose request it is, and who sees to it. */
export function Summary({ request }: { request: ServiceRequestRecord | undefined }) {
  const { colors, spacing } = useTheme()
  const submitted = useFormattedTime(request?.created_at, 'PP, h:mm a')
  const isLoading = !request
  return (
    <View style={{ gap: spacing.md, padding: spacing.md, backgroundColor: colors.backgroundMuted }}>
      {request && (
        <RequestStatusBadge request={request} size="semibold.title.three" style={{ alignSelf: 'flex-end' }} />
      )}
      <DetailRow>
        <DetailField label={localeStrings.request_number} value={request?.friendly_id} isLoading={isLoading} />
        <DetailField label={localeStrings.submitted} value={submitted} isLoading={isLoading} />
      </DetailRow>
      <DetailRow>
        <DetailField label={localeStrings.assigned_to} value={request?.assignee?.display_name} isLoading={isLoading} />
        <crashReporting.Masked>
          <DetailField
            label={localeStrings.reported_by}
            value={request?.created_by.display_name}
            isLoading={isLoading}
          />
        </crashReporting.Masked>
      </DetailRow>
    </View>
  )
}
