import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Collapsible } from '.'

test('the resident and the caller open and close it, and only the resident is reported', () => {
  const setExpanded = jest.fn()
  const toElement = (expanded: boolean) => <Collapsible expanded={expanded} setExpanded={setExpanded} />
  const { rerender } = render(toElement(false), { wrapper: ThemeProvider })
  rerender(toElement(true))
  expect(setExpanded).not.toHaveBeenCalled()
  fireEvent.press(screen.getByRole('button', { name: 'View Less', expanded: true }))
  fireEvent.press(screen.getByRole('button', { name: 'View More', expanded: false }))
  expect(setExpanded.mock.calls).toEqual([[false], [true]])
})
