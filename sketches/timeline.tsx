/*
 * Lays out the timeline parts with fixed content: two entries under today's date, three badges
 * joined by connectors under yesterday's, and a fixed date at the end. The first entry pairs a
 * long title with a time, while the second puts title and description into one content element
 * beside an icon.
 */
import { Lock, Thermometer } from '@habitra/icons'
import {
  TimelineBadge,
  TimelineButton,
  TimelineConnector,
  TimelineContainer,
  TimelineDate,
  TimelineItem,
  TimelineItemAvatar,
  TimelineItemContent,
  TimelineItemDescription,
  TimelineItemHeader,
  TimelineItems,
  TimelineItemTime,
  TimelineItemTitle,
} from '@habitra/native-ui'
import { subDays } from 'date-fns/subDays'
import { ScrollView, View } from 'react-native'

/**
 * Read once when the module loads, so the dates stay the same over later renders.
 */
const today = new Date()
/**
 * Months count from 0, so 2 is March. The parts are local time, so it is 9:05 in whatever time
 * zone this runs.
 */
const morning = new Date(2024, 2, 4, 9, 5)

export default function Timeline() {
  return (
    <ScrollView contentContainerStyle={{ padding: 16 }}>
      <TimelineContainer>
        <TimelineDate date={today} />
        <TimelineItems>
          <TimelineItem>
            <TimelineItemHeader>
              <TimelineItemAvatar text="Ana Abad" />
              <TimelineItemTitle>
                Ana opened the front door, and left it open for the rest of the morning
              </TimelineItemTitle>
              <TimelineItemTime date={morning} />
            </TimelineItemHeader>
            <TimelineItemDescription>With her code.</TimelineItemDescription>
            <TimelineButton>Details</TimelineButton>
          </TimelineItem>
          <TimelineConnector />
          <TimelineItem>
            <TimelineItemHeader>
              <TimelineItemAvatar icon={Lock} />
              <TimelineItemContent title="Front door" description="Locked itself." />
            </TimelineItemHeader>
          </TimelineItem>
        </TimelineItems>
        <TimelineDate date={subDays(today, 1)} />
        <View style={{ alignItems: 'center' }}>
          <TimelineBadge icon={Thermometer} />
          <TimelineConnector />
          <TimelineBadge icon={Thermometer} variation="solid" color="warning" />
          <TimelineConnector />
          <TimelineBadge icon={Lock} variation="outlined" />
        </View>
        <TimelineDate date={morning} />
      </TimelineContainer>
    </ScrollView>
  )
}
