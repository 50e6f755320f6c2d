export { changeLatest } from './changeLatest'
export {
  changeOrCreateSurely,
  changeSurely,
  createSureSending,
  createSurely,
  deleteSurely,
  findCreated,
  type Creation,
  type Named,
} from './sureWrites'
export { describeOutcome, isUnclear, readSurely, writeSurely } from './writeSurely'
