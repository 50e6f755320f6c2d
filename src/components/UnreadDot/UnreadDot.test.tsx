import { useTheme } from '@habitra/native-ui'
import { render, screen } from '@testing-library/react-native'
import { StyleSheet, View } from 'react-native'
import { TestProviders } from '../../utils/testProviders'
import { UnreadDot } from './UnreadDot'

const Card = () => <View testID="card" style={useTheme().shadows.card} />

test('on Android, too, the dot shows on the card that it marks', () => {
  render(
    <TestProviders>
      <UnreadDot testId="dot" />
      <Card />
    </TestProviders>,
  )
  const [dot, card] = ['dot', 'card'].map((id) => StyleSheet.flatten(screen.getByTestId(id).props.style).elevation)
  expect(dot).toBeGreaterThan(card)
})
