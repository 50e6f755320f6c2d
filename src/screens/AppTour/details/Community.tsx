/*
 * Presents service requests and broadcasts, each only where the unit has it. The same two hooks
 * decide in the overview whether the card for this section appears, so a resident who comes from
 * there finds at least one feature.
 */
import { useUnitHasCommunityBroadcast, useUnitHasServiceRequests } from '../../../hooks/persona'
import { AppTourDetail, AppTourFeature } from './AppTourDetail'
import { BroadcastIllustration, ServiceRequestIllustration } from './pictures'
import { localeStrings } from './strings'
import { useTourDetail } from './useTourDetail'

export function Community() {
  // Called for its effect alone, under the name by which the overview looks up the progress.
  useTourDetail('Community')
  const hasServiceRequests = useUnitHasServiceRequests()
  const hasBroadcasts = useUnitHasCommunityBroadcast()
  const texts = localeStrings
  return (
    <AppTourDetail introText={texts.app_tour_community_intro}>
      {hasServiceRequests && (
        <AppTourFeature title={texts.app_tour_community_title_1} paragraphs={[texts.app_tour_community_text_1]}>
          <ServiceRequestIllustration />
        </AppTourFeature>
      )}
      {hasBroadcasts && (
        <AppTourFeature title={texts.app_tour_community_title_2} paragraphs={[texts.app_tour_community_text_2]}>
          <BroadcastIllustration />
        </AppTourFeature>
      )}
    </AppTourDetail>
  )
}
