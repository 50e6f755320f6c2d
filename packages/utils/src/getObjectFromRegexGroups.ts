/** Names the capture groups of a pattern in their order; a group without text gets the fallback. */
export function getObjectFromRegexGroups<Name extends string>(
  pattern: RegExp,
  text: string,
  names: readonly Name[],
  fallback = '',
): Record<Name, string> {
  const match = text.match(pattern)
  return Object.fromEntries(names.map((name, index) => [name, match?.[index + 1] || fallback])) as Record<Name, string>
}
