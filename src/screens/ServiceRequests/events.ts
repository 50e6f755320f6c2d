import { analyticsEvent } from '../../utils/analytics'

export const commentedEvent = analyticsEvent(
  'service_request_comment',
  'A user adds a new comment',
  'service_request_comment_created',
)
