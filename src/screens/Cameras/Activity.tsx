import { PlayCircle } from '@habitra/icons'
import { ListItemContainer, ListItemTouchableContainer, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { DayHeading, DayList, DayTexts, useDayRowStyle } from '../../components/DayList'
import { customFont } from '../../hooks/branding'
import { useRingDeviceActivity } from '../../hooks/ring'
import { logEvent } from '../../utils/analytics'
import type { RingDevice, RingDeviceActivity } from '../../utils/ring'
import { recordingClicked } from './events'
import { getReadableActivityKind } from './labels'

type Entry = RingDeviceActivity & Pick<RingDevice, 'description'>

/** What the camera has seen and heard, day by day. */
export function Activity({ device: { id, description } }: { device: RingDevice }) {
  const { data, error, refreshing, onRefresh } = useRingDeviceActivity(id, { refetchInterval: 10_000 })
  return (
    <DayList<Entry>
      data={data?.map((entry) => ({ ...entry, description })) ?? []}
      isLoading={!data}
      error={error}
      hasNextPage={false}
      totalPages={1}
      totalRecords={data?.length ?? 0}
      onEndReached={() => undefined}
      refreshing={refreshing}
      onRefresh={onRefresh}
      getTime={({ created_at }) => String(created_at)}
      getKey={(entry) => String(entry.id)}
      ItemComponent={RingActivityItem}
      HeaderComponent={RingActivityHeaderItem}
      ListEmptyComponent={null}
    />
  )
}

const RingActivityHeaderItem = ({ section }: { section: { title: string } }) => (
  <DayHeading section={section} fontFamily={customFont('Rubik', '600')} />
)

/** One event, which opens its recording once there is one. */
function RingActivityItem({ item }: { item: Entry }) {
  const { colorByMode, colors } = useTheme()
  const { navigate } = useNavigation()
  const style = useDayRowStyle()
  const { id, created_at, kind, description = '' } = item
  const texts = { time: String(created_at), subject: description }
  if (item.recording?.status !== 'ready') {
    return (
      <ListItemContainer
        accessible
        leftDetail={<PlayCircle size={40} color={colorByMode('gray400', 'gray600')} />}
        style={style}
      >
        <DayTexts item={{ ...texts, description: 'Ring subscription required to view' }} />
      </ListItemContainer>
    )
  }
  const open = () => {
    logEvent(recordingClicked)
    navigate('RingRecording', { activityId: id })
  }
  return (
    <ListItemTouchableContainer
      role="button"
      onPress={open}
      leftDetail={<PlayCircle size={40} color={colors.primary} />}
      style={style}
    >
      <DayTexts item={{ ...texts, description: getReadableActivityKind(kind) }} />
    </ListItemTouchableContainer>
  )
}
