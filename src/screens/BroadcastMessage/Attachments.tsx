import { PaperClip } from '@habitra/icons'
import { drawEach, Pressable, Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { useLeavingAppDialogContext } from '../../components/Markdown'
import type { BroadcastMessageAttachment } from '../Community'
import { formatBytes } from './formatBytes'
import { getIcon } from './icons'
import { localeStrings } from './strings'

/** What came with the message. Each opens outside the app, after a question. */
export function Attachments({ attachments }: { attachments: readonly BroadcastMessageAttachment[] }) {
  const { colors, colorByMode, rounding, spacing } = useTheme()
  const { navigate } = useLeavingAppDialogContext()
  const { attachment_singular, attachment_plural } = localeStrings
  return (
    <View style={{ gap: spacing.sm }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.xs }}>
        <PaperClip size={18} color={colors.textBody} />
        <Typography role="heading" aria-level={2} variation="semibold.body.medium">
          {`${attachments.length} ${attachments.length > 1 ? attachment_plural : attachment_singular}`}
        </Typography>
      </View>
      {drawEach(attachments, ({ id, name, size, content_type, type, url }) => {
        const Icon = getIcon(content_type, type !== 'attachment')
        const sizeText = formatBytes(size)
        return (
          <Pressable
            key={id}
            role="button"
            onPress={() => navigate(url)}
            style={{
              flexDirection: 'row',
              alignItems: 'center',
              gap: spacing.sm,
              padding: spacing.sm,
              borderRadius: rounding.lg,
              backgroundColor: colorByMode('gray050', 'gray800'),
            }}
          >
            <Icon />
            <View style={{ flex: 1 }}>
              <Typography variation="semibold.body.medium" color="primary" numberOfLines={2}>
                {name}
              </Typography>
              {sizeText && (
                <Typography variation="regular.caption.medium" style={{ color: colorByMode('gray600', 'gray400') }}>
                  {sizeText}
                </Typography>
              )}
            </View>
          </Pressable>
        )
      })}
    </View>
  )
}
