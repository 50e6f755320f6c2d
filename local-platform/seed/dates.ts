const hour = 3_600_000

/** Moments relative to now, so that the seeded data never grows old. */
export const hoursAgo = (hours: number) => new Date(Date.now() - hours * hour).toISOString()
export const hoursAhead = (hours: number) => hoursAgo(-hours)
export const daysAgo = (days: number) => hoursAgo(days * 24)
