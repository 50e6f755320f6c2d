export {
  TimelineBadge,
  TimelineButton,
  TimelineConnector,
  TimelineContainer,
  TimelineItems,
  type TimelineBadgeProps,
  type TimelineConnectorProps,
} from './Timeline'
export { TimelineDate, type TimelineDateProps } from './TimelineDate'
export {
  TimelineItem,
  TimelineItemAvatar,
  TimelineItemContent,
  TimelineItemDescription,
  TimelineItemHeader,
  TimelineItemTime,
  TimelineItemTitle,
} from './TimelineItem'
