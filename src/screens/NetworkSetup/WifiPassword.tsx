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
import { isUnanswered } from '../../utils/http'
import { auth, common } from '../../utils/strings'
import { useWifiConnectMutation } from './queries'
import { localeStrings } from './strings'
import { useSetupError } from './useSetupError'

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
  const { showError, withdrawError } = useSetupError()
  const { hubId, ssid } = params
  // "Try again" belongs to the screen and goes with it.
  const withdrawOwn = useRef<() => void>(undefined)
  useEffect(() => () => withdrawOwn.current?.(), [])

  const send = async (password: string) => {
    withdrawError()
    const start = await mutateAsync({ hubId, body: { ssid, password } }).then(
      (connectionId) => ({ connectionId }),
      // The hub may be at it: the next screen asks.
      (error) => (isUnanswered(error) ? {} : undefined),
    )
    if (!isFocused()) return
    if (start) return navigate('WifiConnecting', { ...start, ...params })
    const action = { label: common.localeStrings.try_again, onPress: () => connect(password) }
    withdrawOwn.current = showError(localeStrings.problem_connecting_network, { action })
  }
  const connect = (password: string) => unavailableOffline(() => send(password))
  return { connect, isSending: isPending }
}
