import { Pencil } from '@habitra/icons'
import { Button, Card, plainText, PressableOpacity, touchReach, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { crashReporting } from '../../../bridges/crashReporting'
import { links } from '../../../bridges/links'
import { ScreenFoot } from '../../../components/ScreenFoot'
import { useFreshUnit } from '../../../hooks/units'
import { useClipboard } from '../../../hooks/useClipboard'
import { useErrorBanner } from '../../../utils/banners'
import { EditWifiMenu } from './EditWifiMenu'
import { localeStrings } from './strings'
import { useEditWifiMenu } from './useEditWifiMenu'

/** What a resident needs to join the community's network with their own devices. */
export function CommunityWifiSettings() {
  const { colors, spacing } = useTheme()
  const { navigate } = useNavigation()
  const { showError, withdrawError } = useErrorBanner('wifi-settings')
  const { use_settings_connect_wifi, wifi_support, open_wifi_settings, cannot_open_wifi_settings } = localeStrings
  const openWifiSettings = () => {
    withdrawError()
    links.openWifiSettings().catch(() => showError(cannot_open_wifi_settings))
  }
  return (
    <ScrollView
      // The sheet with the new password belongs to it: the first tap there would only close the keyboard.
      keyboardShouldPersistTaps="handled"
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={{ flexGrow: 1 }}
    >
      <View style={{ flexGrow: 1, gap: spacing.lg, padding: spacing.md }}>
        <Typography style={{ textAlign: 'center' }}>{use_settings_connect_wifi}</Typography>
        <NetworkCard />
      </View>
      <ScreenFoot style={{ gap: spacing.lg }}>
        <Typography
          role="link"
          focusable
          color="primary"
          onPress={() => navigate('SupportModal')}
          style={[touchReach(10, 0), { alignSelf: 'center', textAlign: 'center', textDecorationLine: 'underline' }]}
        >
          {wifi_support}
        </Typography>
        <Button onPress={openWifiSettings}>{open_wifi_settings}</Button>
      </ScreenFoot>
    </ScrollView>
  )
}

function NetworkCard() {
  const { colors, rounding, spacing } = useTheme()
  const { setString: copy } = useClipboard()
  const { buttonProps, menuProps } = useEditWifiMenu()
  const { ssid, resident_psk, platform_psk } = useFreshUnit()?.group.community_wifi ?? {}
  // What devices are given to join the network. The platform sends null for a part that there isn't.
  const networkPassword = [resident_psk, platform_psk].filter(Boolean).join('')
  const { network_name, network_pwd, copy_password, edit_pwd } = localeStrings
  return (
    <Card style={{ gap: spacing.md, padding: spacing.md }}>
      <View>
        <Typography weight="semibold">{network_name}</Typography>
        <crashReporting.Masked>
          <Typography selectable>{ssid}</Typography>
        </crashReporting.Masked>
      </View>
      <View style={{ gap: spacing.xs }}>
        <Typography {...plainText} weight="semibold" color="primary">
          {network_pwd}
        </Typography>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.sm }}>
          <View style={{ flex: 1 }}>
            <crashReporting.Masked>
              <Typography
                selectable
                style={{
                  minHeight: 48,
                  padding: spacing.sm,
                  borderWidth: 1,
                  borderColor: colors.borderLow,
                  borderRadius: rounding.md,
                }}
              >
                {networkPassword}
              </Typography>
            </crashReporting.Masked>
          </View>
          <PressableOpacity role="button" aria-label={edit_pwd} {...buttonProps} style={{ padding: spacing.sm }}>
            <Pencil size={24} color={colors.primary} />
          </PressableOpacity>
        </View>
      </View>
      <Button
        size="small"
        variation="outlined"
        disabled={!networkPassword}
        onPress={() => copy(networkPassword)}
        style={{ alignSelf: 'center' }}
      >
        {copy_password}
      </Button>
      <EditWifiMenu
        {...menuProps}
        networkPassword={networkPassword}
        compoundWifi={Boolean(platform_psk)}
        platformValue={platform_psk ?? ''}
      />
    </Card>
  )
}
