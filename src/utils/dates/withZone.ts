/** The platform leaves the "Z" out of some times in UTC. */
export const withZone = (time: string) => (/(Z|[+-]\d{2}:?\d{2})$/i.test(time) ? time : `${time}Z`)
