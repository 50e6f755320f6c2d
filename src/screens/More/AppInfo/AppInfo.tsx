/*
 * Shows the app version and a privacy link in a fixed row, with a scrolling description of the app
 * below. The version text doubles as the way into the debug menu: its presses go to the debug
 * context, whose state in turn changes the text. All the wording comes from the locale strings.
 */
import {
  HStack,
  plainText,
  touchReach,
  Typography,
  UnorderedList,
  UnorderedListItem,
  useTheme,
} from '@habitra/native-ui'
import { ScrollView, View } from 'react-native'
import { useDebugMenuContext } from '../../../components/DebugMenuContext'
import { useSafeContent } from '../../../components/SafeSpace'
import { settings } from '../../../utils/settings'
import { common } from '../../../utils/strings'
import { useOpenPrivacyPolicyUrl } from '../../../utils/support'
import { localeStrings } from './strings'

/** The app's version, and what the app is for. */
export function AppInfo() {
  const { colors, spacing } = useTheme()
  const texts = localeStrings
  // The bullets in their order on screen. features_ten isn't among them, as it is the closing line
  // below the list. Each text also serves as its React key, so no two may be equal in one
  // language.
  const features = [
    texts.features_one,
    texts.features_two,
    texts.features_three,
    texts.features_four,
    texts.features_five,
    texts.features_six,
    texts.features_seven,
    texts.features_eight,
    texts.features_nine,
  ]
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <HStack align="center" justify="space-between" spacing={spacing.md} style={{ padding: spacing.md }}>
        <Version />
        <PrivacyLink />
      </HStack>
      <ScrollView contentContainerStyle={useSafeContent({ gap: spacing.md, padding: spacing.md, paddingTop: 0 })}>
        <Typography>{texts.habitra_overview_description}</Typography>
        <Typography>{texts.app_features_header}</Typography>
        <UnorderedList>
          {features.map((feature) => (
            <UnorderedListItem key={feature}>
              <Typography>{feature}</Typography>
            </UnorderedListItem>
          ))}
        </UnorderedList>
        <Typography>{texts.features_ten}</Typography>
      </ScrollView>
    </View>
  )
}

/** No button to be found: only who knows of the developers' menu taps here. */
function Version() {
  const [isDebugging, onTap] = useDebugMenuContext()
  // Version 1.2.3 reads "v1.2.3", and "v1.2.3 - DEBUG MODE" while debugging. flexShrink lets the
  // longer text wrap instead of pushing the privacy link out of the row.
  return (
    <Typography {...plainText} variation="semibold.title.three" onPress={onTap} style={{ flexShrink: 1 }}>
      {`v${settings.appVersion}${isDebugging ? ' - DEBUG MODE' : ''}`}
    </Typography>
  )
}

/**
 * Opens the privacy policy itself, unlike the row of the same title in the About menu, which leads
 * to the privacy tour.
 */
function PrivacyLink() {
  const openPrivacyPolicy = useOpenPrivacyPolicyUrl()
  return (
    <Typography
      role="link"
      weight="semibold"
      color="primary"
      onPress={() => openPrivacyPolicy()}
      style={[touchReach(12), { textDecorationLine: 'underline' }]}
    >
      {common.localeStrings.privacy_policy}
    </Typography>
  )
}
