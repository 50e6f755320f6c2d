import { NavigationContainer } from '@react-navigation/native'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { residents, units, type Platform } from '../../../local-platform'
import { analytics } from '../../bridges/analytics/fake'
import { createStackNavigator } from '../../components/navigation'
import { PersonaContext, type Persona } from '../../hooks/persona'
import { enterHome } from '../../utils/testHome'
import { TestProviders } from '../../utils/testProviders'
import { Feedback } from './Feedback'

let platform: Platform
beforeAll(async () => {
  platform = await enterHome(residents.ben, units.everything)
})

const { Navigator, Screen } = createStackNavigator()

test('an opinion is sent with its stars, and kept until it has arrived', async () => {
  render(
    <TestProviders>
      <PersonaContext value={{} as Persona}>
        <NavigationContainer>
          <Navigator>
            <Screen name="Feedback" component={Feedback} />
          </Navigator>
        </NavigationContainer>
      </PersonaContext>
    </TestProviders>,
  )
  const feedback = await screen.findByLabelText(/^Feedback/)
  const submit = () => fireEvent.press(screen.getByRole('button', { name: 'Submit feedback' }))
  const pressStar = (star: number) => fireEvent.press(screen.getByRole('radio', { name: `Star Rating, ${star} stars` }))
  const sent = () => platform.received({ on: 'POST /v1/units/*/feedback' }).map(({ body }) => body)

  for (const [text, message] of [
    ['  \n ', 'Feedback is a required field'],
    ['\nNice', 'Feedback is a required field'],
    ['x'.repeat(501), 'Feedback must be at most 500 characters'],
  ] as const) {
    fireEvent.changeText(feedback, text)
    submit()
    expect(await screen.findByText(message)).toBeTruthy()
  }
  fireEvent.changeText(feedback, '  Nice')
  pressStar(3)
  pressStar(3)
  platform.addFault({ on: 'POST /v1/units/*/feedback', status: 500, times: 1 })
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  submit()
  expect(await screen.findByText('Error submitting feedback')).toBeTruthy()
  platform.addFault({ on: 'POST /v1/units/*/feedback', cutOff: true, times: 1 })
  submit()
  expect(await screen.findByText(/may arrive twice/)).toBeTruthy()
  warn.mockRestore()

  pressStar(4)
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('Star Rating, 4 stars')
  submit()
  expect(await screen.findByText('Thank you for your feedback!')).toBeTruthy()
  expect(sent()).toEqual([
    expect.objectContaining({ message: '  Nice', star_rating: null }),
    expect.objectContaining({ star_rating: null }),
    expect.objectContaining({ message: '  Nice', star_rating: 4, device_model: 'Pixel 9' }),
  ])
  await waitFor(() => expect(analytics.state.events.filter(({ name }) => name === 'feedback_rating')).toHaveLength(1))
})
