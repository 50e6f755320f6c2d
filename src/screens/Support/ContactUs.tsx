import { CreditCard, Email, LiveChat, Pencil, Phone, Stopwatch, type IconComponent } from '@habitra/icons'
import { Box, Button, plainText, Typography, useTheme, VStack } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import type { SupportRoutes } from '../../components/navigation'
import { SafeSpace } from '../../components/SafeSpace'
import { useStartIntercomChat } from '../../components/SupportChat'
import { customFont } from '../../hooks/branding'
import { useHasIntercomSupportChat } from '../../hooks/persona'
import { logEvent, type AnalyticsEvent } from '../../utils/analytics'
import { common } from '../../utils/strings'
import { useOpenSupportEmail, useOpenSupportNumber } from '../../utils/support'
import { useEarlierFailure } from '../DeviceTroubleshoot'
import { SupportIcon } from './components/SupportIcon'
import { callEvent, chatEvent, emailEvent } from './events'
import { localeStrings } from './strings'
import type { ColorValue } from './useColorValues'

/** Prepares the resident for talking to support, and offers the ways to do it. */
export function ContactUs() {
  const { colors, spacing } = useTheme()
  const { params } = useRoute<RouteProp<SupportRoutes, 'ContactUs'>>()
  const texts = localeStrings
  useEarlierFailure()
  return (
    <ScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={{ flexGrow: 1, padding: spacing.md, paddingBottom: 0 }}
    >
      <Typography
        role="heading"
        aria-level={2}
        variation="semibold.body.large"
        style={{ fontFamily: customFont('Rubik', '600') }}
      >
        {params?.navFromTroubleshooting ? texts.didnt_work : common.localeStrings.contact_habitra_support}
      </Typography>
      <Typography style={{ marginTop: spacing.xs }}>{texts.tips_for_contact_support}</Typography>
      <VStack spacing={spacing.md} style={{ marginTop: spacing.xl }}>
        <ContactUsTip tipIcon={<TipIcon Icon={CreditCard} {...looks.identity} />} title={texts.tip_identity_title}>
          {texts.tip_identity_text}
        </ContactUsTip>
        <ContactUsTip tipIcon={<TipIcon Icon={Stopwatch} {...looks.time} />} title={texts.tip_time_title}>
          {texts.tip_time_text}
        </ContactUsTip>
        <ContactUsTip tipIcon={<TipIcon Icon={Pencil} {...looks.document} />} title={texts.tip_document_title}>
          {texts.tip_document_text}
        </ContactUsTip>
      </VStack>
      <ContactButtons />
      <SafeSpace.Bottom extraHeight={spacing.md} />
    </ScrollView>
  )
}

const looks = {
  identity: {
    color: { light: 'lightGreen900', dark: 'lightGreen100' },
    backgroundColor: { light: 'lightGreen200', dark: 'lightGreen900' },
  },
  time: {
    color: { light: 'lightPurple900', dark: 'lightPurple300' },
    backgroundColor: { light: 'lightPurple100', dark: 'lightPurple900' },
  },
  document: {
    color: { light: 'blue900', dark: 'blue300' },
    backgroundColor: { light: 'blue100', dark: 'blue900' },
  },
}

interface TipIconProps {
  Icon: IconComponent
  color: ColorValue
  backgroundColor: ColorValue
}

const TipIcon = (props: TipIconProps) => <SupportIcon {...props} borderRadius={useTheme().rounding.md} />

interface ContactUsTipProps {
  tipIcon: ReactNode
  title: string
  children: string
}

function ContactUsTip({ tipIcon, title, children }: ContactUsTipProps) {
  return (
    <Box style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
      {tipIcon}
      <View style={{ flex: 1, gap: 4 }}>
        <Typography {...plainText} variation="semibold.title.five" style={{ fontSize: 16 }}>
          {title}
        </Typography>
        <Typography style={{ fontSize: 14, lineHeight: 20 }}>{children}</Typography>
      </View>
    </Box>
  )
}

function ContactButtons() {
  const { spacing } = useTheme()
  const hasSupportChat = useHasIntercomSupportChat()
  const startChat = useStartIntercomChat()
  const openSupportEmail = useOpenSupportEmail()
  const openSupportNumber = useOpenSupportNumber()
  const counting = (event: AnalyticsEvent, open: () => unknown) => () => {
    logEvent(event)
    open()
  }
  return (
    <VStack spacing={spacing.md} style={{ marginTop: 40 }}>
      {hasSupportChat && (
        <ContactButton Icon={LiveChat} onPress={counting(chatEvent, startChat)}>
          {localeStrings.chat_support}
        </ContactButton>
      )}
      <ContactButton Icon={Email} onPress={counting(emailEvent, openSupportEmail)}>
        {localeStrings.email_support}
      </ContactButton>
      <ContactButton Icon={Phone} onPress={counting(callEvent, openSupportNumber)}>
        {localeStrings.call_support}
      </ContactButton>
    </VStack>
  )
}

interface ContactButtonProps {
  Icon: IconComponent
  onPress: () => void
  children: string
}

const ContactButton = ({ Icon, onPress, children }: ContactButtonProps) => (
  <Button variation="outlined" iconLeft={Icon} textStyle={{ textTransform: 'none' }} onPress={onPress}>
    {children}
  </Button>
)
