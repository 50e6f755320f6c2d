import { convertTemperaturesInString } from '@habitra/formatters'
import { ListItemContainer } from '@habitra/native-ui'
import { ActivityIcon } from '../../components/ActivityIcon'
import { DayTexts, useDayRowStyle } from '../../components/DayList'
import { useTemperatureScale } from '../../hooks/temperatureScale'
import type { DeviceActivityEntry } from '../../utils/units'

/** One thing that a device has done. */
export function ActivityItem({ item }: { item: DeviceActivityEntry }) {
  const scale = useTemperatureScale()
  return (
    <ListItemContainer accessible leftDetail={<ActivityIcon item={item} />} style={useDayRowStyle()}>
      <DayTexts item={{ ...item, description: convertTemperaturesInString(item.description, scale) }} />
    </ListItemContainer>
  )
}
