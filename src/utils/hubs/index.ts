export { hubApi, type Hub } from './api'
export { localeStrings as hubStrings } from './strings'
