import { LiveChat, NewTask, type IconComponent } from '@habitra/icons'
import { Box, Button, plainText, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import type { StackNavigation, SupportRoutes } from '../../components/navigation'
import { SafeSpace } from '../../components/SafeSpace'
import { useStartIntercomChat } from '../../components/SupportChat'
import { useHasIntercomSupportChat } from '../../hooks/persona'
import { logEvent } from '../../utils/analytics'
import { common } from '../../utils/strings'
import { DiagnoseIcon } from './components/DiagnoseIcon'
import { SupportIcon } from './components/SupportIcon'
import { chatEvent, failedNudgeEvent, nudgedTroubleshootingEvent } from './events'
import { localeStrings } from './strings'
import { useCanTroubleshoot } from './useCanTroubleshoot'

/** Offers what may help sooner than the support team. */
export function SupportContactUsNudge() {
  const { colors, spacing } = useTheme()
  const { navigate } = useNavigation<StackNavigation<SupportRoutes>>()
  const canTroubleshoot = useCanTroubleshoot()
  const hasSupportChat = useHasIntercomSupportChat()
  const contact = () => {
    logEvent(failedNudgeEvent)
    navigate('ContactUs', { navFromTroubleshooting: false })
  }
  return (
    <ScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={{ flexGrow: 1, paddingHorizontal: 14, paddingVertical: 18 }}
    >
      <View style={{ gap: spacing.md }}>
        {canTroubleshoot && <TroubleshooterSection />}
        {hasSupportChat && <ChatSection />}
      </View>
      <Button
        variation="plain"
        role="link"
        onPress={contact}
        style={{ marginTop: 40 }}
        textStyle={{ textDecorationLine: 'underline', textTransform: 'none' }}
      >
        {common.localeStrings.contact_habitra_support}
      </Button>
      <SafeSpace.Bottom extraHeight={spacing.md} />
    </ScrollView>
  )
}

function TroubleshooterSection() {
  const { navigate } = useNavigation<StackNavigation<SupportRoutes>>()
  const start = () => {
    logEvent(nudgedTroubleshootingEvent)
    navigate('TroubleshootDeviceList')
  }
  return (
    <Section
      Icon={DiagnoseIcon}
      title={localeStrings.troubleshooting_section_title}
      description={localeStrings.troubleshooting_section_description}
    >
      <Button iconLeft={NewTask} onPress={start}>
        {common.localeStrings.start_troubleshooting}
      </Button>
    </Section>
  )
}

function ChatSection() {
  const startChat = useStartIntercomChat()
  const chat = () => {
    logEvent(chatEvent)
    startChat()
  }
  return (
    <Section
      Icon={LiveChat}
      title={localeStrings.chat_section_title}
      description={localeStrings.chat_section_description}
    >
      <Button iconLeft={LiveChat} onPress={chat} textStyle={{ textTransform: 'none' }}>
        {localeStrings.nudge_chat_support}
      </Button>
    </Section>
  )
}

interface SectionProps {
  Icon: IconComponent
  title: string
  description: string
  children: ReactNode
}

function Section({ Icon, title, description, children }: SectionProps) {
  const { rounding, spacing } = useTheme()
  return (
    <Box style={{ gap: spacing.xl, borderRadius: rounding.xxl }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.md }}>
        <SupportIcon
          Icon={Icon}
          color={{ light: 'turquoise700', dark: 'turquoise300' }}
          backgroundColor={{ light: 'turquoise100', dark: 'turquoise700' }}
          borderRadius={rounding.lg}
        />
        <Typography {...plainText} role="heading" aria-level={2} variation="semibold.title.four" style={{ flex: 1 }}>
          {title}
        </Typography>
      </View>
      <Typography>{description}</Typography>
      {children}
    </Box>
  )
}
