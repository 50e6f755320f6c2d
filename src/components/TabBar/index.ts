export { BottomTabBar } from './BottomTabBar'
export { useNavigation as useBottomTabNavigation } from '@react-navigation/native'
export { CommunityIcon, GridIcon, KeyIcon, SmartHomeIcon, TimerIcon, type TabIconProps } from './icons'
export { TABBAR_HEIGHT, useBottomTabInsets, useFABBottomTabInset } from './insets'
