export { emitter } from './emitter'
export { onDestroy, socket, unitChannel } from './service'
export {
  getTfaEnabled,
  noticeLostRecoveryCodes,
  setHideTfaDialog,
  setRecoveryCodesDue,
  setTfaEnabled,
  showTfaDialog,
  useTfaEnabled,
} from './twoFactorFlags'
export { useSocketInit } from './useSocketInit'
