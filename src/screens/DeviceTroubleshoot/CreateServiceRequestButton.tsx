import type { DeviceRecord } from '@habitra/device-kit'
import { Button } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import type { TroubleshootRoutes } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useUnitHasServiceRequests } from '../../hooks/persona'
import { logEvent } from '../../utils/analytics'
import { useUnitInfo } from '../../utils/units'
import { serviceRequestEvent } from './events'
import { getServiceRequestParams } from './getServiceRequestParams'
import { localeStrings } from './strings'

interface CreateServiceRequestButtonProps {
  device: DeviceRecord | null
  /** The test whose outcome the request tells. */
  screen: keyof TroubleshootRoutes
}

/** Hands the device over to the staff, where they take requests by the app. */
export function CreateServiceRequestButton({ device, screen }: CreateServiceRequestButtonProps) {
  const { navigate } = useNavigation()
  const { data: unit } = useUnitInfo()
  const { unavailableOffline } = useOfflineBannerContext()
  const hasServiceRequests = useUnitHasServiceRequests()
  if (!hasServiceRequests || !device) return null
  const create = () => {
    navigate('NewServiceRequest', { ...getServiceRequestParams(device, screen), unit })
    logEvent(serviceRequestEvent)
  }
  return (
    <Button
      variation="outlined"
      size="small"
      textStyle={{ textTransform: 'none' }}
      onPress={() => unavailableOffline(create)}
    >
      {localeStrings.create_service_request}
    </Button>
  )
}
