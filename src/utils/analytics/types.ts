/** One thing that a resident did. Names, addresses, codes and messages stay out of it. */
export interface AnalyticsEvent {
  name: string
  /** What the resident did, as a sentence. */
  description: string
  /** Which control on which surface was used. */
  uiElement: string
}

export interface AnalyticsFailureEvent extends AnalyticsEvent {
  errorMessage: string
  /** Id of the signed-in resident, empty without a profile. */
  userId?: string
  /** Id of the unit's group, empty without a unit. */
  propertyId?: string
}
