/*
 * Lists the networks of a scan and leads from the chosen one to WifiPassword. It uses the same
 * query key as WifiScanning, so a list read there is already in the cache; with no options passed,
 * the query does not repeat on a timer. A row takes both its icon and its spoken signal from one
 * getSignalClass result, so the two cannot differ.
 */
import { Lock, WifiHigh, WifiLow, WifiMedium } from '@habitra/icons'
import { ListItemTouchableContainer, ListItemValue, RecordBoundary, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { FlatList, View } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting'
import type { NetworkRoutes, StackNavigation } from '../../components/navigation'
import { useSafeContent } from '../../components/SafeSpace'
import type { HubWifiNetwork } from './api'
import { useWifiScanQuery } from './queries'
import { getSignalClass } from './rules'
import { localeStrings } from './strings'

/** The networks that the hub has found. */
export function WifiSelect() {
  const { colors, spacing } = useTheme()
  const { params } = useRoute<RouteProp<NetworkRoutes, 'WifiSelect'>>()
  const { data } = useWifiScanQuery(params)
  const { select_a_wifi_network, which_wifi_network } = localeStrings
  // Two networks may share a name, so the row key joins the ssid with the index. Without data the
  // list shows just its header.
  return (
    <FlatList
      data={data?.networks}
      keyExtractor={({ ssid }, index) => `${ssid} ${index}`}
      renderItem={({ item }) => (
        <RecordBoundary record={item}>
          <NetworkListItem network={item} />
        </RecordBoundary>
      )}
      ListHeaderComponent={
        <View style={{ gap: spacing.md, paddingVertical: spacing.md }}>
          {/* The search led here by itself. */}
          <Typography aria-live="polite" aria-level={2} variation="semibold.title.four" style={{ textAlign: 'center' }}>
            {select_a_wifi_network}
          </Typography>
          <Typography style={{ textAlign: 'center' }}>{which_wifi_network}</Typography>
        </View>
      }
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={useSafeContent({ gap: spacing.xxs, padding: spacing.md })}
    />
  )
}

/**
 * The keys are the results of getSignalClass. The same words end the names of the signal_ texts,
 * so a new class needs an icon here and a text in both languages.
 */
const signalIcons = { high: WifiHigh, medium: WifiMedium, low: WifiLow }

function NetworkListItem({ network }: { network: HubWifiNetwork }) {
  const { colors, spacing } = useTheme()
  const { params } = useRoute<RouteProp<NetworkRoutes, 'WifiSelect'>>()
  const { navigate } = useNavigation<StackNavigation<NetworkRoutes>>()
  const { ssid = '', secure } = network
  const { hubId, scanId } = params
  const signal = getSignalClass(network)
  const Signal = signalIcons[signal]
  // An open network puts false or undefined in the middle, which filter(Boolean) drops before the
  // join. In English a secure "Juniper" at -55 is read out as "Juniper, locked, strong signal", an
  // open one as "Juniper, strong signal".
  const spoken = [ssid, secure && localeStrings.needs_password, localeStrings[`signal_${signal}`]]
  return (
    <crashReporting.Masked>
      <ListItemTouchableContainer
        role="button"
        aria-label={spoken.filter(Boolean).join(', ')}
        onPress={() => navigate('WifiPassword', { hubId, scanId, ssid })}
        rightDetail={
          <View style={{ flexDirection: 'row', gap: spacing.xs }}>
            {secure && <Lock color={colors.primary} />}
            <Signal color={colors.primary} />
          </View>
        }
      >
        <ListItemValue numberOfLines={1}>{ssid}</ListItemValue>
      </ListItemTouchableContainer>
    </crashReporting.Masked>
  )
}
