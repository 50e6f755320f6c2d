import { Button } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { crashReporting } from '../../bridges/crashReporting'
import { DetailField } from '../../components/DetailField'
import type { NetworkRoutes } from '../../components/navigation'
import { useHubQuery } from '../../hooks/hubs'
import { common } from '../../utils/strings'
import { useUnitInfo } from '../../utils/units'
import { WifiConnectedIllustration } from './illustrations'
import { NetworkPage } from './NetworkPage'
import { localeStrings } from './strings'
import { returnToHub, useNetworkCustomBack } from './useNetworkCustomBack'

/** How the hub is connected, at the end of the set-up. */
export function NetworkSuccess() {
  const { params } = useRoute<RouteProp<NetworkRoutes, 'NetworkSuccess'>>()
  const { dispatch } = useNavigation()
  const { data: { hubId } = {} } = useUnitInfo()
  const { data: hub } = useHubQuery(hubId)
  useNetworkCustomBack(params)
  const name = connectionTypeToDisplay(hub?.connection)
  const { connected_to, successfully_connected_hub, network_name, formatString } = localeStrings
  return (
    <NetworkPage
      title={formatString(connected_to, name)}
      text={formatString(successfully_connected_hub, name)}
      foot={<Button onPress={() => dispatch(returnToHub())}>{common.localeStrings.done}</Button>}
    >
      {hub?.connection === 'wifi' && params?.ssid && (
        <crashReporting.Masked>
          <DetailField label={network_name} value={params.ssid} isCentred />
        </crashReporting.Masked>
      )}
      <WifiConnectedIllustration width="100%" />
    </NetworkPage>
  )
}

function connectionTypeToDisplay(connection: string | undefined) {
  if (connection === 'wifi') return localeStrings.wifi
  return connection === 'ethernet' ? localeStrings.ethernet : common.localeStrings.unknown
}
