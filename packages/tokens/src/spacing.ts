/** Distances in layout units. */
export const spacingGlobals = {
  xxxs: 2,
  xxs: 4,
  xss: 6,
  xs: 8,
  sm: 12,
  md: 16,
  lg: 20,
  xl: 24,
  xxl: 32,
  xxxl: 40,
  narrow: 10,
  wide: 18,
}

export const createSpacingGlobals = () => spacingGlobals

/** Named by use: a theme that changes `md` moves the padding of every raised surface with it. */
export const createSpacingAliases = ({ md, sm, xl }: typeof spacingGlobals) => ({
  raisedSurfacePadding: md,
  cardGap: sm,
  cardPadding: xl,
})

export const createSpacing = () => ({ ...spacingGlobals, ...createSpacingAliases(spacingGlobals) })

export type ThemeSpacing = ReturnType<typeof createSpacing>
