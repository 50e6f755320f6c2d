/** Whether one of several reads is under way. */
export const useCoalesceRefreshing = (flags: readonly (boolean | null | undefined)[]): boolean => flags.includes(true)
