import type { CommunityTabRoutes } from './routes'
import { returnTo } from '../../utils/returnTo'

/** Closes all that has opened above the list of amenities or of reservations; without parameters it shows what it did. */
export const returnToAmenities = (params: CommunityTabRoutes['Amenities'] = {}) =>
  returnTo('TabNavigator', {
    screen: 'CommunityNavigator',
    params: { screen: 'Community', params: { screen: 'Amenities', params } },
  })
