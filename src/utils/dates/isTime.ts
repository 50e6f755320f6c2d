import { isValid, parseISO } from 'date-fns'

/** Whether it is a time as the platform writes them. */
export const isTime = (value: unknown) => typeof value === 'string' && isValid(parseISO(value))
