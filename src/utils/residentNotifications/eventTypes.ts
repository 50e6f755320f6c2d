export const SERVICE_REQUEST_EVENT_TYPES = [
  'service-request-complete',
  'service-request-create',
  'service-request-note-create',
  'service-request-reopen',
]

export const BROADCAST_EVENT_TYPES = ['broadcast-message-create']
