import { lazyScreen } from '../components/LateScreen'
import { Registration, useInviteToken } from './RegistrationScreen'
import { Root } from './Root'
import { RootScreens, RootStackNavigator } from './RootStackNavigator'
import { UpdateRequired, useIsUpdateRequired } from './UpdateRequiredScreen'

const Login = lazyScreen(() => import('./LoginWithPersona'), 'LoginWithPersona')
const { Screen } = RootStackNavigator

export function SignedOutStack() {
  const updateRequired = useIsUpdateRequired()
  const inviteToken = useInviteToken()
  return (
    <RootScreens>
      {updateRequired ? (
        <Screen name="UpdateRequired" component={UpdateRequired} />
      ) : inviteToken ? (
        <Screen
          name="Registration"
          component={Registration}
          navigationKey={inviteToken}
          initialParams={{ inviteToken }}
        />
      ) : (
        <>
          <Screen name="Root" component={Root} options={{ animationTypeForReplace: 'pop' }} />
          <Screen name="Login" component={Login} />
        </>
      )}
    </RootScreens>
  )
}
