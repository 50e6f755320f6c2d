export {
  getAccessGroups,
  getGuestPinCodeAccessItem,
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
export type {
  AccessFormValues,
  AccessGroup,
  AccessItem,
  AccessItemType,
  AccessTiming,
  ReservationWithAccess,
} from './types'
