/*
 * Gives the header's back button and Android's hardware back the same way out of the set-up.
 * onboarding is asked before isModal, and without parameters the way leads to returnToHub.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'
import { useHeaderLeftBack } from '../../components/HeaderOptions'
import type { NetworkSetupParams } from '../../components/navigation'
import { returnTo } from '../../utils/returnTo'

export const returnToHub = () =>
  returnTo('TabNavigator', {
    screen: 'SmartHomeNavigator',
    params: { screen: 'SmartHome', params: { screen: 'Hub' } },
  })

/** Back leaves the set-up for where its parameters say. */
export function useNetworkCustomBack({ onboarding, isModal }: NetworkSetupParams = {}) {
  const { dispatch, goBack } = useNavigation()
  const isFocused = useIsFocused()
  const leave = () => {
    if (onboarding) dispatch(returnTo('TabNavigator', { screen: 'HomeNavigator' }))
    else if (isModal) goBack()
    else dispatch(returnToHub())
  }
  useHeaderLeftBack({ onPress: leave })

  // Lets the listener call the latest leave without subscribing again at every render.
  const onBackButton = useEffectEvent(leave)
  useEffect(() => {
    // Back listeners are shared by the whole app, so a screen lying under another must not keep
    // its own.
    if (!isFocused) return
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      onBackButton()
      return true
    })
    return () => subscription.remove()
  }, [isFocused])
}
