import { DeviceCardActions } from '@habitra/device-kit'
import { plainText, Typography } from '@habitra/native-ui'
import { DashboardWidgetsBase } from '../../components/DashboardWidgets'
import { DeviceCardPlaceholder } from '../../components/DeviceCards'
import { useFreshUnit } from '../../hooks/units'
import { common } from '../../utils/strings'
import { DashboardSecurityWidget, useSecurityMenu } from './DashboardSecurityWidget'
import { useSecuritySystem } from './queries'

/** Only a home that has been asked can be one without a security system. */
export default function HomeSecurityWidget() {
  // Somebody else may just have set it up.
  const isEnabled = useFreshUnit()?.security_system_enabled === true
  const { data, isError, refetch } = useSecuritySystem()
  if (data !== undefined || !isEnabled) return <DashboardSecurityWidget securitySystemData={data} />
  return isError ? <Failure onRetry={() => void refetch()} /> : <DeviceCardPlaceholder />
}

function Failure({ onRetry }: { onRetry: () => void }) {
  const { home_security, error_occurred, try_again } = common.localeStrings
  return (
    <DashboardWidgetsBase
      title={home_security}
      headerTitle={home_security}
      deviceMenuOptions={useSecurityMenu()}
      style={{ paddingBottom: 0 }}
    >
      <Typography {...plainText} role="alert" style={{ paddingHorizontal: 16, marginBottom: 16 }}>
        {error_occurred}
      </Typography>
      <DeviceCardActions actions={[{ label: try_again, onPress: onRetry }]} />
    </DashboardWidgetsBase>
  )
}
