import { Close, Email } from '@habitra/icons'
import { AssistiveText, Box, Button, plainText, Typography, useTheme, VStack } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { crashReporting } from '../../../bridges/crashReporting'
import { useHeaderLeftButton } from '../../../components/HeaderOptions'
import type { TroubleshootRoutes } from '../../../components/navigation'
import { useOpenIntercomConversation, useStartIntercomChat } from '../../../components/SupportChat'
import { useFormatDate } from '../../../hooks/language'
import { useHasIntercomSupportChat } from '../../../hooks/persona'
import { useProfileQuery } from '../../../hooks/profile'
import { a11y } from '../../../utils/strings'
import { Page } from '../Page'
import { useTroubleshootRoute } from '../useTroubleshootRoute'
import { localeStrings } from './strings'

/** Support has the ticket. */
export function ContactSubmitted() {
  const { params } = useRoute<RouteProp<TroubleshootRoutes, 'TroubleshootContactSubmitted'>>()
  const { exit } = useTroubleshootRoute()
  useHeaderLeftButton({ icon: Close, 'aria-label': a11y.localeStrings.go_back_a11y_label, onPress: exit })
  return (
    <Page>
      <Typography role="status">{localeStrings.support_will_contact_you}</Typography>
      <TicketCard {...params} />
    </Page>
  )
}

function TicketCard({ ticket, apiTicket }: TroubleshootRoutes['TroubleshootContactSubmitted']) {
  const { colors, colorByMode, rounding, spacing } = useTheme()
  const { data: { first_name, last_name } = {} } = useProfileQuery()
  const { format } = useFormatDate()
  const [submittedAt] = useState(() => new Date())
  const id = apiTicket.ticket?.id
  const grey = { color: colorByMode('gray600', 'gray400') }
  return (
    <Box style={{ padding: 0, borderRadius: rounding.xl }}>
      <AssistiveText
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          gap: spacing.md,
          minHeight: 56,
          marginBottom: 0,
          borderRadius: rounding.xl,
        }}
      >
        <Typography weight="semibold" style={{ flexShrink: 1 }}>
          {localeStrings.formatString(localeStrings.ticket_number, id ?? '')}
        </Typography>
        <ChatButton conversation={id} />
      </AssistiveText>
      <VStack spacing={spacing.sm} style={{ padding: spacing.md }}>
        <crashReporting.Masked>
          <Typography {...plainText} variation="semibold.title.five">
            {[first_name, last_name].filter(Boolean).join(' ')}
          </Typography>
        </crashReporting.Masked>
        {ticket.email !== '' && (
          <View style={{ flexDirection: 'row', gap: spacing.xs }}>
            <Email size={20} color={colors.textTitle} />
            <View style={{ flex: 1 }}>
              <crashReporting.Masked>
                <Typography>
                  {ticket.email}{' '}
                  <Typography style={{ fontStyle: 'italic' }}>({localeStrings.preferred_contact})</Typography>
                </Typography>
              </crashReporting.Masked>
            </View>
          </View>
        )}
        <Typography>{localeStrings.request_troubleshooting}</Typography>
        <Typography variation="regular.caption.large" style={grey}>
          {localeStrings.formatString(localeStrings.submitted_at, format(submittedAt, 'PPP'))}
        </Typography>
      </VStack>
    </Box>
  )
}

/** Goes on with the ticket's conversation, where the unit has support chat. */
function ChatButton({ conversation }: { conversation: number | string | undefined }) {
  const hasSupportChat = useHasIntercomSupportChat()
  const openConversation = useOpenIntercomConversation()
  const openMessages = useStartIntercomChat()
  const open = () => (conversation === undefined ? openMessages() : openConversation(conversation))
  return (
    hasSupportChat && (
      <Button variation="outlined" size="small" onPress={open}>
        {localeStrings.open_chat}
      </Button>
    )
  )
}
