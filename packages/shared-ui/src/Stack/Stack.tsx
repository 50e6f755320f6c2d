import { Children, Fragment, isValidElement, type PropsWithChildren, type ReactNode, type Ref } from 'react'
import { View, type DimensionValue, type FlexStyle, type ViewProps } from 'react-native'

export interface StackProps extends ViewProps {
  ref?: Ref<View>
  direction?: FlexStyle['flexDirection']
  align?: keyof typeof alignments
  justify?: keyof typeof distributions
  wrap?: boolean
  /** The gap between neighbours. */
  spacing?: number
  width?: DimensionValue
  /** The children share the length equally. */
  flexChildren?: boolean
}

const alignments = { start: 'flex-start', center: 'center', end: 'flex-end', stretch: 'stretch' } as const
const distributions = {
  start: 'flex-start',
  center: 'center',
  end: 'flex-end',
  'space-between': 'space-between',
  'space-around': 'space-around',
} as const

/** Lays out its children in a line, with the same gap between all of them. */
export function Stack({
  children,
  direction,
  align = 'stretch',
  justify = 'start',
  wrap = false,
  spacing = 0,
  width,
  flexChildren = false,
  style,
  ...props
}: StackProps) {
  const layout: FlexStyle = {
    width,
    flexDirection: direction,
    alignItems: alignments[align],
    justifyContent: distributions[justify],
    flexWrap: wrap ? 'wrap' : undefined,
    gap: spacing,
  }
  return (
    <View {...props} style={[layout, style]}>
      {flexChildren ? views(children).map(toEqualShare) : withoutBareText(children)}
    </View>
  )
}

type FixedStackProps = Omit<StackProps, 'direction'> & { reverse?: boolean }

export const HStack = ({ reverse, ...props }: FixedStackProps) => (
  <Stack {...props} direction={reverse ? 'row-reverse' : 'row'} />
)

export const VStack = ({ reverse, ...props }: FixedStackProps) => (
  <Stack {...props} direction={reverse ? 'column-reverse' : 'column'} />
)

const toEqualShare = (child: ReactNode, index: number) => (
  <View key={index} style={{ flex: 1 }}>
    {child}
  </View>
)

/**
 * The 0 of `{count && <Badge />}` would crash the app on a phone, where text may stand in text views only. Its place
 * stays, so that the other children keep their state when the badge comes.
 */
function withoutBareText(children: ReactNode): ReactNode {
  if (Array.isArray(children)) return children.map(withoutBareText)
  return typeof children === 'string' || typeof children === 'number' ? null : children
}

const views = (children: ReactNode) =>
  Children.toArray(children)
    .filter(isValidElement<PropsWithChildren>)
    .flatMap((child) => (child.type === Fragment ? Children.toArray(child.props.children) : child))
