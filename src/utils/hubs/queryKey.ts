/** Begins the key of every hub record. */
export const hubQueryKey = ['hub'] as const
