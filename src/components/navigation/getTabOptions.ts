import type { Theme } from '@habitra/tokens'
import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs'
import { createElement } from 'react'
import { Platform } from 'react-native'
import type { Branding } from '../../app/store/atoms/branding'
import { TabPlaceholder } from './TabPlaceholder'

interface TabOptions {
  branding: Branding | undefined
  theme: Pick<Theme, 'colors' | 'fonts' | 'spacing'>
  options?: {
    /** For a navigator that has just one tab. */
    hideSingleTab?: boolean
    swipeEnabled?: boolean
  }
}

/** How tabs at the top of a screen look. */
export function getTabOptions({
  branding,
  theme: { colors, fonts, spacing },
  options: { hideSingleTab = false, swipeEnabled = true } = {},
}: TabOptions): MaterialTopTabNavigationOptions {
  return {
    swipeEnabled,
    // Sliding there as a modal above them closes, an iPhone goes one tab too far (issue 1083 of react-native-pager-view).
    animationEnabled: Platform.OS !== 'ios',
    lazy: true,
    // The toolkit calls it as a plain function, where hooks would count as its own. It stands beside the tab that shows.
    lazyPlaceholder: () => createElement(TabPlaceholder, { isStill: true }),
    lazyPreloadDistance: 0,
    tabBarActiveTintColor: colors.textPrimary,
    tabBarInactiveTintColor: colors.textPrimary,
    tabBarScrollEnabled: true,
    tabBarGap: spacing.lg,
    tabBarStyle: {
      display: hideSingleTab ? 'none' : 'flex',
      flexDirection: 'column',
      shadowOpacity: 0,
      shadowColor: 'transparent',
      backgroundColor: colors.pageBackground,
    },
    // Not around the bar: the toolkit would stop scrolling that much before the end of the last tab.
    tabBarContentContainerStyle: { paddingHorizontal: spacing.md },
    tabBarIndicatorStyle: {
      backgroundColor: branding ? colors.secondary : colors.turquoise500,
      height: spacing.xxs,
      borderTopLeftRadius: 4,
      borderTopRightRadius: 4,
      borderBottomLeftRadius: 0,
      borderBottomRightRadius: 0,
    },
    // Like all texts of the app. Large letters would push the last tab out of sight.
    tabBarAllowFontScaling: false,
    tabBarLabelStyle: { ...fonts.semibold, fontSize: 16, textTransform: 'capitalize' },
    tabBarItemStyle: { flexDirection: 'row', width: 'auto', paddingHorizontal: 0 },
  }
}
