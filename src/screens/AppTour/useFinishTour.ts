import { useNavigation } from '@react-navigation/native'
import type { AppTourSource } from '../../components/navigation'
import { useSetOnboarded, useSetTourDismissed } from '../../utils/storage'

/** Returns a function that ends the tour and leads back to where it was opened, or to the home screen. */
export function useFinishTour(source: AppTourSource) {
  const { goBack, navigate } = useNavigation()
  const { mutateAsync: setOnboarded } = useSetOnboarded()
  const { mutateAsync: setTourDismissed } = useSetTourDismissed()

  return async () => {
    if (source === 'about') return goBack()
    // If the phone can't store it, the tour comes once more: no reason to keep the resident here.
    await setOnboarded(true).catch(() => undefined)
    await setTourDismissed(true).catch(() => undefined)
    navigate('TabNavigator', { screen: 'HomeNavigator' }, { merge: true, pop: true })
  }
}
