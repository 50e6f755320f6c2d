import { PersonaContextProvider } from '../hooks/persona'
import { Login } from '../screens/Login'

/** The sign-in screen tells of trouble with what a home has, which nobody's home has yet. */
export const LoginWithPersona = () => (
  <PersonaContextProvider>
    <Login />
  </PersonaContextProvider>
)
