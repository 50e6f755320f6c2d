import type { ParamListBase } from '@react-navigation/native'
import {
  createNativeStackNavigator,
  type NativeStackNavigationProp,
  type NativeStackTypeBag,
} from '@react-navigation/native-stack'
import type { PropsWithChildren } from 'react'
import { DialogContextProvider } from '../DialogQueue'
import { screensOf } from './drawScreens'
import { FreshRecords } from './FreshRecords'
import { LateSign } from './LateSign'
import type { StackOptions } from './options'
import type { RouteParams } from './routes'
import { ScreenBoundary } from './ScreenBoundary'
import { ScreenFrame } from './ScreenFrame'

/**
 * Every stack of the app: it knows the options of the app's own header, its screens may load on first use, one that fails
 * fails alone, and each is up to date when it comes to the front.
 */
export function createStackNavigator<Routes extends ParamListBase>() {
  const { Navigator, ...stack } = createNativeStackNavigator<Routes, string | undefined, TypeBag<Routes>>()
  const NavigatorWithLayout: typeof Navigator = (props) => <Navigator screenLayout={layOutScreen} {...props} />
  return { ...stack, Navigator: NavigatorWithLayout, drawScreens: screensOf<Routes, StackOptions>(stack.Screen) }
}

/** A screen with a `layout` of its own has to call it: that takes the place of the stack's. */
export const layOutScreen = ({ children }: PropsWithChildren) => (
  <ScreenFrame>
    <FreshRecords>
      <ScreenBoundary fallback={<LateSign />}>{children}</ScreenBoundary>
    </FreshRecords>
  </ScreenFrame>
)

/**
 * For a screen that opens as a modal, or has modals open above it: it asks its own questions. An iPhone shows none from a
 * screen beneath a modal, and takes an open one away for good unless it waits for its screen to be in front again.
 */
export const layOutModal = ({ children }: PropsWithChildren) =>
  layOutScreen({ children: <DialogContextProvider>{children}</DialogContextProvider> })

/** What a screen of a stack navigates with: it opens its neighbours and what opens from everywhere. */
export type StackNavigation<Routes extends ParamListBase, Name extends keyof Routes = keyof Routes> = Omit<
  NativeStackNavigationProp<Routes & RouteParams, Name>,
  'setOptions'
> & { setOptions: (options: Partial<StackOptions>) => void }

interface TypeBag<Routes extends ParamListBase> extends Omit<
  NativeStackTypeBag<Routes>,
  'ScreenOptions' | 'NavigationList'
> {
  ScreenOptions: StackOptions
  NavigationList: { [Name in keyof Routes]: StackNavigation<Routes, Name> }
}
