/**
 * Runs the step once what the press of the moment has caused is drawn. The toolkit tells no more when an animation ends:
 * whoever has to wait for one waits for its length.
 */
export const afterInteractions = (step: () => void) => void setTimeout(step)
