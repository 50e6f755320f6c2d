import { lazyScreen } from '../components/LateScreen'
import { Root } from './Root'
import { RootScreens, RootStackNavigator } from './RootStackNavigator'
import { UpdateRequired, useIsUpdateRequired } from './UpdateRequiredScreen'

const Login = lazyScreen(() => import('./LoginWithPersona'), 'LoginWithPersona')
const { Screen } = RootStackNavigator

export function SignedOutStack() {
  const updateRequired = useIsUpdateRequired()
  return (
    <RootScreens>
      {updateRequired ? (
        <Screen name="UpdateRequired" component={UpdateRequired} />
      ) : (
        <>
          <Screen name="Root" component={Root} options={{ animationTypeForReplace: 'pop' }} />
          <Screen name="Login" component={Login} />
        </>
      )}
    </RootScreens>
  )
}
