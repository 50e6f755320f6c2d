import { PersonaContextProvider } from '../hooks/persona'
import { Login } from '../screens/Login'

/** The status banners on the sign-in screen ask what the home has, which takes a persona. */
export const LoginWithPersona = () => (
  <PersonaContextProvider>
    <Login />
  </PersonaContextProvider>
)
