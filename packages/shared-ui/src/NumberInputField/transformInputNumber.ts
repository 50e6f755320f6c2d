/** Leaves of a typed or pasted text the number that it begins with, however far that is typed. */
export function transformInputNumber(text: string, { decimal = true, preserveLeadingZeros = false } = {}) {
  const cleaned = text.replace(decimal ? /[^-\d.]/g : /[^-\d]/g, '')
  const [number = ''] = /^-?\d*\.?\d*/.exec(cleaned) ?? []
  return preserveLeadingZeros ? number : number.replace(/^(-?)0+(?=\d)/, '$1')
}
