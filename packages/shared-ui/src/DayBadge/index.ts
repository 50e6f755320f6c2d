export { DayBadge, type DayBadgeProps } from './DayBadge'
