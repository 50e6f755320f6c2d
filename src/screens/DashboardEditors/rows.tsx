/*
 * Draws the rows of both lists in the editors: chosen ones, which can be moved and removed, and
 * offered ones, which can be added. Both put the same start, an icon button with a picture, before
 * the name, and wrap the row so that screen readers get the same edits as actions. The rows keep
 * no list themselves; they only report the action upwards.
 */
import { Hamburger, MinusCircleSolid, PlusCircleSolid, type IconComponent } from '@habitra/icons'
import {
  HStack,
  ListItemA11yWrapper,
  ListItemContainer,
  ListItemValue,
  PressableOpacity,
  touchReach,
  useTheme,
  type ActionName,
} from '@habitra/native-ui'
import type { ComponentProps, ReactNode, Ref } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import Sortable, { useItemContext } from 'react-native-sortables'
import { a11y } from '../../utils/strings'

/** Where the rows of the two editors differ. */
export interface RowLooks {
  /**
   * Names the plus button itself, while getOfferLabel names the whole row.
   */
  getAddLabel: (name: string) => string
  getRemoveLabel: (name: string) => string
  /** What phones call a row that can be added. */
  getOfferLabel: (name: string) => string
  /** Whether a press on the picture counts as one on the icon beside it. */
  picturePresses: boolean
}

interface RowProps extends RowLooks {
  name: string
  picture: ReactNode
  /** To the place of the button that takes the row to the other list. */
  startRef: Ref<View>
}

interface PreferredListItemProps extends RowProps {
  /**
   * Counts from 0; the spoken position adds 1, so index 0 of 3 is announced as 1 and 3.
   */
  index: number
  totalItemCount: number
  onEdit: (action: ActionName) => void
}

/** A row that can be moved and removed; the only one stays. */
export function PreferredListItem({ name, index, totalItemCount, onEdit, ...looks }: PreferredListItemProps) {
  const { colors, spacing } = useTheme()
  // Means the only row left, not the one at the bottom.
  const isLastItem = totalItemCount === 1
  // The icon and the screen reader's actions both end here. The only row has no icon to press, so
  // this check is what stops its removal through an action.
  const edit = (action: ActionName) => {
    if (action !== 'remove' || !isLastItem) onEdit(action)
  }
  // Rows at the ends don't offer a move beyond the list. Of three rows, the first offers down and
  // remove, the second up, down and remove, the third up and remove.
  const actions: ActionName[] =
    index === 0 ? ['down', 'remove'] : index + 1 === totalItemCount ? ['up', 'remove'] : ['up', 'down', 'remove']
  return (
    <ListItemA11yWrapper
      aria-label={a11y.localeStrings.formatString(
        a11y.localeStrings.item_position_a11y_label,
        name,
        index + 1,
        totalItemCount,
      )}
      actions={actions}
      index={index}
      onIndexChange={(_index, { actionName }) => edit(actionName)}
    >
      <RaisedWhileDragged>
        <ListItemContainer>
          <Start
            {...looks}
            Icon={isLastItem ? undefined : MinusCircleSolid}
            label={looks.getRemoveLabel(name)}
            onPress={() => edit('remove')}
          />
          <Sortable.Handle style={{ flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: spacing.md }}>
            <Name>{name}</Name>
            {!isLastItem && <Hamburger size={24} color={colors.primary} />}
          </Sortable.Handle>
        </ListItemContainer>
      </RaisedWhileDragged>
    </ListItemA11yWrapper>
  )
}

function RaisedWhileDragged({ children }: { children: ReactNode }) {
  const { shadows } = useTheme()
  // Needs a sortable item above it, so this component works only inside the sortable list.
  const { isActive } = useItemContext()
  const shadow = shadows.light
  // The shared value is read inside the animated style, so the shadow follows the drag without a
  // new render. At rest both properties are zeroed: shadowOpacity counts on iOS, elevation on
  // Android.
  const style = useAnimatedStyle(() => (isActive.get() ? shadow : { shadowOpacity: 0, elevation: 0 }))
  return <Animated.View style={style}>{children}</Animated.View>
}

/** A row that can be added. */
export function NonPreferredListItem({ name, onAdd, ...looks }: RowProps & { onAdd: () => void }) {
  const { spacing } = useTheme()
  return (
    <ListItemA11yWrapper aria-label={looks.getOfferLabel(name)} actions={['add']} onIndexChange={onAdd}>
      <ListItemContainer>
        <Start {...looks} Icon={PlusCircleSolid} label={looks.getAddLabel(name)} onPress={onAdd} />
        <Name style={{ paddingLeft: spacing.md }}>{name}</Name>
      </ListItemContainer>
    </ListItemA11yWrapper>
  )
}

/** As high as a single line as long as one is enough. */
const Name = ({ style, ...props }: ComponentProps<typeof ListItemValue>) => (
  <ListItemValue {...props} numberOfLines={2} style={[{ minHeight: 56 }, style]} />
)

interface StartProps extends Pick<RowProps, 'picture' | 'picturePresses' | 'startRef'> {
  /** Without it nothing can be pressed. */
  Icon: IconComponent | undefined
  /**
   * Read out for the button; it has no effect without an icon.
   */
  label: string
  onPress: () => void
}

/**
 * The outer view carries the ref and is there with or without an icon, so the keyboard's focus has
 * a place to go to.
 */
function Start({ startRef, Icon, label, picture, picturePresses, onPress }: StartProps) {
  const { colors, spacing } = useTheme()
  // The fixed box keeps the names aligned, whatever size the picture has.
  const place = { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' } as const
  // Placed exactly once: inside the button when there is an icon and the picture counts as part of
  // it, otherwise beside it, where it can't be pressed.
  const shown = <View style={place}>{picture}</View>
  return (
    <View ref={startRef} style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.sm }}>
      {Icon && (
        <PressableOpacity role="button" aria-label={label} onPress={onPress} style={touchReach(spacing.md, spacing.sm)}>
          <HStack align="center" spacing={spacing.sm}>
            <Icon size={24} color={colors.primary} />
            {picturePresses && shown}
          </HStack>
        </PressableOpacity>
      )}
      {!(Icon && picturePresses) && shown}
    </View>
  )
}
