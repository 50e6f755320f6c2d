const units = ['b', 'kb', 'mb', 'gb'] as const

/** "12kb"; nothing for a file whose size isn't known. */
export function formatBytes(bytes: number | undefined) {
  if (!bytes || !Number.isFinite(Number(bytes))) return undefined
  const step = units.findLastIndex((_unit, exponent) => bytes >= 1000 ** exponent)
  return `${Math.round(bytes / 1000 ** Math.max(step, 0))}${units[Math.max(step, 0)]}`
}
