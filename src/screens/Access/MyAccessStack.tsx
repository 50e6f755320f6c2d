import { useTheme } from '@habitra/native-ui'
import { useRoute, type RouteProp } from '@react-navigation/native'
import {
  createStackNavigator,
  getStackOptions,
  tabStackTitles,
  type MyAccessRoutes,
  type RouteParams,
} from '../../components/navigation'
import { Code } from './Code'
import { EditAccess } from './guests'
import {
  EnterNewCode,
  NewCodeScreen,
  PickACodeInstructions,
  WaitingForCodeToGenerate,
  WaitingForCodeToReplace,
} from './newCode'
import { StandardHeaderWithOfflineBanner } from './StandardHeaderWithOfflineBanner'

export const MyAccessStackNavigator = createStackNavigator<MyAccessRoutes>()

/** What one person or courier opens the doors with, and all that changes it. */
export function MyAccessStack() {
  const { Navigator, drawScreens } = MyAccessStackNavigator
  const { params } = useRoute<RouteProp<RouteParams, 'MyAccess'>>()
  const titles = tabStackTitles.localeStrings
  const updating = { title: titles.updating_code }
  return (
    <Navigator id="StackNavigator_MyAccess" initialRouteName="Code" screenOptions={getStackOptions(useTheme())}>
      {drawScreens({
        Code: {
          header: (props) => <StandardHeaderWithOfflineBanner {...props} />,
          initialParams: params,
          component: Code,
        },
        EditAccess: { title: titles.edit_guest, component: EditAccess },
        NewCode: { title: titles.get_new_code, component: NewCodeScreen },
        PickACodeInstructions: { title: titles.code_rules, component: PickACodeInstructions },
        EnterNewCode: { title: titles.choose_new_code, component: EnterNewCode },
        WaitingForCodeToGenerate: { ...updating, component: WaitingForCodeToGenerate },
        WaitingForCodeToReplace: { ...updating, component: WaitingForCodeToReplace },
      })}
    </Navigator>
  )
}
