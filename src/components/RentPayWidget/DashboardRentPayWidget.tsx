import { DeviceCardActions } from '@habitra/device-kit'
import { Launch } from '@habitra/icons'
import { HStack, plainText, Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { logEvent } from '../../utils/analytics'
import { pageSchemes, useLinking } from '../../utils/support'
import { DashboardWidgetsBaseMenu, useWidgetMenu, WidgetCard } from '../DashboardWidgets'
import { MenuIcon } from '../Menu'
import { rentPayPressed } from './events'
import { RentPayIcon } from './RentPayIcon'
import { localeStrings } from './strings'
import { useRentPayUrl } from './useRentPayUrl'

/** The way to the community's rent portal. */
export function DashboardRentPayWidget() {
  const { spacing } = useTheme()
  const { openURL } = useLinking()
  const url = useRentPayUrl()
  const { rent_pay } = useWidgetMenu()
  const { rent_pay_title, rent_pay_online, go_to_portal, link } = localeStrings

  const openPortal = () => {
    logEvent(rentPayPressed)
    void openURL(url, pageSchemes)
  }

  return (
    <WidgetCard role="group" aria-label={rent_pay_title} style={{ paddingBottom: 0 }}>
      <HStack align="center" spacing={spacing.xl} style={{ paddingHorizontal: spacing.md, marginBottom: spacing.md }}>
        <RentPayIcon />
        <View style={{ flex: 1, gap: spacing.xxs }}>
          <HStack align="center" justify="space-between" spacing={spacing.sm}>
            <Typography
              role="heading"
              aria-level={3}
              variation="semibold.title.five"
              selectable={false}
              style={{ flexShrink: 1 }}
            >
              {rent_pay_title}
            </Typography>
            <DashboardWidgetsBaseMenu
              headerTitle={rent_pay_title}
              deviceMenuOptions={[
                { label: go_to_portal, StartAdornment: MenuIcon.Launch, onPress: openPortal },
                ...rent_pay,
              ]}
            />
          </HStack>
          <Typography {...plainText} variation="semibold.title.six" weight="regular">
            {rent_pay_online}
          </Typography>
        </View>
      </HStack>
      <DeviceCardActions
        actions={[
          {
            label: go_to_portal,
            accessibilityLabel: `${go_to_portal}, ${link}`,
            iconRight: Launch,
            iconRightColor: 'primary',
            onPress: openPortal,
          },
        ]}
      />
    </WidgetCard>
  )
}
