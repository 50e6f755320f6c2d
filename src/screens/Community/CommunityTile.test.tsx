import { fireEvent, render, screen } from '@testing-library/react-native'
import { TestProviders } from '../../utils/testProviders'
import { CommunityTile } from './CommunityTile'

test('a photo that cannot be loaded makes room for the drawing, and a later one is shown', () => {
  const { rerender } = render(<CommunityTile isLoading={false} image="https://photos/gone.jpg" />, {
    wrapper: TestProviders,
  })
  fireEvent(screen.getByRole('img'), 'error')
  expect(screen.queryByRole('img')).toBeNull()
  rerender(<CommunityTile isLoading={false} image="https://photos/new.jpg" />)
  expect(screen.getByRole('img')).toBeTruthy()
})
