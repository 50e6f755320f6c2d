import { useModalState } from '@habitra/hooks'
import { Button, ConfirmDialog } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import type { NetworkRoutes, StackNavigation } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useHubQuery } from '../../hooks/hubs'
import { common } from '../../utils/strings'
import { useUnitInfo } from '../../utils/units'
import { NetworkSetupIllustration } from './illustrations'
import { NetworkPage } from './NetworkPage'
import { useWifiScanMutation } from './queries'
import { localeStrings } from './strings'
import { useNetworkCustomBack } from './useNetworkCustomBack'
import { useSetupError } from './useSetupError'

/** Where the set-up begins: over the air or by cable. */
export function NetworkSettings() {
  const { params } = useRoute<RouteProp<NetworkRoutes, 'NetworkSetup'>>()
  const { navigate } = useNavigation<StackNavigation<NetworkRoutes>>()
  const { unavailableOffline } = useOfflineBannerContext()
  const { data: { hubId } = {} } = useUnitInfo()
  const { data: hub } = useHubQuery(hubId)
  const { withdrawError } = useSetupError()
  const { startScan, isStarting } = useStartScan(hubId)
  const dialog = useModalState()
  useNetworkCustomBack(params)

  const search = () => unavailableOffline(startScan)
  const confirm = () => {
    dialog.onClose()
    return search()
  }
  const awaitCable = () => {
    withdrawError()
    navigate('Ethernet', params)
  }
  const { connect_to_network, wifi, ethernet, ethernet_to_wifi_title, ethernet_to_wifi_description } = localeStrings
  return (
    <NetworkPage
      title={connect_to_network}
      foot={
        <>
          <Button
            disabled={isStarting}
            isLoading={isStarting}
            onPress={hub?.connection === 'ethernet' ? dialog.onOpen : search}
          >
            {wifi}
          </Button>
          <Button onPress={awaitCable}>{ethernet}</Button>
        </>
      }
    >
      <NetworkSetupIllustration width="100%" />
      <ConfirmDialog
        visible={dialog.visible}
        title={ethernet_to_wifi_title}
        description={ethernet_to_wifi_description}
        confirmText={common.localeStrings.ok}
        cancelText={common.localeStrings.cancel}
        onConfirm={confirm}
        onClose={dialog.onClose}
      />
    </NetworkPage>
  )
}

function useStartScan(hubId: number | undefined) {
  const { params } = useRoute<RouteProp<NetworkRoutes, 'NetworkSetup'>>()
  const { navigate, isFocused } = useNavigation<StackNavigation<NetworkRoutes>>()
  const { mutateAsync, isPending } = useWifiScanMutation()
  const { showError, withdrawError } = useSetupError()
  const startScan = async () => {
    withdrawError()
    const scanId = await mutateAsync(hubId).catch(() => undefined)
    if (!isFocused()) return
    if (hubId && scanId) navigate('WifiScanning', { ...params, hubId, scanId })
    else showError(localeStrings.network_search_error_banner_title)
  }
  return { startScan, isStarting: isPending }
}
