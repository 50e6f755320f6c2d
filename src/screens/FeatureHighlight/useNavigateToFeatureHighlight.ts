import { keepTrying } from '@habitra/utils'
import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useAreTermsDue } from '../../hooks/profile'
import { useDueHighlight, type Highlight } from './seen'

/**
 * Opens what the resident hasn't seen yet over the dashboard, one after the other. Returns whether the dashboard is in
 * front, and stays there.
 */
export function useNavigateToFeatureHighlight() {
  const { navigate } = useNavigation()
  const due = useDueHighlight()
  const isFocused = useIsFocused()
  const areTermsDue = useAreTermsDue() // Their dialog comes first.
  const type = isFocused && !areTermsDue ? due : undefined
  const open = useEffectEvent((type: Highlight) => navigate('FeatureHighlight', { type }))
  useEffect(() => {
    if (!type) return
    let isCurrent = true
    void loadScreen().then(() => {
      if (isCurrent) open(type)
    })
    return () => {
      isCurrent = false
    }
  }, [type])
  return type === null
}

/** Ahead of its opening: a screen that can't be loaded would keep the resident from the lock. */
const loadScreen = () => keepTrying(() => import('./FeatureHighlightScreen'))
