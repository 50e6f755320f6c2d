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
