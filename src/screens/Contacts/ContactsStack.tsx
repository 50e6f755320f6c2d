import { useTheme } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import {
  createStackNavigator,
  getStackOptions,
  type ContactsRoutes,
  type RouteParams,
} from '../../components/navigation'
import { common } from '../../utils/strings'
import { Contacts } from './Contacts'
import { ImportContacts } from './ImportContacts'

export const ContactsStackNavigator = createStackNavigator<ContactsRoutes>()

/** Whom the resident knows, for the form of a guest's code. */
export function ContactsStack() {
  const { Navigator, drawScreens } = ContactsStackNavigator
  const { params } = useRoute<RouteProp<RouteParams, 'ContactsModal'>>()
  const { contacts, import_contacts } = common.localeStrings
  return (
    <Navigator initialRouteName={params.initialScreen} screenOptions={getStackOptions(useTheme())}>
      {drawScreens({
        Contacts: { title: contacts, initialParams: params, component: Contacts },
        ImportContacts: { title: import_contacts, initialParams: params, component: ImportContacts },
      })}
    </Navigator>
  )
}
