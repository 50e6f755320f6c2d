export { PercentageCircle } from './PercentageCircle'
