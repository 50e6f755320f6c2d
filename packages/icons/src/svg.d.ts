import 'react-native-svg'

/** The icons' drawings are type-checked from their sources, which set a class name for the browser. */
declare module 'react-native-svg' {
  interface SvgProps {
    className?: string
  }
}
