/*
 * Makes the filters' debug loggers, the second derived from the first.
 */
import { createDebug } from '@habitra/utils'

export const debugFilters = createDebug('te:filters')
export const debugFiltersState = debugFilters.extend('state')
