import type { ComponentType, ReactElement } from 'react'

interface ScreenProps<Params> {
  component: ComponentType
  initialParams?: Partial<Params>
  /** For screens of one record: another record opens a screen of its own. */
  getId?: (route: { params: Params }) => string | undefined
  /** Another one closes the screen, or shows it anew. */
  navigationKey?: string
  /** Takes the place of the navigator's. */
  layout?: (props: { children: ReactElement }) => ReactElement
}

/** One for each route: a route without a screen doesn't compile. What the home doesn't have, or not now, is `false`. */
export type Screens<Routes, Options> = { [Name in keyof Routes]: (Options & ScreenProps<Routes[Name]>) | false }

type AnyScreen = ComponentType<ScreenProps<object> & { name: string; options: object }>

/** Gives a navigator the function that draws its screens. Those of a part of its routes need the part's type. */
export const screensOf =
  <Routes, Options>(Screen: ComponentType<never>) =>
  <Part extends Partial<Routes> = Routes>(screens: Screens<NoInfer<Part>, Options>) => {
    const EachScreen = Screen as AnyScreen
    return Object.entries<ScreenProps<object> | false>(screens as Screens<Record<string, object>, unknown>).map(
      ([name, screen]) => {
        if (!screen) return null
        const { component, initialParams, getId, navigationKey, layout, ...options } = screen
        const props = { name, component, initialParams, getId, navigationKey, layout, options }
        return <EachScreen key={name} {...props} />
      },
    )
  }
