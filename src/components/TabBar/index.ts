export { BottomTabBar } from './BottomTabBar'
export { useNavigation as useBottomTabNavigation } from '@react-navigation/native'
export { CommunityIcon, GridIcon, KeyIcon, SmartHomeIcon, TimerIcon, type TabIconProps } from './icons'
export { keepFocusBetween, TABBAR_HEIGHT, useBottomTabInsets, useFABBottomTabInset } from './insets'
