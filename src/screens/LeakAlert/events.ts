import { analyticsEvent } from '../../utils/analytics'

export const leakConfirmedEvent = analyticsEvent(
  'leak_confirmed',
  'Resident tapped the confirm leak button',
  'Leak Alert confirmation',
)

const markedAsFalse = (description: string) =>
  analyticsEvent('leak_marked_as_false', description, 'Leak Alert Marked as False')

export const leakMarkedAsFalseEvent = markedAsFalse('Resident tapped the Mark as False button')

export const getLeakReasonEvent = (reason: string) => markedAsFalse(`Resident tapped an option: ${reason}`)
