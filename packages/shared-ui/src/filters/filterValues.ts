/*
 * Reads the untyped value of an entry as the kind that is asked for. A missing entry or an unfit
 * value gives undefined, `false` or an empty list, so callers need no checks of their own.
 */
import type { SelectOption } from '@habitra/hooks'
import type { DateRange } from './dateControls'
import type { FilterStateEntry } from './types'

// The state may come from outside: a value of another kind counts as none.

export const getText = (filter?: FilterStateEntry) =>
  typeof filter?.value === 'string' || typeof filter?.value === 'number' ? String(filter.value) : undefined

/**
 * `Number.isFinite` converts nothing: the string `'5'` counts as none, like `NaN`, while `0` is
 * kept.
 */
export const getNumber = (filter?: FilterStateEntry) =>
  Number.isFinite(filter?.value) ? Number(filter?.value) : undefined

export const isOn = (filter?: FilterStateEntry) => filter?.value === true

/**
 * An invalid date is still a `Date`, so its time has to be checked as well.
 */
const toDate = (value: unknown) => (value instanceof Date && !Number.isNaN(value.getTime()) ? value : undefined)

export const getDate = (filter?: FilterStateEntry) => toDate(filter?.value)

/**
 * Each end is checked by itself: a valid start beside the text `'soon'` gives the start and
 * undefined.
 */
export const getDateRange = (filter?: FilterStateEntry): DateRange =>
  Array.isArray(filter?.value) ? [toDate(filter.value[0]), toDate(filter.value[1])] : []

/**
 * `value` may be anything, even undefined, as long as the key is there.
 */
const isOption = (value: unknown): value is SelectOption =>
  typeof value === 'object' && value !== null && 'label' in value && typeof value.label === 'string' && 'value' in value

export const getOptions = (filter?: FilterStateEntry): SelectOption[] =>
  Array.isArray(filter?.value) ? filter.value.filter(isOption) : []
