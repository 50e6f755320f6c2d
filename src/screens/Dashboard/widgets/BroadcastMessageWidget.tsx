import { Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { crashReporting } from '../../../bridges/crashReporting'
import { useWidgetMenu } from '../../../components/DashboardWidgets'
import { loadMarkdown, useMarkdownText } from '../../../components/Markdown'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { UnreadMark } from '../../../components/UnreadDot'
import { useRelativeTimestamp } from '../../../hooks/language'
import { getLocalizedText } from '../../../utils/localizedText'
import { toText } from '../../../utils/readableRecords'
import { useListBroadcastMessagesQuery, type BroadcastMessageRecord } from '../../Community'
import { getRecentBroadcastMessages } from '../data/filters'
import { CardsWidget, useActivityOption } from './CardsWidget'
import { LinesPlaceholder } from './LinesPlaceholder'
import { localeStrings } from './strings'
import { WidgetCardButton } from './WidgetCardButton'

// Asked for only by the drawn widget, it would have all late widgets drawn once more.
void loadMarkdown()

/** The latest that the community's staff has written. */
export default function BroadcastMessageWidget({ unitId }: { unitId: number | undefined }) {
  const { isUnread, ...list } = useListBroadcastMessagesQuery({ unitId })
  const { unavailableOffline } = useOfflineBannerContext()
  const { broadcast_messages } = useWidgetMenu()
  const activity = useActivityOption()
  const markdownText = useMarkdownText()
  // In either language, so that the cards don't change with it.
  const hasLongBody = ({ body }: BroadcastMessageRecord) =>
    [body.en, body.es].some((text) => markdownText(toText(text) ?? '').length > 50)
  const minHeight = getRecentBroadcastMessages(list.data)?.some(hasLongBody) ? 140 : 100
  return (
    <CardsWidget
      type="Broadcasts"
      title={localeStrings.broadcasts_title}
      options={[{ ...activity, onPress: () => unavailableOffline(() => activity.onPress?.()) }, ...broadcast_messages]}
      list={list}
      placeholder={<LinesPlaceholder />}
      renderCard={(message, width) => (
        <WidgetMessage
          key={message.message_id}
          message={message}
          width={width}
          minHeight={minHeight}
          isUnread={isUnread(message.message_id)}
        />
      )}
    />
  )
}

interface WidgetMessageProps {
  message: BroadcastMessageRecord
  width: number
  minHeight: number
  isUnread: boolean
}

function WidgetMessage({ message, width, minHeight, isUnread }: WidgetMessageProps) {
  const { colorByMode, spacing } = useTheme()
  const { navigate } = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const markdownText = useMarkdownText()
  const sentAt = useRelativeTimestamp(message.sent_at, true)
  const open = () => navigate('BroadcastMessage', { id: message.message_id })
  return (
    <WidgetCardButton
      width={width}
      onPress={() => unavailableOffline(open)}
      style={{ minHeight, justifyContent: 'space-between' }}
    >
      <View style={{ gap: spacing.xxs }}>
        <crashReporting.Masked style={{ gap: spacing.xxs }}>
          <View
            style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs }}
          >
            <Typography variation="semibold.caption.large" numberOfLines={1} style={{ flexShrink: 1 }}>
              {getLocalizedText(message.subject)}
            </Typography>
            {isUnread && <UnreadMark />}
          </View>
          <Typography variation="regular.body.small" numberOfLines={2}>
            {markdownText(getLocalizedText(message.body))}
          </Typography>
        </crashReporting.Masked>
      </View>
      <crashReporting.Masked>
        <Typography
          variation="regular.body.small"
          numberOfLines={1}
          style={{ color: colorByMode('gray700', 'gray400') }}
        >
          {sentAt}
        </Typography>
      </crashReporting.Masked>
    </WidgetCardButton>
  )
}
