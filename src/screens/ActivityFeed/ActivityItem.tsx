import { convertTemperaturesInString } from '@habitra/formatters'
import { ListItemContainer, ListItemLabelValue, useTheme } from '@habitra/native-ui'
import { crashReporting } from '../../bridges/crashReporting'
import { useFormatDate } from '../../hooks/language'
import { useTemperatureScale } from '../../hooks/temperatureScale'
import type { DeviceActivityEntry } from '../../utils/units'
import { ActivityIcon } from './ActivityIcon'

/** One thing that a device has done. */
export function ActivityItem({ item }: { item: DeviceActivityEntry }) {
  const scale = useTemperatureScale()
  return (
    <ListItemContainer accessible leftDetail={<ActivityIcon item={item} />} style={useActivityRowStyle()}>
      <ActivityTexts item={{ ...item, description: convertTemperaturesInString(item.description, scale) }} />
    </ListItemContainer>
  )
}

/** When it was, what it is about, and what happened. */
export function ActivityTexts({
  item: { time, subject, description },
}: {
  item: { time: string; subject: string; description: string }
}) {
  const { format } = useFormatDate()
  return (
    <crashReporting.Masked>
      <ListItemLabelValue label={format(time, 'h:mm a')} modifier={subject} value={description} numberOfLines={2} />
    </crashReporting.Masked>
  )
}

/** How the rows of the feeds lie on their page. */
export function useActivityRowStyle() {
  const { colorByMode, rounding, spacing } = useTheme()
  return {
    marginHorizontal: spacing.md,
    borderRadius: rounding.xxl,
    backgroundColor: colorByMode('gray085', 'gray800'),
  }
}
