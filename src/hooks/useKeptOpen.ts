import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'

/** While the caller is open, a swipe doesn't close the sheet that it is a page of, as it would without a question. */
export function useKeptOpen() {
  const { getParent } = useNavigation()
  useEffect(() => {
    const around = getParent()
    around?.setOptions({ gestureEnabled: false })
    return () => around?.setOptions({ gestureEnabled: true })
  }, [getParent])
}
