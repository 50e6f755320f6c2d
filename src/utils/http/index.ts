export { getApiBaseUrl, getBaseHost, getBaseUrl, getStatusPageBaseURL, getWebsocketUrl } from './addresses'
export { anyAnswer, answerWith } from './answers'
export { api, outlastingThePage, whileAtTheDoor, type ReadOptions } from './api'
export { apiPath } from './apiPath'
export { authenticated } from './authenticated'
export { getServerStatus, unauthenticated, unauthenticatedServerStatusRequest } from './clients'
export {
  getRetryAfter,
  isKeptBack,
  isNetworkError,
  isOverdue,
  isRefused,
  isUnanswered,
  reasonsOf,
  statusOf,
} from './failures'
export { countFailures, noteSignOfLife } from './patience'
