import { Gift, Messages, Wrench, type IconComponent } from '@habitra/icons'
import { ListItemTouchableContainer, useTheme } from '@habitra/native-ui'
import type { ColorByMode } from '@habitra/tokens'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { DayList, DayTexts, useDayRowStyle } from '../../components/DayList'
import type { CommunityActivityEntry, CommunityActivityRequest } from '../../utils/communityActivity'
import {
  mergeCommunityEntries,
  useBroadcastMessagesActivityQuery,
  usePackagesActivityQuery,
  useServiceRequestsActivityQuery,
} from './queries'

const always = {}

export const CommunityActivityFeed = () => <CommunityActivityFeedScreen filters={always} />

/** Service requests, messages and packages in one list. What can't be read costs its own rows only. */
function CommunityActivityFeedScreen({ filters }: { filters: NonNullable<CommunityActivityRequest['filters']> }) {
  const serviceRequests = useServiceRequestsActivityQuery(filters)
  const broadcasts = useBroadcastMessagesActivityQuery(filters)
  const packages = usePackagesActivityQuery(filters)
  const sources = [serviceRequests, broadcasts, packages]
  const read = sources.filter((source) => !source.isLoading)
  const isWaiting = sources.some((source) => source.isLoading && !source.error)
  const data = mergeCommunityEntries(broadcasts.data, serviceRequests.data, packages.data)
  const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)
  return (
    <DayList
      data={data}
      isLoading={data.length === 0 && (isWaiting || read.length === 0)}
      error={isWaiting ? null : ((read.length ? read : sources).find(({ error }) => error)?.error ?? null)}
      hasNextPage={isWaiting || sources.some(({ hasNextPage }) => hasNextPage)}
      totalPages={sum(read.map(({ totalPages }) => totalPages))}
      totalRecords={sum(read.map(({ totalRecords }) => totalRecords))}
      onEndReached={() => sources.forEach(({ onEndReached }) => onEndReached())}
      refreshing={sources.some(({ refreshing }) => refreshing)}
      onRefresh={async () => void (await Promise.all(sources.map(({ onRefresh }) => onRefresh())))}
      getTime={({ time }) => time}
      getKey={({ subject, id }) => `${subject} ${id}`}
      ItemComponent={CommunityActivityItem}
    />
  )
}

/** One event, which opens what it is about. */
function CommunityActivityItem({ item }: { item: CommunityActivityEntry }) {
  const { navigate } = useNavigation()
  const { id, service_request_id, package_id, message_id } = item
  const open = () => {
    if (service_request_id) navigate('ServiceRequest', { id: service_request_id })
    else if (package_id) navigate('PackageDetails', { id: package_id })
    else navigate('BroadcastMessage', { id: message_id ?? String(id) })
  }
  return (
    <ListItemTouchableContainer
      role="button"
      onPress={open}
      leftDetail={<KindIcon kind={service_request_id ? 'serviceRequest' : package_id ? 'package' : 'message'} />}
      style={useDayRowStyle()}
    >
      <DayTexts item={item} />
    </ListItemTouchableContainer>
  )
}

type Kind = 'serviceRequest' | 'package' | 'message'

const kinds: Record<Kind, { Icon: IconComponent; disc: ColorByMode; glyph: ColorByMode }> = {
  serviceRequest: { Icon: Wrench, disc: ['blue200', 'blue900'], glyph: ['blue900', 'blue300'] },
  package: { Icon: Gift, disc: ['orange100', 'orange800'], glyph: ['orange800', 'orange200'] },
  message: {
    Icon: Messages,
    disc: ['deepPurple200', 'deepPurple900'],
    glyph: ['deepPurple900', 'deepPurple300'],
  },
}

function KindIcon({ kind }: { kind: Kind }) {
  const { colorByMode } = useTheme()
  const { Icon, disc, glyph } = kinds[kind]
  return (
    <View
      style={{
        width: 40,
        height: 40,
        borderRadius: 20,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colorByMode(...disc),
      }}
    >
      <Icon color={colorByMode(...glyph)} />
    </View>
  )
}
