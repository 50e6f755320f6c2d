import { useTheme } from '@habitra/tokens'
import { useEffect, useRef } from 'react'
import { AccessibilityInfo, Platform, useWindowDimensions, View, type Text } from 'react-native'
import { ListItemCheckbox, ListItemContainer } from '../ListItem'
import { Pressable } from '../PressableOpacity'
import { Typography } from '../Typography'
import { ITEM_HEIGHT } from './rowLayout'
import type { DirectoryConfig } from './sections'

export const SECTION_GAP = 6

interface DirectoryRowProps<Item> {
  /** The letter, at the first row of its section. */
  section?: string
  value: Item
  config: DirectoryConfig<Item>
  /** Both only where items can be chosen. */
  checked?: boolean
  onChecked?: (item: Item, checked: boolean) => void
  /** The index has led here. */
  isSought: boolean
  onFound: () => void
}

export function DirectoryRow<Item>({
  section,
  value,
  config,
  checked,
  onChecked,
  isSought,
  onFound,
}: DirectoryRowProps<Item>) {
  const { colors, rounding, spacing } = useTheme()
  const isSelectable = checked !== undefined && onChecked !== undefined
  const canPress = isSelectable || config.onPress !== undefined
  const label = config.itemLabel(value)
  const detail = config.itemValue?.(value)
  // In large letters the name needs the room.
  const isNarrow = useWindowDimensions().width < 320
  const leftDetail = isNarrow ? undefined : config.leftDetail?.(value)
  const padding = isNarrow ? spacing.xs : spacing.lg

  const press = () => {
    onChecked?.(value, !checked)
    config.onPress?.(value)
  }
  return (
    <View
      style={{
        flexDirection: 'row',
        height: ITEM_HEIGHT,
        marginTop: section ? SECTION_GAP : 0,
        marginBottom: spacing.xxs,
      }}
    >
      {/* A "J" reaches out to the left of its place, and the list would cut it off. */}
      <View style={{ width: 40, paddingLeft: 2, justifyContent: 'center' }}>
        {section && <SectionLetter letter={section} isSought={isSought} onFound={onFound} />}
      </View>
      <Pressable
        // A box tells screen reader and keyboard everything: the rest of its row is for fingers and mice only.
        {...(canPress && !isSelectable ? { role: 'button' } : { accessible: false, focusable: false, tabIndex: -1 })}
        disabled={!canPress}
        onPress={press}
        style={({ pressed }) => ({
          flex: 1,
          borderRadius: rounding.md,
          backgroundColor: pressed ? colors.backgroundContainerHover : undefined,
        })}
      >
        <ListItemContainer
          leftDetail={leftDetail}
          rightDetail={
            isSelectable && (
              <ListItemCheckbox
                aria-label={detail ? `${label}, ${detail}` : label}
                checked={checked}
                onChangeChecked={press}
              />
            )
          }
          style={{
            height: ITEM_HEIGHT,
            justifyContent: 'center',
            paddingLeft: leftDetail ? 0 : padding,
            paddingRight: padding,
            borderRadius: rounding.md,
            backgroundColor: checked ? colors.backgroundContainerHover : 'transparent',
          }}
        >
          <View aria-hidden={isSelectable} style={{ flex: 1 }}>
            <Typography
              selectable={false}
              numberOfLines={detail === undefined ? 3 : 1}
              style={{ fontSize: 16, lineHeight: 20 }}
            >
              {label}
            </Typography>
            {detail !== undefined && (
              <Typography
                variation="regular.caption.medium"
                selectable={false}
                numberOfLines={1}
                style={{ fontSize: 12 }}
              >
                {detail}
              </Typography>
            )}
          </View>
        </ListItemContainer>
      </Pressable>
    </View>
  )
}

type SectionLetterProps = Pick<DirectoryRowProps<unknown>, 'isSought' | 'onFound'> & { letter: string }

/** Keyboard and screen reader go on from here when the index has led to the letter. */
function SectionLetter({ letter, isSought, onFound }: SectionLetterProps) {
  const ref = useRef<Text>(null)
  useEffect(() => {
    if (!isSought || !ref.current) return
    moveFocusTo(ref.current)
    onFound()
  }, [isSought, onFound])
  return (
    <Typography ref={ref} focusable={false} variation="semibold.title.three" aria-level={2}>
      {letter}
    </Typography>
  )
}

function moveFocusTo(text: Text) {
  if (Platform.OS !== 'web') return AccessibilityInfo.sendAccessibilityEvent(text, 'focus')
  const element: unknown = text
  if (element instanceof HTMLElement) element.focus({ preventScroll: true })
}
