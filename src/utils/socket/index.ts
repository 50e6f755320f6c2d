export { emitter } from './emitter'
export { onDestroy, socket, unitChannel } from './service'
export {
  activateTFA,
  deactivateTFA,
  getIsTfaEnabled,
  getTfaRecoveryCodes,
  getTfaSecret,
  noticeLostRecoveryCodes,
  joinTfaChannel,
} from './twoFactor'
export { getTfaEnabled, setHideTfaDialog, setTfaEnabled, showTfaDialog, useTfaEnabled } from './twoFactorFlags'
export { useSocketInit } from './useSocketInit'
