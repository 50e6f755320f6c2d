/*
 * Builds the help page of the tour from two headed pictures, each followed by a list of three
 * questions. The lists are siblings of the AppTourFeature elements, not children, so only their
 * order ties a list to the heading above it. Opening the page also marks 'Help' as viewed.
 */
import { Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { AppTourDetail, AppTourFeature } from './AppTourDetail'
import { ContactCommunityIllustration, ContactHabitraIllustration } from './pictures'
import { localeStrings } from './strings'
import { useTourDetail } from './useTourDetail'

export function Help() {
  useTourDetail('Help')
  const texts = localeStrings
  return (
    <AppTourDetail introText={texts.app_tour_help_intro}>
      <AppTourFeature title={texts.contact_habitra_for}>
        <ContactHabitraIllustration />
      </AppTourFeature>
      <Bullets messages={[texts.help_question_1, texts.help_question_2, texts.help_question_3]} />
      <AppTourFeature title={texts.contact_community_for}>
        <ContactCommunityIllustration />
      </AppTourFeature>
      <Bullets messages={[texts.help_question_4, texts.help_question_5, texts.help_question_6]} />
    </AppTourDetail>
  )
}

/**
 * The text itself is the React key, so the messages of one list must differ from each other in
 * every language.
 */
function Bullets({ messages }: { messages: readonly string[] }) {
  const { spacing } = useTheme()
  return (
    <View role="list" style={{ gap: spacing.sm, paddingBottom: spacing.md }}>
      {messages.map((message) => (
        <ContactBullet key={message} message={message} />
      ))}
    </View>
  )
}

/**
 * The dot is a 6 by 6 View with radius 3, and its top margin of 8 lowers it towards the first line
 * of text. With flex: 1 the text takes the rest of the row, so a long message wraps beside the dot
 * and not under it.
 */
function ContactBullet({ message }: { message: string }) {
  const { colors, spacing } = useTheme()
  return (
    <View role="listitem" style={{ flexDirection: 'row', gap: spacing.sm, paddingLeft: spacing.sm, paddingBottom: 8 }}>
      <View style={{ width: 6, height: 6, marginTop: 8, borderRadius: 3, backgroundColor: colors.primary }} />
      <Typography variation="regular.body.medium" style={{ flex: 1 }}>
        {message}
      </Typography>
    </View>
  )
}
