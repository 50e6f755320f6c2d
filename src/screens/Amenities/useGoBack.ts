import { useNavigation } from '@react-navigation/native'
import { returnToAmenities, type CommunityTabRoutes } from '../../components/navigation'

/** Returns a function that goes back or, where nothing lies below, to the community's amenities. */
export function useGoBack(params?: CommunityTabRoutes['Amenities']) {
  const { canGoBack, goBack, dispatch } = useNavigation()
  return () => {
    if (canGoBack()) goBack()
    else dispatch(returnToAmenities(params))
  }
}
