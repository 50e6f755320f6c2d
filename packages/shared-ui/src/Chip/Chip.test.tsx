import { Check } from '@habitra/icons'
import { habitra, ThemeProvider, type ThemeColor } from '@habitra/tokens'
import { render, screen } from '@testing-library/react-native'
import { Chip } from './Chip'
import { getChipColors } from './chipColors'

const { colors } = habitra('light', 'android')

test.each<
  [string, Parameters<typeof getChipColors>[0], keyof ReturnType<typeof getChipColors>, ThemeColor | undefined]
>([
  ['the text on a strong colour is light', { color: 'success', colors }, 'textColor', 'primaryInverse'],
  ['but not on yellow', { color: 'warning', colors }, 'textColor', 'gray900'],
  ['nor in a badge in that colour', { color: 'warning', variation: 'muted', colors }, 'badgeContentColor', 'gray900'],
  [
    'errors can be read on their muted ground',
    { color: 'error', variation: 'muted', colors },
    'textColor',
    'errorSecondary',
  ],
  ['knowledge is info', { color: 'knowledge', variation: 'muted', colors }, 'backgroundColor', 'infoMutedBackground'],
  ['most families have no inverse colour for badges', { color: 'teal', colors }, 'badgeColor', undefined],
  ['disabled wins', { color: 'error', disabled: true, colors }, 'textColor', 'textDisabled'],
])('%s', (_why, look, part, name) => {
  expect(getChipColors(look)[part]).toBe(name && colors[name])
})

test('a chip is a button only when it has something to do; its cross stands alone', () => {
  render(
    <ThemeProvider>
      <Chip>Offline</Chip>
      <Chip removable iconRight={Check} onPress={jest.fn()}>
        Kitchen
      </Chip>
    </ThemeProvider>,
  )
  expect(screen.getAllByRole('button')).toEqual([screen.getByRole('button', { name: 'Kitchen' })])
  expect(screen.getByTestId('removable', { includeHiddenElements: true })).toBeOnTheScreen()
  expect(screen.queryByTestId('iconRight')).toBeNull()
})
