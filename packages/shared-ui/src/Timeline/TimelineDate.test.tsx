import { ThemeProvider } from '@habitra/tokens'
import { render, screen } from '@testing-library/react-native'
import { kitTexts, KitTextsContext } from '../kitTexts'
import { TimelineDate } from './TimelineDate'
import { TimelineItemTime, TimelineItemTitle } from './TimelineItem'

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 5, 12) }))

test.each([
  ['earlier today', new Date(2024, 2, 5, 0, 1), 'en', undefined, 'Today'],
  ['later today', new Date(2024, 2, 5, 23, 59), 'es', undefined, 'Hoy'],
  ['less than a day ago, but not today', new Date(2024, 2, 4, 23), 'en', undefined, 'Yesterday, March 4 2024'],
  ['the day before in Spanish', new Date(2024, 2, 4), 'es', undefined, 'Ayer, 4 de marzo de 2024'],
  ['two days ago', new Date(2024, 2, 3, 23), 'en', undefined, 'March 3 2024'],
  ["the caller's pattern", new Date(2024, 2, 5), 'en', 'yyyy-MM-dd', '2024-03-05'],
] as const)('%s', (_why, date, language, format, label) => {
  render(
    <KitTextsContext value={{ ...kitTexts, language }}>
      <ThemeProvider>
        <TimelineDate date={date} format={format} />
      </ThemeProvider>
    </KitTextsContext>,
  )
  expect(screen.getByText(label)).toBeTruthy()
})

test('a date that is none leaves the rest of the page', () => {
  render(
    <ThemeProvider>
      <TimelineDate date={new Date('soon')} />
      <TimelineItemTime date={new Date('soon')} />
      <TimelineItemTitle>Front door</TimelineItemTitle>
    </ThemeProvider>,
  )
  expect(screen.getByText(/./)).toHaveTextContent('Front door')
})
