import { createContext, type PropsWithChildren } from 'react'
import { Platform } from 'react-native'
import { Store, useContextSelector, useProviderStore, type StoreContextValue } from '../store'
import type { Navigator, PlatformContextValue } from './types'

/** Without a provider, as in a test of one view, there is nothing of the platform. */
const PlatformContext = createContext<StoreContextValue<PlatformContextValue> | undefined>(
  new Store<PlatformContextValue>({ components: {}, hooks: {}, modules: {} }),
)

export function getPlatformContext() {
  if (!['web', 'android', 'ios'].includes(Platform.OS)) throw new Error('Invalid Platform.OS')
  return PlatformContext
}

export function NativePlatformProvider({
  children,
  components,
  hooks,
  modules,
}: PropsWithChildren<PlatformContextValue>) {
  const { value } = useProviderStore({ components, hooks, modules })
  return <PlatformContext value={value}>{children}</PlatformContext>
}

export const usePlatformContext = <Slice,>(selector: (value: PlatformContextValue) => Slice) =>
  useContextSelector(getPlatformContext(), selector)

export const useModalComponent = () => usePlatformContext(({ components }) => components.Modal)
export const usePositionAwarePortalComponent = () =>
  usePlatformContext(({ components }) => components.PositionAwarePortal)
export const useFocusLockComponent = () => usePlatformContext(({ components }) => components.FocusLock)
export const useAutoFocusInsideComponent = () => usePlatformContext(({ components }) => components.AutoFocusInside)
export const useDocumentPickerModule = () => usePlatformContext(({ modules }) => modules.DocumentPicker)
export const useImagePickerModule = () => usePlatformContext(({ modules }) => modules.ImagePicker)

const useNoNavigation = (): Navigator | undefined => undefined

/** The navigator of the screen that the calling view is on. */
export function useNavigationHook() {
  'use no memo' // The compiler can't see that the provider's function is a hook, which has to run on every drawing.
  const useNavigation = usePlatformContext(({ hooks }) => hooks.useNavigation) ?? useNoNavigation
  return useNavigation()
}
