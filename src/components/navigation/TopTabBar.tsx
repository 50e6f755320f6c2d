import { useWebEvent } from '@habitra/hooks'
import { MaterialTopTabBar, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs'
import { useRef } from 'react'
import { View } from 'react-native'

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
      <MaterialTopTabBar {...props} />
    </View>
  )
}
