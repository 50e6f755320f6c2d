import type { HeaderOptions as ToolkitHeaderOptions } from '@react-navigation/elements'
import type { NativeStackHeaderProps, NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'

/** What a button in a header is given: the header's colours, and on the left what a press does by itself. */
export interface HeaderElementProps {
  tintColor?: string
  pressColor?: string
  pressOpacity?: number
  onPress?: () => void
  /** Whether a screen lies below, also below the stack. */
  canGoBack?: boolean
}

/** What a screen tells the app's own header, beside the toolkit's options. */
interface OwnHeaderOptions {
  /** In place of the small title. */
  headerIcon?: () => ReactNode
  hideBigTitle?: boolean
  /** Of the connection to the network and the hub. */
  hideBanner?: boolean
  /** Below the big title. */
  headerBottom?: () => ReactNode
  /** At the end of the big title's line. */
  headerSide?: () => ReactNode
  /** How far the screen has scrolled; the header collapses by it. */
  scrollValue?: SharedValue<number>
  headerLeft?: (props: HeaderElementProps) => ReactNode
  headerRight?: (props: HeaderElementProps) => ReactNode
  headerTitleStyle?: StyleProp<TextStyle>
  /** Of the row that holds the small title and the buttons. */
  headerTitleContainerStyle?: StyleProp<ViewStyle>
  /** Of the header as a whole. */
  cardStyle?: StyleProp<ViewStyle>
}

type Overlaid<Options, Over> = Omit<Options, keyof Over> & Over

export type HeaderOptions = Overlaid<ToolkitHeaderOptions, OwnHeaderOptions>

/** The header that a screen brings along: `header: (props) => <NavigationHeader {...props} />`. */
export interface HeaderProps extends Omit<NativeStackHeaderProps, 'options'> {
  options: StackOptions
}

export type StackOptions = Overlaid<
  NativeStackNavigationOptions,
  HeaderOptions & { header?: (props: HeaderProps) => ReactNode }
>
