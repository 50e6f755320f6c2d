import { useBanner } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

/** For a step that follows a failed one: the message about that goes once the resident has gone on. */
export function useEarlierFailure() {
  const { clear } = useBanner()
  const { addListener } = useNavigation()
  const withdraw = useEffectEvent(() => clear())
  useEffect(() => addListener('blur', () => withdraw()), [addListener])
}
