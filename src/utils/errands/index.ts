export { forgetErrands, keepErrand, prepareRestart } from './errands'
export { noteResident } from './lastResident'
