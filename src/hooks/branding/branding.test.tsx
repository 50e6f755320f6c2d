import { act, renderHook, waitFor } from '@testing-library/react-native'
import { useColorScheme } from 'react-native'
import { resetBridges } from '../../bridges/fakes'
import { keyValueStore } from '../../bridges/keyValueStore'
import type { UnitListEntry } from '../../utils/units'
import { getHabitraTheme, useBrandingTheme, useCreateTheme, useUnitCustomBranding } from '.'

const blue = '#0A4F89'
const red = '#E43F1B'
const [gray050, gray100, gray200, gray700, gray900, white] = [
  '#FBFCFD',
  '#EDEFF2',
  '#CCD1D8',
  '#40464E',
  '#1D2025',
  '#FFFFFF',
]
const branding = { colorAliases: { primary: blue, secondary: red }, imageAliases: {} }
const unreadable = { colorAliases: { primary: '0A4F89', secondary: red }, imageAliases: {} }

test.each([
  ['the app has its own colours', undefined, 'light', [gray900, gray900, gray900, gray700]],
  ["a community's colours reach the controls", branding, 'light', [blue, red, blue, `${blue}CC`]],
  ['a colour without its # counts as none', unreadable, 'light', [gray900, red, gray900, gray700]],
  ['in the dark mode the primary colour stays the app’s', branding, 'dark', [white, red, gray050, gray200]],
  [
    'without branding the dark mode has its own secondary colour',
    undefined,
    'dark',
    [white, gray100, gray050, gray200],
  ],
] as const)('%s', (_why, looks, mode, expected) => {
  const { colors, rounding } = getHabitraTheme(looks)(mode, 'android')
  const { primary, secondary, inputStrokeFocused, buttonStrokePrimaryHover } = colors
  expect([primary, secondary, inputStrokeFocused, buttonStrokePrimaryHover]).toEqual(expected)
  expect(rounding).toMatchObject({ md: 8, banner: 12, raisedSurface: 12 })
})

test.each([
  ['the resident’s choice', 'light', 'dark', 'light'],
  ['the phone’s, without a choice', null, 'dark', 'dark'],
  ['light, when nobody says anything', null, undefined, 'light'],
] as const)('the mode is %s', async (_why, chosen, phone, mode) => {
  resetBridges()
  jest.mocked(useColorScheme).mockReturnValue(phone as 'light')
  if (chosen) await keyValueStore.setItem('darkMode', chosen)
  const { result } = renderHook(() => useCreateTheme())
  await waitFor(() => expect(result.current.mode).toBe(mode))
  expect(result.current.navigationTheme.dark).toBe(mode === 'dark')
})

test('a picture that has no address counts as none', () => {
  const { result } = renderHook(() => ({ ...useUnitCustomBranding(), branding: useBrandingTheme()[0] }))
  const custom_branding_config = { image_url: {}, tovrin_logo: { light: { url: 'logo' }, dark: 'https://logo' } }
  act(() => result.current.setUnitCustomBranding({ custom_branding_config } as unknown as UnitListEntry))
  expect(result.current.branding?.imageAliases).toEqual({ tovrin_logo: { dark: 'https://logo' } })
})
