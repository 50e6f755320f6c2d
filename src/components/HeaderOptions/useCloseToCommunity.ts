import { Close } from '@habitra/icons'
import { useNavigation, type NavigatorScreenParams } from '@react-navigation/native'
import { returnTo } from '../../utils/returnTo'
import { a11y } from '../../utils/strings'
import type { CommunityTabRoutes } from '../navigation'
import { useHeaderLeftButton } from './useHeaderOptions'

type CommunityTab = NavigatorScreenParams<CommunityTabRoutes>

export const returnToCommunity = (tab: CommunityTab) =>
  returnTo('TabNavigator', { screen: 'CommunityNavigator', params: { screen: 'Community', params: tab } })

/** A cross that goes back; with nothing below, as after a notification, to a tab of the community. */
export function useCloseToCommunity(tab: CommunityTab, label = a11y.localeStrings.go_back_a11y_label) {
  const { canGoBack, goBack, dispatch } = useNavigation()
  useHeaderLeftButton({
    icon: Close,
    'aria-label': label,
    onPress: () => (canGoBack() ? goBack() : dispatch(returnToCommunity(tab))),
  })
}
