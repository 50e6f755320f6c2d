import { Button, VStack } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { auth } from '../../utils/strings'
import { PaginationDots } from './PaginationDots'

/** How many pages the tour before the first sign-in has. */
export const NUM_PUBLIC_TOUR_SCREENS = 5

/** Lies over all pages of the tour; `index` is the page in view, counted from 0. */
export function TourFooter({ index }: { index: number }) {
  const { bottom } = useSafeAreaInsets()
  const { navigate } = useNavigation()
  return (
    <VStack spacing={20} style={{ position: 'absolute', bottom, left: 0, right: 0 }}>
      <PaginationDots activeIndex={index} num={NUM_PUBLIC_TOUR_SCREENS} />
      <Button onPress={() => navigate('Login')} style={{ margin: 16, marginBottom: 32 }}>
        {auth.localeStrings.sign_in}
      </Button>
    </VStack>
  )
}
