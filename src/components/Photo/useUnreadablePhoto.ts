import { useEffect, useState } from 'react'
import { addEventListener } from '../../utils/connectivity'

/** Whether a photo can't be loaded, as its `onError` has told. Once the network is back it is tried again. */
export function useUnreadablePhoto(uri: string | undefined) {
  const [unreadable, setUnreadable] = useState<string>()
  useEffect(
    () =>
      addEventListener((online) => {
        if (online) setUnreadable(undefined)
      }),
    [],
  )
  return { isUnreadable: uri !== undefined && uri === unreadable, onError: () => setUnreadable(uri) }
}
