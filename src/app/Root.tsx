/*
 * Shows the tour behind a cover until the first page's picture has loaded and the sign-in state is
 * final. Lifting the cover sets off the rest: the footer appears, the other pages are drawn at a
 * lower priority, and the code of the next screens is fetched a little later. The carousel reports
 * the page in view, which the footer then follows.
 */
import { useTheme } from '@habitra/native-ui'
import { useDeferredValue, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AccountComingSoon } from '../components/AccountComingSoon'
import { Carousel } from '../components/Carousel'
import { LogoPageCenter } from '../components/Logo'
import {
  BroadcastIllustration,
  DeviceControlIllustration,
  GuestAccessIllustration,
  localeStrings,
  NUM_PUBLIC_TOUR_SCREENS,
  TourFeature,
  TourFooter,
  TourScreen,
} from '../components/PublicTour'
import { SessionTimeoutDialog } from '../components/SessionTimeoutDialog'
import { isPictureLoaded, SplashBackground } from '../components/SplashBackground'
import { useAuthState, isFinalizedAuthState } from '../utils/authentication'

/** What a signed-out resident sees first: a tour to swipe through, and the way to sign in. */
export function Root() {
  const { colors, mode } = useTheme()
  const authState = useAuthState()
  const [index, setIndex] = useState(0)
  // Asked once, on mounting. If the picture is there already, the tour needn't be covered for its
  // sake.
  const [hasPicture, setHasPicture] = useState(() => isPictureLoaded(mode))
  const isCovered = !hasPicture || !isFinalizedAuthState(authState)
  // The first page can be used before the others are drawn.
  const hasAllPages = useDeferredValue(!isCovered, false)

  // Waits 300 ms after the cover is lifted, so that loading doesn't compete with the first page.
  // Leaving sooner cancels it.
  useEffect(() => {
    if (isCovered) return
    const timer = setTimeout(loadLogin, 300)
    return () => clearTimeout(timer)
  }, [isCovered])

  // Until the others may be drawn, their places hold `null`, so the array keeps its full length
  // from the start.
  const pages = Array.from({ length: NUM_PUBLIC_TOUR_SCREENS }, (_, page) =>
    page === 0 || hasAllPages ? <CarouselScreen key={page} index={page} onLoaded={() => setHasPicture(true)} /> : null,
  )
  // The carousel is mounted even while covered, only with no opacity. Its first page is what
  // reports the picture, so leaving it out until then would keep the cover up for good.
  return (
    <View style={{ flex: 1 }}>
      {isCovered && (
        <View style={[StyleSheet.absoluteFill, styles.cover, { backgroundColor: colors.pageBackground }]}>
          <LogoPageCenter />
        </View>
      )}
      <Carousel
        pages={pages}
        onPageChange={setIndex}
        aria-label={localeStrings.tour}
        style={{ opacity: isCovered ? 0 : 1 }}
      />
      <SessionTimeoutDialog />
      {!isCovered && <TourFooter index={index} />}
    </View>
  )
}

/** Loads the next screens ahead. If that fails, each loads when it is opened. */
const loadLogin = () => import('./LoginWithPersona').then(() => import('./SignedInStack')).catch(() => undefined)

interface CarouselScreenProps {
  index: number
  /** Called by the first page once its picture is there. */
  onLoaded: () => void
}

/**
 * The other pages get no callback, so their pictures have no say in when the cover goes.
 */
export const CarouselScreen = ({ index, onLoaded }: CarouselScreenProps) => (
  <SplashBackground onImageLoaded={index === 0 ? onLoaded : undefined}>
    <TourScreen>{getContent(index)}</TourScreen>
  </SplashBackground>
)

/**
 * Page 0 has no feature and shows the bare tour screen. Pages 1 to 3 each show one, and any later
 * index falls through to `AccountComingSoon`.
 */
function getContent(index: number) {
  const { tour_feature_control, tour_feature_access, tour_feature_community } = localeStrings
  switch (index) {
    case 0:
      return undefined
    case 1:
      return (
        <TourFeature text={tour_feature_control}>
          <DeviceControlIllustration />
        </TourFeature>
      )
    case 2:
      return (
        <TourFeature text={tour_feature_access}>
          <GuestAccessIllustration />
        </TourFeature>
      )
    case 3:
      return (
        <TourFeature text={tour_feature_community}>
          <BroadcastIllustration />
        </TourFeature>
      )
    default:
      return <AccountComingSoon />
  }
}

const styles = StyleSheet.create({ cover: { alignItems: 'center', justifyContent: 'center' } })
