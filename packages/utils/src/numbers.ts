/** At least two characters, with zeros in front: the parts of a date or a time. */
export const padNumber = (value: number | string): string => String(value).padStart(2, '0')

/** Cut after the second decimal, but from a rounded third: 0.57 × 10 is a hair less than 5.7. */
const toTwoDecimals = (amount: number) => amount.toFixed(3).slice(0, -1)

/** The amount after one more typed digit. With decimals the digits enter from the right, as on a till. */
export function addNumberValue(digit: string, amount: string, decimal = true): string {
  if (!decimal) return amount === '0' ? digit : amount + digit
  return toTwoDecimals(Number(amount) === 0 ? Number(digit) / 100 : Number(amount + digit) * 10)
}

/** The amount after one backspace, or nothing once there is nothing left to take away. */
export function removeNumberValue(amount: string, decimal = true): string | undefined {
  if (!amount) return undefined
  if (!decimal) return amount.slice(0, -1)
  return Number(amount) === 0 ? undefined : toTwoDecimals(Number(amount) / 10)
}
