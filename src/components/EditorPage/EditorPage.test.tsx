import { fireEvent, render, screen } from '@testing-library/react-native'
import { TestProviders } from '../../utils/testProviders'
import { TriggerSwipeableListItem } from '.'

test('with a screen reader a row is removed by a button of its own, but not while it cannot be changed', () => {
  const remove = jest.fn()
  const row = (disabled: boolean) => (
    <TriggerSwipeableListItem title="Front Door" onSwipe={remove} screenReaderEnabled disabled={disabled} />
  )
  render(row(true), { wrapper: TestProviders })
  fireEvent.press(screen.getByRole('button', { name: 'Delete Front Door' }))
  expect(remove).toHaveBeenCalledTimes(0)
  screen.rerender(row(false))
  fireEvent.press(screen.getByRole('button', { name: 'Delete Front Door' }))
  expect(remove).toHaveBeenCalledTimes(1)
})
