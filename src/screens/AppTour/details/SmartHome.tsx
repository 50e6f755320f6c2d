/*
 * Presents the smart home page of the tour as six illustrated features and two closing lines of
 * centred text. One feature depends on the resident: its paragraph follows useHasCommunityPresets,
 * while its title and content component stay the same. The numbers in the string keys are not the
 * display order, since feature 6 stands between 3 and 4. Feature 5 gets no paragraph of its own;
 * its text comes after the picture as the first centred line.
 */
import { useHasCommunityPresets } from '../../../hooks/persona'
import { AppTourDetail, AppTourFeature, CentredText } from './AppTourDetail'
import { CommunityPresets } from './CommunityPresets'
import {
  ActivityIllustration,
  AutomationsIllustration,
  DeviceControlIllustration,
  ScenesIllustration,
  VoiceControlIllustration,
} from './pictures'
import { localeStrings } from './strings'
import { useTourDetail } from './useTourDetail'

export function SmartHome() {
  useTourDetail('SmartHome')
  // A truthy value selects the text about opting out, for a thermostat already on the schedules.
  // Any falsy value, undefined included, selects the invitation to opt in.
  const hasPresets = useHasCommunityPresets()
  const texts = localeStrings
  return (
    <AppTourDetail introText={texts.app_tour_smarthome_intro}>
      <AppTourFeature title={texts.app_tour_smarthome_title_1} paragraphs={[texts.app_tour_smarthome_text_1]}>
        <DeviceControlIllustration />
      </AppTourFeature>
      <AppTourFeature title={texts.app_tour_smarthome_title_2} paragraphs={[texts.app_tour_smarthome_text_2]}>
        <ScenesIllustration />
      </AppTourFeature>
      <AppTourFeature title={texts.app_tour_smarthome_title_3} paragraphs={[texts.app_tour_smarthome_text_3]}>
        <AutomationsIllustration />
      </AppTourFeature>
      <AppTourFeature
        title={texts.app_tour_smarthome_title_6}
        paragraphs={[hasPresets ? texts.community_presets_opt_out : texts.community_presets_opt_in]}
      >
        <CommunityPresets />
      </AppTourFeature>
      <AppTourFeature title={texts.app_tour_smarthome_title_4} paragraphs={[texts.app_tour_smarthome_text_4]}>
        <ActivityIllustration />
      </AppTourFeature>
      <AppTourFeature title={texts.app_tour_smarthome_title_5}>
        <VoiceControlIllustration />
      </AppTourFeature>
      <CentredText>{texts.app_tour_smarthome_text_5}</CentredText>
      <CentredText>{texts.visit_marketplace_integrations}</CentredText>
    </AppTourDetail>
  )
}
