/** Corner radii in layout units. */
export const roundingGlobals = { sm: 2, md: 4, lg: 8, xl: 10, xxl: 12 }

export const createRoundingGlobals = () => roundingGlobals

/** Named by use: a theme that changes `md` moves every banner and raised surface with it. */
export const createRoundingAliases = ({ md }: typeof roundingGlobals) => ({ banner: md, raisedSurface: md })

export const createRounding = () => ({ ...roundingGlobals, ...createRoundingAliases(roundingGlobals) })

export type ThemeRounding = ReturnType<typeof createRounding>
