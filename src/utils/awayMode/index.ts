export { mutationKey } from './mutationKey'
export {
  getPatchesTodo,
  onAttributeChange,
  patchesAreEqual,
  sortDeviceAttributeUpdates,
  type AwayUpdates,
  type Patches,
} from './patches'
export { usePatchAndPause } from './usePatchAndPause'
export {
  convertUpdateToList,
  defaultAwayMode,
  defaultAwayModeWithoutSettings,
  getAwayModeValuesUpdate,
  getInitialValues,
  type AwayModeMap,
  type AwayModeRecord,
  type AwayModeValues,
} from './record'
export { awayModeAsyncStorageKey, awayModeQueryKey, storedAwayMode } from './store'
