import { lazyScreen } from '../components/LateScreen'
import type { SignedOutRoutes } from '../components/navigation'
import { Registration, useInviteToken } from './RegistrationScreen'
import { Root } from './Root'
import { RootScreens, RootStackNavigator } from './RootStackNavigator'
import { UpdateRequired, useIsUpdateRequired } from './UpdateRequiredScreen'

const Login = lazyScreen(() => import('./LoginWithPersona'), 'LoginWithPersona')

export function SignedOutStack() {
  const updateRequired = useIsUpdateRequired()
  const inviteToken = useInviteToken()
  const isInvited = !updateRequired && Boolean(inviteToken)
  const isAtLogin = !updateRequired && !isInvited
  return (
    <RootScreens>
      {RootStackNavigator.drawScreens<SignedOutRoutes>({
        UpdateRequired: updateRequired && { component: UpdateRequired },
        Registration: isInvited && {
          navigationKey: inviteToken,
          initialParams: { inviteToken },
          component: Registration,
        },
        Root: isAtLogin && { animationTypeForReplace: 'pop', component: Root },
        Login: isAtLogin && { component: Login },
      })}
    </RootScreens>
  )
}
