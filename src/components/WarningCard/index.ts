export { WarningCard } from './WarningCard'
