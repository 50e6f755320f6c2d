export { MfaPrompt } from './components/MfaPrompt'
export { Login } from './Login'
export type { LoginFormValues, LoginResult } from './signIn'
export { useLogin } from './useLogin'
