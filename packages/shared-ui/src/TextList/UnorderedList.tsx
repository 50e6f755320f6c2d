import { useTheme } from '@habitra/tokens'
import { otherwise } from '@habitra/utils'
import { cloneElement } from 'react'
import { View } from 'react-native'
import { HStack } from '../Stack'
import { styles } from '../Text'
import { Typography } from '../Typography'
import { elementsOf, listItemRole, listRole, warnOfOthers, type ListItemProps, type ListProps } from './elements'

type Bullet = 'dot' | 'circle' | 'square'

interface UnorderedListProps extends ListProps {
  /** A list within another takes the bullet that follows on the outer one's. */
  type?: Bullet
}

/** Puts dots before its `UnorderedListItem`s. */
export function UnorderedList({ type, children, ...props }: UnorderedListProps) {
  const items = elementsOf(children)
  warnOfOthers(items, UnorderedListItem, 'children of UnorderedList should always be UnorderedListItem')
  return (
    <View {...props} role={listRole}>
      {items.map((item) => cloneElement(item, { type }))}
    </View>
  )
}

interface UnorderedListItemProps extends ListItemProps {
  /** Comes from the list. */
  type?: Bullet
}

export function UnorderedListItem({
  type = 'dot',
  bulletStyle,
  textStyle,
  children,
  ...props
}: UnorderedListItemProps) {
  const { spacing } = useTheme()
  const { bullet, inner } = getBullet(type)
  const indent = { marginLeft: spacing.xs }
  return (
    <HStack {...props} role={listItemRole} tabIndex={0}>
      <Typography aria-hidden selectable={false} style={bulletStyle}>
        {bullet}
      </Typography>
      <View style={{ flex: 1 }}>
        {elementsOf(children).map((child) =>
          child.type === UnorderedList ? (
            <UnorderedList key={child.key} type={inner} style={indent}>
              {(child.props as ListProps).children}
            </UnorderedList>
          ) : (
            cloneElement(child, { style: [indent, styles.bodyStyle.normal, textStyle] })
          ),
        )}
      </View>
    </HStack>
  )
}

function getBullet(type: Bullet): { bullet: string; inner: Bullet } {
  switch (type) {
    case 'dot':
      return { bullet: '•', inner: 'circle' }
    case 'circle':
      return { bullet: '◦', inner: 'square' }
    case 'square':
      return { bullet: '▪', inner: 'dot' }
    default:
      return otherwise(type, { bullet: '•', inner: 'dot' })
  }
}
