import { ChevronRight, Close } from '@habitra/icons'
import { ListItemTouchableContainer, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { crashReporting } from '../../bridges/crashReporting'
import { Avatar } from '../../components/Avatar'
import { useHeaderLeftButton } from '../../components/HeaderOptions'
import type { MoreRoutes, StackNavigation } from '../../components/navigation'
import { useHeaderScrollHandler } from '../../components/NavigationHeader'
import { useGetUserFullName, useGetUserInitials } from '../../hooks/profile'
import { logEvent } from '../../utils/analytics'
import { a11y } from '../../utils/strings'
import { EnableTfaDialog, useTfaCheck } from '../Tfa'
import { settingsClicked } from './events'
import { localeStrings } from './strings'

/** The account's menu. */
export function More() {
  const { colors, spacing } = useTheme()
  const { setOptions } = useNavigation<StackNavigation<MoreRoutes, 'More'>>()
  const { scrollHandler } = useHeaderScrollHandler(setOptions)
  useTfaCheck()
  useHeaderLeftButton({ icon: Close, 'aria-label': a11y.localeStrings.go_back_a11y_label })
  return (
    <Animated.ScrollView
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={{ gap: spacing.xxs, paddingHorizontal: spacing.md, paddingBottom: 100 }}
    >
      <AccountRow />
      <EnableTfaDialog />
    </Animated.ScrollView>
  )
}

function AccountRow() {
  const { colors, colorByMode } = useTheme()
  const { navigate } = useNavigation<StackNavigation<MoreRoutes>>()
  const fullName = useGetUserFullName()
  const initials = useGetUserInitials()
  const open = () => {
    logEvent(settingsClicked)
    navigate('Settings')
  }
  return (
    <ListItemTouchableContainer
      onPress={open}
      leftDetail={<Avatar size="small-icon" text={initials} textStyle={{ color: colors.pageBackground }} />}
      rightDetail={<ChevronRight color={colors.primary} />}
    >
      <View style={{ flex: 1, paddingVertical: 8 }}>
        <crashReporting.Masked>
          <Typography variation="regular.body.large" color="textPrimary" numberOfLines={1}>
            {fullName}
          </Typography>
        </crashReporting.Masked>
        <Typography variation="regular.body.large" style={{ fontSize: 14, color: colorByMode('gray600', 'gray400') }}>
          {localeStrings.account_settings}
        </Typography>
      </View>
    </ListItemTouchableContainer>
  )
}
