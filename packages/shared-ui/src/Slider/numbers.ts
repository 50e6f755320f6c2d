/** The nearest number between the two bounds. */
export const clamp = (x: number, low = 0, high = 1) => Math.min(high, Math.max(low, x))

/** Where `x` lies between the two numbers, from 0 to 1. */
export const invlerp = (min: number, max: number, x: number) => clamp((x - min) / (max - min))

/** The number at the fraction `t` of the way from `a` to `b`. */
export const lerp = (a: number, b: number, t: number) => a * (1 - t) + b * t

/** The nearest multiple of the step; without the rest that a sum of tenths leaves, such as 0.30000000000000004. */
export const roundToNearest = (x: number, step: number) => Number((Math.round(x / step) * step).toFixed(10))
