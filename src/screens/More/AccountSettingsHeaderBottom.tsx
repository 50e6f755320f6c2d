/*
 * Renders a row with the resident's avatar, name and email that opens the profile form on a press.
 * Name, initials and email come from separate profile hooks, and skeletons hold the places of the
 * texts that aren't there yet. The full name is read once in the outer component and handed down,
 * so avatar and name change from skeleton to content in the same render.
 */
import { ListItemTouchableContainer, Skeleton, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting'
import { Avatar } from '../../components/Avatar'
import type { MoreRoutes, StackNavigation } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { useGetUserEmail, useGetUserFullName, useGetUserInitials } from '../../hooks/profile'
import { useUnitQuery } from '../../hooks/units'
import { logEvent } from '../../utils/analytics'
import { profilePressed } from './events'
import { localeStrings } from './strings'

/** Who the account belongs to; leads to the form that changes it. */
export function AccountSettingsHeaderBottom() {
  const { colors, spacing } = useTheme()
  const { navigate } = useNavigation<StackNavigation<MoreRoutes>>()
  const { unavailableOffline } = useOfflineBannerContext()
  const { data: unit } = useUnitQuery()
  // Decides for the avatar too: the initials are shown only once there is a full name. An empty
  // name counts as missing and keeps the skeletons.
  const fullName = useGetUserFullName()
  const initials = useGetUserInitials()
  // Goes through unavailableOffline like the password and two-factor rows of the settings page.
  // The press is logged before the unit is checked, so an event doesn't prove that the form
  // opened.
  const open = () =>
    unavailableOffline(() => {
      logEvent(profilePressed)
      if (unit) navigate('Profile')
    })
  return (
    <ListItemTouchableContainer
      onPress={open}
      touchableStyle={{ marginHorizontal: spacing.md }}
      style={{ paddingLeft: 0, paddingRight: 0 }}
    >
      <View style={{ justifyContent: 'center', marginRight: spacing.xs }}>
        {fullName ? (
          <Avatar size="large" text={initials} />
        ) : (
          <Skeleton width={54} height={54} style={{ borderRadius: 27 }} />
        )}
      </View>
      <NameAndAddress fullName={fullName} />
      <Typography
        variation="regular.caption.large"
        weight="semibold"
        style={{
          alignSelf: 'center',
          paddingBottom: spacing.xxl,
          color: colors.primary,
          textDecorationLine: 'underline',
        }}
      >
        {localeStrings.edit}
      </Typography>
    </ListItemTouchableContainer>
  )
}

/**
 * Name and email each have their own skeleton, since one can arrive without the other. Both texts
 * stand inside crashReporting.Masked, and any further personal text in this column belongs there
 * as well.
 */
function NameAndAddress({ fullName }: { fullName?: string }) {
  const { colorByMode, spacing } = useTheme()
  const email = useGetUserEmail()
  return (
    <View style={{ flex: 1, marginRight: spacing.xs, paddingVertical: spacing.md }}>
      <crashReporting.Masked>
        {fullName ? (
          <Typography variation="semibold.title.three" aria-level={2} numberOfLines={1}>
            {fullName}
          </Typography>
        ) : (
          <Skeleton width={200} textVariation="semibold.title.three" />
        )}
        {email ? (
          <Typography
            variation="regular.body.medium"
            numberOfLines={1}
            style={{ color: colorByMode('gray600', 'gray400') }}
          >
            {email}
          </Typography>
        ) : (
          <Skeleton width={100} textVariation="semibold.title.four" />
        )}
      </crashReporting.Masked>
    </View>
  )
}
