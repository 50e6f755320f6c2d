import { createTheme, habitra, shadowAliases, shadowGlobals, type ThemeOptions } from '.'

const build = (options: Omit<ThemeOptions, 'name'>, mode: 'light' | 'dark' = 'light') =>
  createTheme({ name: 'Test', ...options })(mode, 'android')

test('the default theme names 475 colours, and the mode picks among them', () => {
  const light = habitra('light', 'android')
  const dark = habitra('dark', 'android')
  expect(Object.values(light.colors).filter(Boolean)).toHaveLength(475)
  expect([light.colors.textBody, dark.colors.textBody]).toEqual(['#2E3237', '#EDEFF2'])
  expect([light.colors.buttonTextPrimary, dark.colors.buttonTextPrimary]).toEqual(['#FBFCFD', '#1D2025'])
  expect(Object.keys(light.shadows)).toEqual([...shadowGlobals, ...shadowAliases])
  expect(light.fonts.semibold).toEqual({ fontFamily: 'OpenSans-SemiBold' })
  expect(habitra('light', 'web').text.semibold.title.two).toEqual({
    fontSize: 24,
    lineHeight: 32,
    fontFamily: "'Open Sans', sans-serif",
    fontWeight: '600',
  })
})

test('each call builds a theme of its own', () => {
  habitra('light', 'ios').colors.primary = 'spoilt'
  habitra('light', 'ios').spacing.md = -1
  expect(habitra('light', 'ios')).toEqual(habitra('light', 'ios'))
  expect(habitra('light', 'ios').colors.primary).toBe('#1D2025')
  expect(habitra('light', 'ios').spacing.md).toBe(16)
})

describe('a changed colour reaches what is made of it', () => {
  const green = '#0A8930'

  test.each<[string, Omit<ThemeOptions, 'name'>, object]>([
    [
      'from the palette up, also over what the base theme had chosen',
      {
        extend: createTheme({ name: 'Base', customColorAliases: () => ({ primary: '#123456' }) }),
        customDerivedColors: () => ({ gray900: green }),
      },
      { primary: green, textTitle: green, buttonBackgroundPrimary: green },
    ],
    [
      'from an alias to the controls',
      { customColorAliases: () => ({ primary: green }) },
      { gray900: '#1D2025', buttonBackgroundPrimary: green, inputStrokeFocused: green },
    ],
    [
      'but an alias of a control gives way to the control’s own colour',
      { customColorAliases: () => ({ buttonBackgroundMuted: green }) },
      { buttonBackgroundMuted: '#EDEFF2' },
    ],
    [
      'while the base theme’s colours stay where nothing changes them',
      { extend: createTheme({ name: 'Base', customColorComponentAliases: () => ({ inputStroke: green }) }) },
      { inputStroke: green, primary: '#1D2025' },
    ],
  ])('%s', (_what, options, colors) => {
    expect(build(options).colors).toMatchObject(colors)
  })
})

test('radii and distances named by use follow their step, unless they are set themselves', () => {
  const base = createTheme({ name: 'Base', customRoundingGlobals: () => ({ md: 8 }) })
  expect(build({ extend: base }).rounding).toMatchObject({ md: 8, banner: 8, raisedSurface: 8 })
  expect(build({ extend: base, customRoundingAliases: ({ xxl }) => ({ banner: xxl }) }).rounding).toMatchObject({
    banner: 12,
    raisedSurface: 8,
  })
  expect(build({ customSpacingGlobals: () => ({ sm: 1, xl: 2 }) }).spacing).toMatchObject({
    cardGap: 1,
    cardPadding: 2,
    raisedSurfacePadding: 16,
  })
})

test('shadows take the finished colours; the settings of a base theme are not inherited', () => {
  const base = createTheme({ name: 'Base', config: { capitalizeButtonLabel: false } })
  const theme = build({ extend: base, config: { addDrawerDividers: false } })
  expect(theme.config).toEqual({ capitalizeButtonLabel: true, addDrawerDividers: false })
  expect(build({ customDerivedColors: () => ({ gray950: '#0A8930' }) }, 'dark').shadows.tile).toMatchObject({
    shadowColor: '#0A8930',
    shadowOpacity: 1,
    shadowRadius: 0,
  })
})
