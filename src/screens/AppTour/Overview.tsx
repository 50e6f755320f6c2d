/*
 * Shows a card for each section that the unit has, with the progress made so far, and lets the
 * resident end the tour. The cards come from the persona's rights and the marks from the stored
 * progress; the two are joined by the section's name. Once the visible sections have been seen the
 * button finishes straight away, and before that it asks in a dialog first. Opened from "about",
 * the screen has a back button instead and nothing to finish.
 */
import { useModalState } from '@habitra/hooks'
import { ChevronLeft } from '@habitra/icons'
import { Button, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useHeaderLeftButton } from '../../components/HeaderOptions'
import { Logo } from '../../components/Logo'
import type { TourDetailRoutes, TourRoutes } from '../../components/navigation'
import {
  useCanCreateGuestCode,
  useHasAnyAccess,
  useHasAnyDevice,
  useUnitHasCommunityBroadcast,
  useUnitHasHub,
  useUnitHasServiceRequests,
} from '../../hooks/persona'
import { a11y, common } from '../../utils/strings'
import { AppTourCard } from './components/AppTourCard'
import { SkipTourDialog } from './components/SkipTourDialog'
import {
  AccessThumbnailIllustration,
  CommunityThumbnailIllustration,
  DashboardThumbnailIllustration,
  HelpThumbnailIllustration,
  PrivacyThumbnailIllustration,
  SmartHomeThumbnailIllustration,
} from './components/thumbnails'
import { useTourItemsViewed, type TourSection } from './progress'
import { localeStrings } from './strings'
import { useFinishTour } from './useFinishTour'

/** What the app has to offer in this unit, a card for each section. */
export function Overview() {
  const { source } = useRoute<RouteProp<TourRoutes, 'OverviewTour'>>().params
  // Decides the layout below: inside "about" there is a header with a back button, so the logo,
  // the space above it and the button that ends the tour are left out.
  const isInsideAbout = source === 'about'
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const { goBack } = useNavigation()
  const { visible, onOpen, onClose } = useModalState()
  const { data: viewed } = useTourItemsViewed()
  const cards = useCards()
  const finish = useFinishTour(source)

  // Counts only the cards on show. With Dashboard, Privacy and Help seen, a unit that has just
  // these three is done, though SmartHome, Access and Community are still stored as false. While
  // the progress is unknown, `viewed` is undefined and the button offers to skip.
  const isAllViewed = cards.every(({ section }) => viewed?.[section])
  const { done, skip } = common.localeStrings
  // Called in both cases, as a hook may not depend on a condition; the argument makes the
  // difference.
  useHeaderLeftButton(
    isInsideAbout ? { icon: ChevronLeft, 'aria-label': a11y.localeStrings.back_a11y_label, onPress: goBack } : null,
  )

  return (
    <>
      <ScrollView style={{ backgroundColor: colors.pageBackground }} contentContainerStyle={{ paddingBottom: bottom }}>
        <View
          style={{ alignItems: 'center', paddingTop: isInsideAbout ? 0 : 72, paddingHorizontal: 32, paddingBottom: 12 }}
        >
          {!isInsideAbout && (
            // In place of a header's title.
            <View role="heading" aria-level={1}>
              <Logo />
            </View>
          )}
          <Typography style={{ paddingTop: 32, textAlign: 'center' }}>{localeStrings.overview_intro}</Typography>
        </View>
        <View style={{ paddingTop: 16, paddingBottom: 80 }}>
          {cards.map(({ section, Thumbnail, ...card }) => (
            <AppTourCard key={section} viewed={viewed?.[section]} {...card}>
              <Thumbnail />
            </AppTourCard>
          ))}
        </View>
        {!isInsideAbout && (
          <Button
            variation="plain"
            onPress={isAllViewed ? finish : onOpen}
            textStyle={{ color: colors.primary, textDecorationLine: 'underline' }}
          >
            {isAllViewed ? done : skip}
          </Button>
        )}
      </ScrollView>
      <SkipTourDialog
        visible={visible}
        onClose={onClose}
        onConfirm={() => {
          // Closed first, so that the dialog doesn't stay up while finishing is under way. Nothing
          // waits for the promise, which `void` makes plain.
          onClose()
          void finish()
        }}
      />
    </>
  )
}

interface Card {
  /**
   * Both the card's key in the list and the key under which its progress is looked up.
   */
  section: TourSection
  color: string
  title: string
  description: string
  destination: keyof TourDetailRoutes
  Thumbnail: ComponentType
}

/** One for each section that the unit has. */
function useCards(): Card[] {
  const { colorByMode, colors } = useTheme()
  // The pages for Access and Community ask the persona again for each of their features. Keep the
  // conditions in step with them: a card shown too freely would lead to a page with an
  // introduction and nothing below it.
  const hasDevices = useHasAnyDevice()
  const hasHub = useUnitHasHub()
  const hasAccess = useHasAnyAccess()
  const canInvite = useCanCreateGuestCode()
  const hasServiceRequests = useUnitHasServiceRequests()
  const hasBroadcasts = useUnitHasCommunityBroadcast()

  const texts = localeStrings
  // `isThere` is given only where a section depends on the unit; Dashboard, Privacy and Help go
  // without. SmartHome needs a hub as well as devices, whereas for Access and Community one of two
  // reasons is enough: a resident who can only invite guests still gets the Access card.
  const cards: (Card & { isThere?: boolean })[] = [
    {
      section: 'Dashboard',
      color: colorByMode('purple600', 'purple400'),
      title: common.localeStrings.dashboard,
      description: texts.dashboard_text,
      destination: 'DashboardTour',
      Thumbnail: DashboardThumbnailIllustration,
    },
    {
      section: 'SmartHome',
      isThere: hasDevices && hasHub,
      color: colorByMode('redSalmon600', 'redSalmon200'),
      title: common.localeStrings.smart_home,
      description: texts.smart_home_text,
      destination: 'SmartHomeTour',
      Thumbnail: SmartHomeThumbnailIllustration,
    },
    {
      section: 'Access',
      isThere: hasAccess || canInvite,
      color: colorByMode('info600', 'info300'),
      title: common.localeStrings.access,
      description: texts.access_text,
      destination: 'AccessTour',
      Thumbnail: AccessThumbnailIllustration,
    },
    {
      section: 'Community',
      isThere: hasServiceRequests || hasBroadcasts,
      color: colorByMode('indigo600', 'indigo400'),
      title: common.localeStrings.community,
      description: texts.community_text,
      destination: 'CommunityTour',
      Thumbnail: CommunityThumbnailIllustration,
    },
    {
      section: 'Privacy',
      color: colorByMode('turquoise600', 'turquoise500'),
      title: texts.privacy_title,
      description: texts.privacy_text,
      destination: 'PrivacyTour',
      Thumbnail: PrivacyThumbnailIllustration,
    },
    {
      section: 'Help',
      color: colors.turquoise700,
      title: texts.help_title,
      description: texts.help_text,
      destination: 'HelpTour',
      Thumbnail: HelpThumbnailIllustration,
    },
  ]
  // A missing `isThere` counts as true, so a section without a condition stays. The flag is then
  // taken off, because the overview spreads the rest of the card into the props of AppTourCard.
  return cards.filter(({ isThere = true }) => isThere).map(({ isThere, ...card }) => card)
}
