/*
 * Describes the analytics events for service requests. Three are built once on import and shared,
 * while the rating event depends on the user's choice and is built on each call.
 */
import { analyticsEvent } from '../../../utils/analytics'

export const commentedEvent = analyticsEvent(
  'service_request_comment',
  'A user adds a new comment',
  'service_request_comment_created',
)

export const newRequestPressedEvent = analyticsEvent(
  'service_request_created',
  'A user clicks on the (+) from the Service request page in the community tab. ',
  'service_request_created',
)

export const reopenedEvent = analyticsEvent(
  'service_request_reopened',
  'A user reopens a closed service request.',
  'service_request_reopened',
)

/**
 * Both ratings share the first argument and differ in the description and the last name, thumbsup
 * or thumbsdown.
 */
export const ratedEvent = (isGood: boolean) =>
  isGood
    ? analyticsEvent(
        'service_request_rate',
        'A user rates their closed service request good (thumbs up)',
        'service_request_rate_thumbsup',
      )
    : analyticsEvent(
        'service_request_rate',
        'A user rates their closed service request bad (thumbs down) ',
        'service_request_rate_thumbsdown',
      )
