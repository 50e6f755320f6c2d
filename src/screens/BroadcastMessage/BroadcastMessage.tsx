import { ChevronLeft } from '@habitra/icons'
import { FlatListItemSeparator, Skeleton, Typography, useTheme, WhileLoading } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting'
import { Avatar } from '../../components/Avatar'
import { useHeaderLeftButton, useHeaderTitle } from '../../components/HeaderOptions'
import { LeavingAppDialogProvider, Markdown } from '../../components/Markdown'
import { RecordGone, RetryScreen } from '../../components/MessageScreen'
import type { RouteParams } from '../../components/navigation'
import { useSafeContent } from '../../components/SafeSpace'
import { useRelativeTimestamp } from '../../hooks/language'
import { useGetInitials } from '../../hooks/profile'
import { statusOf } from '../../utils/http'
import { getLocalizedText } from '../../utils/localizedText'
import { a11y, common } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import {
  getSenderLine,
  listBroadcastMessagesQueryKey,
  useGetBroadcastMessageQuery,
  useMarkBroadcastMessageRead,
  type BroadcastMessageRecord,
} from '../Community'
import { Attachments } from './Attachments'

/** One message of the community's staff. Opening it marks it read. */
export function BroadcastMessage() {
  const { colors, spacing } = useTheme()
  const { id } = useRoute<RouteProp<RouteParams, 'BroadcastMessage'>>().params
  const unitId = useUnitId()
  const query = useGetBroadcastMessageQuery({ unitId, broadcastMessageId: id })
  const { data: message, error, isPaused, refetch } = query
  useMarkBroadcastMessageRead(unitId, id)
  useHeaderLeftButton({ icon: ChevronLeft, 'aria-label': a11y.localeStrings.go_back_a11y_label })
  useHeaderTitle((message && getSenderLine(message)) || common.localeStrings.message, true)
  const content = useSafeContent({ gap: spacing.md, padding: spacing.md, paddingBottom: spacing.xxl })
  if (statusOf(error) === 404) return <RecordGone listedIn={listBroadcastMessagesQueryKey({ unitId })} />
  if (!message && (error || isPaused)) return <RetryScreen onRetry={() => void refetch()} />
  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }} contentContainerStyle={content}>
      {message ? <Message message={message} /> : <BroadcastMessageSkeleton />}
    </ScrollView>
  )
}

function Message({ message }: { message: BroadcastMessageRecord }) {
  const { colorByMode, spacing } = useTheme()
  const { subject, body, sent_by, sent_at, attachments } = message
  const sentAt = useRelativeTimestamp(sent_at, true)
  const initials = useGetInitials(sent_by.display_name)
  const grey = { color: colorByMode('gray600', 'gray400') }
  const title = getLocalizedText(subject)
  return (
    <>
      {title !== '' && (
        <crashReporting.Masked>
          <Typography role="heading" aria-level={2} variation="semibold.title.three">
            {title}
          </Typography>
        </crashReporting.Masked>
      )}
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.sm }}>
        <Avatar text={initials} />
        <View style={{ flex: 1 }}>
          <crashReporting.Masked>
            <Typography variation="semibold.caption.large" style={grey}>
              {getSenderLine(message)}
            </Typography>
          </crashReporting.Masked>
          <Typography variation="regular.caption.large" style={grey}>
            {sentAt}
          </Typography>
        </View>
      </View>
      <crashReporting.Masked>
        <Markdown markdown={getLocalizedText(body)} />
      </crashReporting.Masked>
      {attachments && attachments.length > 0 && (
        <LeavingAppDialogProvider>
          <FlatListItemSeparator />
          <Attachments attachments={attachments} />
        </LeavingAppDialogProvider>
      )}
    </>
  )
}

function BroadcastMessageSkeleton() {
  const { spacing } = useTheme()
  return (
    <WhileLoading style={{ gap: spacing.sm }}>
      <Skeleton width={180} height={20} />
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.sm }}>
        <Skeleton circle width={44} />
        <View style={{ gap: spacing.xs }}>
          <Skeleton width={180} height={16} />
          <Skeleton width={50} height={16} />
        </View>
      </View>
      {[320, 300, 280, 140].map((width) => (
        <Skeleton key={width} width={width} height={16} />
      ))}
    </WhileLoading>
  )
}
