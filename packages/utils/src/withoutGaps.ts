/** A code as it counts: authenticator apps show it in groups, which people copy and type along. */
export const withoutGaps = (code: string) => code.replace(/[\s‐-―-]/g, '')
