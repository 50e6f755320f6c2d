import { ChevronRight } from '@habitra/icons'
import { ListItemTouchableContainer, ListItemValue, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import type { MoreRoutes, StackNavigation } from '../../components/navigation'
import { NavigationHeaderBigTitle, useHeaderScrollHandler } from '../../components/NavigationHeader'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { customFont } from '../../hooks/branding'
import { useUnitQuery } from '../../hooks/units'
import { localeStrings } from './strings'

export function AccountSettings() {
  const { colors, spacing } = useTheme()
  const { navigate, setOptions } = useNavigation<StackNavigation<MoreRoutes, 'Settings'>>()
  const { scrollHandler } = useHeaderScrollHandler(setOptions)
  const { unavailableOffline } = useOfflineBannerContext()
  const { data: unit } = useUnitQuery()
  const { account_settings, login_settings, tfa } = localeStrings

  const openTwoFactor = () =>
    unavailableOffline(() => {
      if (unit) navigate('TfaNavigator')
    })
  return (
    <Animated.ScrollView
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      style={{ backgroundColor: colors.pageBackground }}
    >
      <NavigationHeaderBigTitle
        title={account_settings}
        style={{ paddingTop: spacing.xxs, paddingLeft: spacing.md, paddingBottom: spacing.xs }}
      />
      <View style={{ margin: spacing.md }}>
        <ListItemValue valueStyle={{ fontFamily: customFont('Rubik', '600') }}>{login_settings}</ListItemValue>
        <ListItemTouchableContainer onPress={openTwoFactor} rightDetail={<ChevronRight color={colors.primary} />}>
          <ListItemValue>{tfa}</ListItemValue>
        </ListItemTouchableContainer>
      </View>
    </Animated.ScrollView>
  )
}
