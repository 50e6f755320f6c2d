/** A service outside the app whose logo the app can draw. */
export type MarketplaceLogoType = 'Amazon Alexa' | 'Device Store' | 'Google Assistant' | 'Ring' | 'Livly' | 'Greystar'

/** A service that can be used together with the home. */
export interface MarketplaceIntegration {
  id: number
  name: string
  accessibilityLabel: string
  icon: { type: MarketplaceLogoType }
  /** Leads out of the app. */
  href: string
  /** Without benefits to tell of, the service opens at once. */
  benefitsIntro?: string
  benefitsListTitle?: string
  benefits?: { id: number; text: string }[]
  benefitsContinued?: string
}
