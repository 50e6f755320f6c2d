import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { shouldPromptForReview } from './promptRule'
import { requestInAppReview } from './requestInAppReview'
import { useTrackAppReviewResponse } from './state'
import { useCurrentTime } from './time'

/** Asks for a review in the app's store when the screen gains the focus and the resident has used enough of the app. */
export function useAppReviewPrompt() {
  const [state, trackAppReviewResponse] = useTrackAppReviewResponse()
  const getTime = useCurrentTime()

  useFocusEffect(
    // `useFocusEffect` runs again for every new function.
    useCallback(() => {
      if (!state || !shouldPromptForReview(getTime(), state)) return
      requestInAppReview().then(trackAppReviewResponse, (error) =>
        console.warn('Failed to request in-app review', error),
      )
    }, [state, getTime, trackAppReviewResponse]),
  )
  return state
}
