/** The US layout for bare digits; a longer text counts as laid out already and stays as it is. */
export function formatPhone<Text extends string | null | undefined>(phone: Text): Text | string {
  if (!phone || phone.length > 11) return phone
  // With eleven digits the first is the calling code.
  const digits = phone.replace(/\D/g, '').replace(/^1(?=\d{10}$)/, '')
  return `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6)}`
}
