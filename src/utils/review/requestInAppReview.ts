import { review } from '../../bridges/review'

let running: Promise<void> | undefined

/** Asks the phone for its review dialog. Resolves also when the phone has none; whether it shows is the store's decision. */
export async function requestInAppReview() {
  if (!(await review.isAvailable())) return
  running ??= review.request().finally(() => {
    running = undefined
  })
  return running
}
