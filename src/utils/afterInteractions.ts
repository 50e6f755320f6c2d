/**
 * Runs the step after the current press has been drawn. The toolkit no longer reports the end of animations: to wait
 * for one, wait for its duration.
 */
export const afterInteractions = (step: () => void) => void setTimeout(step)
