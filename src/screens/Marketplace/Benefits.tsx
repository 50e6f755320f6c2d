/*
 * Draws the page of one marketplace service from its route parameters alone, without loading
 * anything: logo, heading, texts and, where given, a list of benefits. The button at the end
 * doesn't open the service's link at once but shows `LeavingAppDialog`, which gets the link. The
 * modal state ties the two together.
 */
import { useModalState } from '@habitra/hooks'
import { Button, Typography, UnorderedList, UnorderedListItem, useTheme, VStack } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { LeavingAppDialog } from '../../components/Dialogs'
import type { MoreRoutes } from '../../components/navigation'
import { common } from '../../utils/strings'
import { MarketplaceLogo } from './MarketplaceLogo'
import { localeStrings } from './strings'

/** What a service is good for, and the way to it. */
export function Benefits() {
  const { colors, fonts, spacing } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const { visible, onOpen, onClose } = useModalState()
  // `MarketplaceItem` passes the whole integration as the parameters. The next line takes them
  // apart at once, so opening this route without parameters would throw.
  const { params } = useRoute<RouteProp<MoreRoutes, 'Benefits'>>()
  const { name, icon, href, benefitsIntro, benefitsContinued, benefitsListTitle, benefits } = params
  // `formatString` puts the name in place of `{0}`: "Benefits of {0}" with the name Ring becomes
  // "Benefits of Ring".
  const { benefits_of, formatString } = localeStrings
  // With `flexGrow` and `space-between` the button sits at the bottom when the text is short, and
  // scrolls along when it is long. Ring's logo gets 100 points of padding on either side: in a
  // column of 340 points 140 remain, its ratio of 1.6 makes the place 87.5 high, and 80% of that
  // gives 112 by 70.
  return (
    <View style={{ flex: 1, paddingBottom: bottom, backgroundColor: colors.pageBackground }}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-between', padding: spacing.xl }}
      >
        <VStack spacing={spacing.md}>
          <View style={icon.type === 'Ring' && { paddingHorizontal: 100 }}>
            <MarketplaceLogo type={icon.type} width="80%" height="80%" />
          </View>
          <Typography variation="semibold.title.three" aria-level={1}>
            {formatString(benefits_of, name)}
          </Typography>
          <Typography variation="regular.body.medium">{benefitsIntro}</Typography>
          {benefitsContinued && <Typography variation="regular.body.medium">{benefitsContinued}</Typography>}
          {benefitsListTitle && (
            <Typography variation="semibold.title.four" aria-level={2}>
              {benefitsListTitle}
            </Typography>
          )}
          {benefits && (
            <UnorderedList>
              {benefits.map(({ id, text }) => (
                <UnorderedListItem key={id} bulletStyle={{ ...fonts.bold, color: colors.primary }}>
                  <Typography>{text}</Typography>
                </UnorderedListItem>
              ))}
            </UnorderedList>
          )}
        </VStack>
        <Button onPress={onOpen} style={{ marginTop: spacing.xl }}>
          {common.localeStrings.get_started}
        </Button>
      </ScrollView>
      <LeavingAppDialog linkTo={href} shouldShow={visible} setShouldShow={onClose} />
    </View>
  )
}
