/*
 * Builds the list of services that a resident can use together with their unit, and leaves out
 * those without an address. The unit's group_id is the argument of the property query, whose
 * store_url becomes the address of the device store, while two persona hooks decide whether Livly
 * and Greystar get theirs. An empty href is thus the one sign that an entry doesn't apply, and the
 * filter at the end acts on it.
 */
import { useHasEntrataEnabled, useHasLivlyIntegration } from '../../hooks/persona'
import { usePropertyQuery } from '../../hooks/property'
import { useUnitQuery } from '../../hooks/units'
import { getBaseUrl } from '../../utils/http'
import type { MarketplaceIntegration } from '../../utils/marketplace'
import { settings } from '../../utils/settings'
import { a11y, common } from '../../utils/strings'
import { localeStrings } from './strings'

/** What can be used together with the current unit. */
export function useIntegrations(): MarketplaceIntegration[] {
  const { data: unit } = useUnitQuery()
  // Hangs on the query before it: group_id is undefined until the unit is there.
  const { data: property } = usePropertyQuery(unit?.data.group_id)
  const hasLivly = useHasLivlyIntegration()
  const hasGreystar = useHasEntrataEnabled()
  const { alexa, googleHome, greystar, livly } = settings.partnerUrls
  const labels = a11y.localeStrings
  const texts = localeStrings

  // The ids are fixed, not counted, so an entry keeps its id when others are left out: without
  // Livly the list runs 1, 2, 3, 4, 6.
  const integrations: MarketplaceIntegration[] = [
    {
      id: 1,
      name: texts.alexa_name,
      accessibilityLabel: labels.alexa_a11y_label,
      icon: { type: 'Amazon Alexa' },
      href: alexa,
      benefitsIntro: texts.alexa_benefits_intro,
      benefitsListTitle: texts.examples_benefits_list_title,
      benefits: numbered(texts.alexa_benefit_1, texts.alexa_benefit_2, texts.alexa_benefit_3),
    },
    {
      id: 2,
      name: common.localeStrings.device_store,
      accessibilityLabel: labels.device_store_a11y_label,
      icon: { type: 'Device Store' },
      href: property?.store_url ?? '',
    },
    {
      id: 3,
      name: texts.google_assistant_name,
      accessibilityLabel: labels.google_a11y_label,
      icon: { type: 'Google Assistant' },
      href: googleHome,
      benefitsIntro: texts.google_benefits_intro,
      benefitsListTitle: texts.examples_benefits_list_title,
      benefits: numbered(texts.google_benefit_1, texts.google_benefit_2, texts.google_benefit_3),
    },
    {
      id: 4,
      name: texts.ring_name,
      accessibilityLabel: labels.ring_a11y_label,
      icon: { type: 'Ring' },
      href: `${getBaseUrl()}/resident/ring`,
      benefitsIntro: texts.ring_benefits_intro,
      benefitsListTitle: texts.ring_benefits_list_title,
      benefits: numbered(texts.ring_benefit_1, texts.ring_benefit_2, texts.ring_benefit_3),
    },
    {
      id: 5,
      name: texts.livly_name,
      accessibilityLabel: labels.livly_a11y_label,
      icon: { type: 'Livly' },
      href: hasLivly ? livly : '',
      benefitsIntro: texts.livly_benefits_intro,
      benefitsContinued: texts.livly_benefits_continued,
    },
    {
      id: 6,
      name: texts.greystar_name,
      accessibilityLabel: labels.graystar_a11y_label,
      icon: { type: 'Greystar' },
      href: hasGreystar ? greystar : '',
      benefitsIntro: texts.greystar_benefits_intro,
      benefitsContinued: texts.greystar_benefits_continued,
    },
  ]
  // An empty string is falsy. The device store is therefore missing while the property loads and
  // comes with the render that has its store_url.
  return integrations.filter(({ href }) => href)
}

/**
 * Numbers texts by position, from 1: numbered('a', 'b') gives ids 1 and 2. They are unique within
 * one list only.
 */
const numbered = (...texts: string[]) => texts.map((text, index) => ({ id: index + 1, text }))
