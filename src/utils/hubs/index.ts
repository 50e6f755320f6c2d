export { hubApi, type Hub } from './api'
export { hubQueryKey } from './queryKey'
export { localeStrings as hubStrings } from './strings'
