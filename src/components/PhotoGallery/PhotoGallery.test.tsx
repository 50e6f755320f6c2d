import { NavigationContainer } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Dimensions, ScrollView } from 'react-native'
import { TestProviders } from '../../utils/testProviders'
import { createStackNavigator } from '../navigation'
import { PhotoGallery } from '.'

const { Navigator, Screen } = createStackNavigator()
const Amenity = () => <PhotoGallery photos={['pool.jpg', 'sauna.jpg']} style={{ height: 200 }} />

test('over the whole screen the photo opens that was tapped, before the phone has told how large the pages are', () => {
  render(
    <NavigationContainer>
      <Navigator>
        <Screen name="Amenity" component={Amenity} />
      </Navigator>
    </NavigationContainer>,
    { wrapper: TestProviders },
  )
  const inline = screen.getByLabelText('Photos')
  fireEvent(inline, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 300, height: 200 } } })
  fireEvent.scroll(inline, { nativeEvent: { contentOffset: { x: 312, y: 0 } } })
  fireEvent.press(screen.getByRole('button', { name: 'Photo 2 of 2' }))
  const expanded = screen.UNSAFE_getAllByType(ScrollView).at(-1)
  const x = Dimensions.get('window').width + 12
  expect(expanded?.instance.scrollTo).toHaveBeenLastCalledWith({ x, animated: false })
})
