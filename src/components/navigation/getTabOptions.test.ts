import { getHabitraTheme } from '../../hooks/branding'
import { getTabOptions } from '.'

const branding = { colorAliases: { secondary: '#E43F1B' }, imageAliases: {} }

test.each([
  ['the app’s own mark, and swiping', undefined, undefined, 'turquoise500', 'flex'],
  ['a mark in the community’s colour', branding, {}, 'secondary', 'flex'],
  ['no bar for a single tab', undefined, { hideSingleTab: true }, 'turquoise500', 'none'],
] as const)('tabs at the top have %s', (_why, looks, options, color, display) => {
  const theme = getHabitraTheme(looks)('light', 'android')
  expect(getTabOptions({ branding: looks, theme, options })).toMatchObject({
    swipeEnabled: true,
    tabBarStyle: { display },
    tabBarIndicatorStyle: { backgroundColor: theme.colors[color] },
  })
})
