import { NativePlatformProvider, type Navigator, type PlatformContextValue } from '@habitra/shared-ui'
import {
  useNavigation as useToolkitNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import { Modal } from '../Modal'

/** What the phone has of a platform's parts; the pickers come from the app, which may also bring its own modal layer. */
export const PlatformProvider = ({
  components = { Modal },
  modules = {},
  children,
}: PropsWithChildren<Partial<Pick<PlatformContextValue, 'components' | 'modules'>>>) => (
  <NativePlatformProvider components={components} modules={modules} hooks={hooks}>
    {children}
  </NativePlatformProvider>
)

const hooks = { useNavigation }

function useNavigation(): Navigator & { goBack: () => void } {
  const { navigate, goBack } = useToolkitNavigation<NavigationProp<ParamListBase>>()
  return { navigate: (route, params) => navigate(route, params), goBack }
}
