import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Photo } from '.'
import { connectivity } from '../../bridges/connectivity/fake'
import { TestProviders } from '../../utils/testProviders'

test('a photo that cannot be loaded makes room for a sign, and a later one is shown', () => {
  const show = (uri: string) => <Photo uri={uri} role="img" aria-label="Pool" style={{ width: 80, height: 80 }} />
  const { rerender } = render(show('https://photos/gone.jpg'), { wrapper: TestProviders })
  fireEvent(screen.getByRole('img', { name: 'Pool' }), 'error')
  expect(screen.getByRole('img', { name: 'Pool' })).not.toHaveProp('source')
  rerender(show('https://photos/new.jpg'))
  expect(screen.getByRole('img', { name: 'Pool' })).toHaveProp('source')
})

test('a photo that failed while the phone was offline is loaded once the network is back', () => {
  render(<Photo uri="https://photos/pool.jpg" role="img" aria-label="Pool" style={{}} />, { wrapper: TestProviders })
  act(() => connectivity.changes.raise(false))
  fireEvent(screen.getByRole('img', { name: 'Pool' }), 'error')
  expect(screen.getByRole('img', { name: 'Pool' })).not.toHaveProp('source')
  act(() => connectivity.changes.raise(true))
  expect(screen.getByRole('img', { name: 'Pool' })).toHaveProp('source')
})
