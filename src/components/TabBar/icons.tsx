import {
  Community,
  CommunityBold,
  Grid,
  GridBold,
  Key,
  KeyBold,
  SmartHome,
  SmartHomeBold,
  Timer,
  TimerBold,
  type IconComponent,
  type IconProps,
} from '@habitra/icons'

/** What the tab bar gives the icon of a tab. */
export interface TabIconProps extends IconProps {
  focused: boolean
}

const createTabIcon = (Plain: IconComponent, Focused: IconComponent) =>
  function TabIcon({ focused, ...props }: TabIconProps) {
    return focused ? <Focused {...props} /> : <Plain {...props} />
  }

export const GridIcon = createTabIcon(Grid, GridBold)
export const SmartHomeIcon = createTabIcon(SmartHome, SmartHomeBold)
export const KeyIcon = createTabIcon(Key, KeyBold)
export const CommunityIcon = createTabIcon(Community, CommunityBold)
export const TimerIcon = createTabIcon(Timer, TimerBold)
