/** Milliseconds until a slow phone, too, has drawn its answer to a press. */
const answerTime = 30

/**
 * Runs the step after the current press has been drawn; the returned function calls it off. The toolkit no longer reports
 * the end of animations: to wait for one, wait for its duration.
 */
export function afterInteractions(step: () => void) {
  const timer = setTimeout(step, answerTime)
  return () => clearTimeout(timer)
}
