import { Form, FormPasswordInputField, FormSubmit } from '@habitra/forms'
import { Typography, useTheme } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { object, string } from 'yup'
import { crashReporting } from '../../bridges/crashReporting'
import { DetailField } from '../../components/DetailField'
import { KeyboardScrollView } from '../../components/KeyboardScrollView'
import type { NetworkRoutes, StackNavigation } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { ScreenFoot } from '../../components/ScreenFoot'
import { useMessageBanner } from '../../utils/banners'
import { auth, common } from '../../utils/strings'
import { useWifiConnectMutation } from './queries'
import { localeStrings } from './strings'

/** Asks for the password of the chosen network, and has the hub join it. */
export function WifiPassword() {
  const { colors, spacing } = useTheme()
  const { params } = useRoute<RouteProp<NetworkRoutes, 'WifiPassword'>>()
  const { connect, isSending } = useConnect(params)
  const { password_label } = auth.localeStrings
  const { confirm, required } = common.localeStrings
  return (
    <Form
      initialValues={{ password: '' }}
      validationSchema={object({ password: string().label(password_label).required() })}
      onSubmit={({ password }: { password: string }) => connect(password)}
    >
      <KeyboardScrollView style={{ backgroundColor: colors.pageBackground }} contentContainerStyle={{ flexGrow: 1 }}>
        <View style={{ flexGrow: 1, gap: spacing.lg, padding: spacing.md }}>
          <Typography aria-level={2} variation="semibold.title.four" style={{ textAlign: 'center' }}>
            {localeStrings.enter_wifi_password}
          </Typography>
          <crashReporting.Masked>
            <DetailField label={localeStrings.network_name} value={params.ssid} />
          </crashReporting.Masked>
          <crashReporting.Masked>
            <FormPasswordInputField
              name="password"
              label={password_label}
              required
              requiredText={required}
              textInputProps={{ 'aria-label': password_label, autoComplete: 'off' }}
            />
          </crashReporting.Masked>
        </View>
        <ScreenFoot>
          <FormSubmit label={confirm} disabled={isSending} />
        </ScreenFoot>
      </KeyboardScrollView>
    </Form>
  )
}

function useConnect(params: NetworkRoutes['WifiPassword']) {
  const { navigate, isFocused } = useNavigation<StackNavigation<NetworkRoutes>>()
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutateAsync, isPending } = useWifiConnectMutation()
  const { showFailure, withdrawFailure } = useFailureBanner()
  const { hubId, ssid } = params

  const send = async (password: string) => {
    withdrawFailure()
    const connectionId = await mutateAsync({ hubId, body: { ssid, password } }).catch(() => undefined)
    if (!isFocused()) return
    if (connectionId) navigate('WifiConnecting', { connectionId, ...params })
    else showFailure(() => void connect(password))
  }
  const connect = (password: string) => unavailableOffline(() => send(password))
  return { connect, isSending: isPending }
}

/** Its "Try again" belongs to the screen and goes with it. */
function useFailureBanner() {
  const showMessage = useMessageBanner()
  const withdraw = useRef<() => void>(undefined)
  useEffect(() => () => withdraw.current?.(), [])
  return {
    showFailure: (onRetry: () => void) => {
      const action = { label: common.localeStrings.try_again, onPress: onRetry }
      withdraw.current = showMessage({ color: 'error', text: localeStrings.problem_connecting_network, action })
    },
    withdrawFailure: () => withdraw.current?.(),
  }
}
