import { render, screen } from '@testing-library/react-native'
import { TestProviders } from '../../utils/testProviders'
import { Avatar } from '.'

test.each([
  ['x-small', '👩‍🚒'],
  ['small', '👩‍🚒Z'],
] as const)('an emoji among the initials stays whole, and counts as one (%s)', (size, shown) => {
  render(<Avatar text="👩‍🚒zo" size={size} />, { wrapper: TestProviders })
  expect(screen.getByText(shown, { includeHiddenElements: true })).toBeTruthy()
})
