import { useTheme } from '@habitra/tokens'
import { cloneElement } from 'react'
import { View } from 'react-native'
import { HStack } from '../Stack'
import { styles } from '../Text'
import { Typography } from '../Typography'
import { elementsOf, listItemRole, listRole, warnOfOthers, type ListItemProps, type ListProps } from './elements'
import { getMarker, type Numbering } from './markers'

interface OrderedListProps extends ListProps {
  type?: Numbering
}

/** Numbers its `OrderedListItem`s. */
export function OrderedList({ type, children, ...props }: OrderedListProps) {
  const items = elementsOf(children)
  warnOfOthers(items, OrderedListItem, 'children of OrderedList should always be OrderedListItem')
  return (
    <View {...props} role={listRole}>
      {items.map((item, index) => cloneElement(item, { index, type }))}
    </View>
  )
}

interface OrderedListItemProps extends ListItemProps {
  /** Comes from the list, and so does `index`. */
  type?: Numbering
  index?: number
}

/** A number, and beside it texts or a further list, which counts for itself. */
export function OrderedListItem({
  type = 'numeric',
  index = 0,
  bulletStyle,
  textStyle,
  children,
  ...props
}: OrderedListItemProps) {
  const { spacing } = useTheme()
  const style = [styles.bodyStyle.normal, textStyle]
  return (
    <HStack {...props} role={listItemRole}>
      <Typography selectable={false} style={bulletStyle}>
        {`${getMarker(type, index + 1)}.`}
      </Typography>
      <View style={{ flex: 1, marginLeft: spacing.xs }}>
        {elementsOf(children).map((child) => (child.type === OrderedList ? child : cloneElement(child, { style })))}
      </View>
    </HStack>
  )
}
