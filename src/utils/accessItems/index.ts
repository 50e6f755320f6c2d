export { accessItemToAccessFormValues, extractStartEndForTemporary } from './formValues'
export {
  getAccessGroups,
  getGuestPinCodeTiming,
  getPrimaryLock,
  getResidentPassAccessItem,
  getResidentPinCodeAccessItem,
} from './getAccessGroups'
export {
  computeRemainingCodes,
  filterOnlyCodes,
  formatAccessCardTime,
  getMobileCodes,
  getPinCodes,
  getRequiredCodeLength,
  isReadOnly,
  type FormatDate,
} from './rules'
export { spellOut } from './spellOut'
export { getTiming, inFuture, inPast, isInsideRecurringTime } from './timing'
export type {
  AccessFormValues,
  AccessGroup,
  AccessItem,
  AccessItemType,
  AccessTiming,
  ReservationWithAccess,
} from './types'
