/*
 * Presents what the section on access offers in this unit, one feature for each right that the
 * persona has. The four conditions are independent, so any combination can appear, always in the
 * same order. With none of them, only the introduction is left.
 */
import {
  useCanCreateGuestCode,
  useHasAnyCommunityAccess,
  useHasAnyUnitAccess,
  useHasIntercom,
} from '../../../hooks/persona'
import { AppTourDetail, AppTourFeature } from './AppTourDetail'
import {
  CommunityAccessIllustration,
  GuestAccessIllustration,
  HomeAccessIllustration,
  IntercomIllustration,
} from './pictures'
import { localeStrings } from './strings'
import { useTourDetail } from './useTourDetail'

export function Access() {
  // Called for its effect alone, with the name of the section this page stands for; the hook
  // returns nothing that is used here.
  useTourDetail('Access')
  const hasCommunityAccess = useHasAnyCommunityAccess()
  const hasUnitAccess = useHasAnyUnitAccess()
  // The overview shows the Access card for this right alone, so the page may consist of the guest
  // feature and no other.
  const canInvite = useCanCreateGuestCode()
  const hasIntercom = useHasIntercom()
  const texts = localeStrings
  return (
    <AppTourDetail introText={texts.app_tour_access_intro}>
      {hasCommunityAccess && (
        <AppTourFeature title={texts.app_tour_access_title_1} paragraphs={[texts.app_tour_access_text_1]}>
          <CommunityAccessIllustration />
        </AppTourFeature>
      )}
      {hasUnitAccess && (
        <AppTourFeature title={texts.app_tour_access_title_2} paragraphs={[texts.app_tour_access_text_2]}>
          <HomeAccessIllustration />
        </AppTourFeature>
      )}
      {canInvite && (
        <AppTourFeature title={texts.app_tour_access_title_3} paragraphs={[texts.app_tour_access_text_3]}>
          <GuestAccessIllustration />
        </AppTourFeature>
      )}
      {hasIntercom && (
        <AppTourFeature title={texts.app_tour_access_title_4} paragraphs={[texts.app_tour_access_text_4]}>
          <IntercomIllustration />
        </AppTourFeature>
      )}
    </AppTourDetail>
  )
}
