import type { ParamListBase } from '@react-navigation/native'
import {
  createNativeStackNavigator,
  type NativeStackNavigationProp,
  type NativeStackTypeBag,
} from '@react-navigation/native-stack'
import { Suspense, type PropsWithChildren } from 'react'
import type { StackOptions } from './options'
import { ScreenFrame } from './ScreenFrame'

/** Every stack of the app: it knows the options of the app's own header, and its screens may load on first use. */
export function createStackNavigator<Routes extends ParamListBase>() {
  const { Navigator, ...stack } = createNativeStackNavigator<Routes, string | undefined, TypeBag<Routes>>()
  const NavigatorWithLayout: typeof Navigator = (props) => <Navigator screenLayout={layOutScreen} {...props} />
  return { ...stack, Navigator: NavigatorWithLayout }
}

const layOutScreen = ({ children }: PropsWithChildren) => (
  <ScreenFrame>
    <Suspense>{children}</Suspense>
  </ScreenFrame>
)

export type StackNavigation<Routes extends ParamListBase, Name extends keyof Routes = keyof Routes> = Omit<
  NativeStackNavigationProp<Routes, Name>,
  'setOptions'
> & { setOptions: (options: Partial<StackOptions>) => void }

interface TypeBag<Routes extends ParamListBase> extends Omit<
  NativeStackTypeBag<Routes>,
  'ScreenOptions' | 'NavigationList'
> {
  ScreenOptions: StackOptions
  NavigationList: { [Name in keyof Routes]: StackNavigation<Routes, Name> }
}
