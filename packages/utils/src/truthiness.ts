/** The value when the condition is truthy, for members of a style or record that may be missing. */
export const ifNotUndefined = <T>(condition: unknown, value: T): T | undefined => (condition ? value : undefined)

/** Whether a value is missing or empty. Unlike in a plain condition 0 is a value and an empty list is none. */
export function isFalsey(value: unknown): boolean {
  if (typeof value === 'number') return Number.isNaN(value)
  if (Array.isArray(value)) return value.length === 0
  return !value
}

export const isTruthy = (value: unknown): boolean => !isFalsey(value)
