export { formatAsTyped } from './formatAsTyped'
export {
  getCountryEntries,
  getCountryEntry,
  getCountryName,
  getPhoneMeta,
  transformInputText,
  transformValueToInputValue,
} from './international'
export { isInternationalPhone, isPhoneOfRegion } from './validity'
