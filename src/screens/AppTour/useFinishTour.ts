import { useNavigation } from '@react-navigation/native'
import type { AppTourSource } from '../../components/navigation'
import { useSetOnboarded } from '../../utils/storage'
import { useSetTourDismissed } from './progress'

/** Gives what leaves the tour for good, back to where it was opened or to the home. */
export function useFinishTour(source: AppTourSource) {
  const { goBack, navigate } = useNavigation()
  const { mutateAsync: setOnboarded } = useSetOnboarded()
  const { mutateAsync: setTourDismissed } = useSetTourDismissed()

  return async () => {
    if (source === 'about') return goBack()
    // Should the phone not store it, the tour comes once more: no reason to keep the resident here.
    await setOnboarded(true).catch(() => undefined)
    await setTourDismissed(true).catch(() => undefined)
    navigate('TabNavigator', { screen: 'HomeNavigator' }, { merge: true, pop: true })
  }
}
