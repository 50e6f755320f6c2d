export interface StepOptions {
  /** What one press adds or takes away. */
  steps?: number
  /** 0 is no limit, and neither is `maxValue` 0. */
  minValue?: number
  maxValue?: number
}

/** The value one step on, or nothing where that would pass a limit. Down from nothing or 0 it stays at 0. */
export function getNextValue(
  value: number | undefined,
  direction: 1 | -1,
  { steps = 1, minValue, maxValue }: StepOptions,
): number | undefined {
  // 0.1 + 0.2 is a hair more than 0.3.
  const next = value ? Number((value + direction * steps).toFixed(10)) : Math.max(direction * steps, 0)
  const isPastLimit = direction < 0 ? minValue && next < minValue : maxValue && next > maxValue
  return isPastLimit ? undefined : next
}
