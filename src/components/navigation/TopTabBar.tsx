import { useWebEvent } from '@habitra/hooks'
import { MaterialTopTabBar, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs'
import { useRef } from 'react'
import { Platform, View } from 'react-native'
import { nameTab } from '../TabBar'
import { TopTab, type TopTabProps } from './TopTab'

/** In the browser the arrow keys move from tab to tab, and Enter opens one: by themselves they would scroll the row. */
export function TopTabBar(props: MaterialTopTabBarProps) {
  const bar = useRef<View>(null)
  useWebEvent(bar, 'keydown', (event) => {
    const move = { ArrowLeft: -1, ArrowRight: 1 }[event.key]
    if (!move || !(event.currentTarget instanceof HTMLElement)) return
    event.preventDefault()
    const tabs = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="tab"]')]
    const current = tabs.findIndex((tab) => tab === document.activeElement)
    tabs[(current + move + tabs.length) % tabs.length]?.focus()
  })
  return (
    <View ref={bar}>
      <MaterialTopTabBar
        {...props}
        {...ownTabs}
        descriptors={Platform.OS === 'ios' ? nameTabs(props) : props.descriptors}
      />
    </View>
  )
}

/** Handed on to the row of tabs, though the types don't say so. */
const ownTabs: object = {
  renderTabBarItem: ({ key, ...tab }: TopTabProps & { key: string }) => <TopTab key={key} {...tab} />,
}

/** An iPhone's screen reader knows no tabs: without a word they would pass for mere buttons. */
function nameTabs({ state: { routes }, descriptors }: MaterialTopTabBarProps) {
  const named = { ...descriptors }
  routes.forEach(({ key, name }, index) => {
    const tab = descriptors[key]
    if (!tab) return
    const tabBarAccessibilityLabel = nameTab(tab.options.title ?? name, index + 1, routes.length)
    named[key] = { ...tab, options: { ...tab.options, tabBarAccessibilityLabel } }
  })
  return named
}
