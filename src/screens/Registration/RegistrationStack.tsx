import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { createStackNavigator, type RegistrationRoutes, type RouteParams } from '../../components/navigation'
import { useAuthState } from '../../utils/authentication'
import { Splash } from './components/Splash'
import { Preferences } from './Preferences'
import { SignUp } from './SignUp'

const { Navigator, drawScreens } = createStackNavigator<RegistrationRoutes>()

/** From an invitation to a resident who is signed in. It ends when the invitation's link is dropped. */
export function RegistrationStack() {
  const { params } = useRoute<RouteProp<RouteParams, 'Registration'>>()
  const state = useAuthState()
  const [firstState] = useState(state)
  // A sign-out mounts everything anew, on an iPhone some time after its end: whatever was typed until then would be lost.
  if (state === 'UNAUTHENTICATING' || state !== firstState) return <Splash />
  return (
    <Navigator initialRouteName="SignUp" screenOptions={{ headerShown: false, gestureEnabled: false }}>
      {drawScreens({
        SignUp: { initialParams: params, component: SignUp },
        Preferences: { initialParams: { email: '', password: '' }, component: Preferences },
      })}
    </Navigator>
  )
}
