export * as a11y from './a11y'
export * as auth from './auth'
export * as common from './common'
export * as device from './device'
