/** A code of 6 or 8 characters in two halves, which are easier to read out. */
export const displayAccessCode = (code: string) =>
  code.length === 6 || code.length === 8 ? splitCode(code, code.length) : code

const splitCode = (code: string, length: number) => `${code.slice(0, length / 2)} ${code.slice(length / 2)}`
