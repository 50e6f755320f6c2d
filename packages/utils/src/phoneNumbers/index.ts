export { formatAsTyped } from './formatAsTyped'
export {
  getCountryEntries,
  getCountryEntry,
  getCountryName,
  getPhoneMeta,
  transformInputText,
  transformValueToInputValue,
  withoutExtension,
} from './international'
export { isInternationalPhone, isPhoneOfRegion } from './validity'
