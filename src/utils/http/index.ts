export { getApiBaseUrl, getBaseHost, getBaseUrl, getStatusPageBaseURL, getWebsocketUrl } from './addresses'
export { apiPath } from './apiPath'
export { authenticated } from './authenticated'
export { getServerStatus, unauthenticated, unauthenticatedServerStatusRequest } from './clients'
