/**
 * Ends a `switch` over a closed type: `default: return otherwise(action, state)` doesn't compile while a case is missing. What
 * comes here all the same, from a later platform or a caller without types, gives the second argument.
 */
export const otherwise = <Result>(_rest: never, result: Result): Result => result
