import { useTheme } from '@habitra/native-ui'
import {
  createStackNavigator,
  getStackOptions,
  tabStackTitles,
  type GuestAccessRoutes,
} from '../../../components/navigation'
import { common } from '../../../utils/strings'
import { NewAccess } from './NewAccess'
import { NewGuestCode } from './NewGuestCode'

const { Navigator, drawScreens } = createStackNavigator<GuestAccessRoutes>()

/** Gives a guest a code: first of which kind, then to whom. */
export const GuestAccessStack = () => (
  <Navigator initialRouteName="NewGuestCode" screenOptions={getStackOptions(useTheme())}>
    {drawScreens({
      NewGuestCode: { title: tabStackTitles.localeStrings.new_guest_code, component: NewGuestCode },
      NewAccess: { title: common.localeStrings.new_access, component: NewAccess },
    })}
  </Navigator>
)
