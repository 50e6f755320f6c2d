/*
 * Draws one card of the overview as a single button: picture, title, description and a mark for
 * the progress. A press reports an event and then opens the section's page, both chosen by
 * `destination`. The card keeps no state; whether the section has been seen is told by the parent.
 */
import { CheckSolid, ChevronRight } from '@habitra/icons'
import { Box, NamedPicture, plainText, PressableOpacity, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StackNavigation, TourDetailRoutes } from '../../../components/navigation'
import { logEvent, type AnalyticsEvent } from '../../../utils/analytics'
import {
  onboardingAccessTourEventData,
  onboardingCommunityTourEventData,
  onboardingDashboardTourEventData,
  onboardingSecurityTourEventData,
  onboardingSmarthomeTourEventData,
  onboardingSupportTourEventData,
} from '../events'
import { localeStrings } from '../strings'

/**
 * Typed as a Record over the detail routes, so that a new route without an event doesn't compile.
 * The events' names don't follow the routes throughout: PrivacyTour reports the security event and
 * HelpTour the support event.
 */
const events: Record<keyof TourDetailRoutes, AnalyticsEvent> = {
  DashboardTour: onboardingDashboardTourEventData,
  SmartHomeTour: onboardingSmarthomeTourEventData,
  AccessTour: onboardingAccessTourEventData,
  CommunityTour: onboardingCommunityTourEventData,
  PrivacyTour: onboardingSecurityTourEventData,
  HelpTour: onboardingSupportTourEventData,
}

interface AppTourCardProps extends PropsWithChildren {
  /** Of the tick on a section that has been seen. */
  color: string
  title: string
  description: string
  /**
   * Names the route to open and, through `events`, what is reported.
   */
  destination: keyof TourDetailRoutes
  /** Absent until it is known. */
  viewed?: boolean
}

/** Leads to one section of the tour; its children are the picture. */
export function AppTourCard({ color, title, description, destination, viewed, children }: AppTourCardProps) {
  const { colors, colorByMode } = useTheme()
  const { navigate } = useNavigation<StackNavigation<TourDetailRoutes>>()
  const open = () => {
    logEvent(events[destination])
    navigate(destination)
  }
  // The mark has three states, hence the comparisons with true and false: a tick once seen, an
  // arrow while unseen, and nothing as long as `viewed` is undefined. A plain truth test would
  // show the arrow too early and then swap it for the tick.
  return (
    <Box style={[styles.card, { backgroundColor: colorByMode('gray100', 'gray800') }]}>
      <PressableOpacity role="button" onPress={open} style={styles.row}>
        {children}
        <View style={styles.texts}>
          <Typography {...plainText} variation="semibold.title.five">
            {title}
          </Typography>
          <Typography variation="regular.caption.large">{description}</Typography>
        </View>
        <View style={styles.mark}>
          {viewed === true && (
            <NamedPicture aria-label={localeStrings.viewed}>
              <CheckSolid color={color} />
            </NamedPicture>
          )}
          {viewed === false && <ChevronRight color={colors.textPrimary} />}
        </View>
      </PressableOpacity>
    </Box>
  )
}

/**
 * `mark` has a fixed width, so the texts don't reflow when the tick or the arrow appears. `texts`
 * takes the room that is left between picture and mark.
 */
const styles = StyleSheet.create({
  card: { minHeight: 112, marginVertical: 4, marginHorizontal: 16, borderRadius: 12, boxShadow: 'none', elevation: 0 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  mark: { width: 24 },
})
