/*
 * Draws a row of items to choose from, with a text beside it for the choice. On touch devices it
 * hands over to `RatingSlider`, except for `radio`; elsewhere each item, or each half of one, is a
 * `RatingPressable`. The chosen value belongs to the caller and comes back through `value`. Only
 * what the mouse does is kept here, as marks from which `getFill` or `getOnlyFill` works out each
 * item's look.
 */
import { HStack, Typography, useOwnTexts, useRadioKeys, useTheme } from '@habitra/shared-ui'
import { isTouchDevice } from '@habitra/utils'
import { useState, type ReactNode } from 'react'
import { View, type StyleProp, type TextStyle } from 'react-native'
import { getChoices, getFill, getOnlyFill, NO_RATING, type RatingMarks } from './marks'
import { RatingIcon, type RatingIconLook } from './RatingIcon'
import { RatingPressable } from './RatingPressable'
import { RatingSlider } from './RatingSlider'
import { english, spanish } from './strings'

export interface RatingProps extends Pick<RatingIconLook, 'FillIcon' | 'EmptyIcon'> {
  /** The place of the chosen item, the first being 0; -1 or nothing while there is no choice. */
  value?: number
  /**
   * Also receives -1, when the first item is taken back and nothing remains chosen.
   */
  onSelected: (value: number) => void
  numItems?: number
  size?: 'small' | 'large'
  /** With 0.5, half items can be chosen: 2.5 are three and a half. */
  precision?: 1 | 0.5
  iconColor?: string
  /** Draws an item in place of the icons. */
  renderItem?: (item: number, isFilled: boolean) => ReactNode
  /**
   * Has to cope with -1, and with values such as 2.5 when `precision` is 0.5.
   */
  getLabelText?: (value: number) => string
  showLabelText?: boolean
  labelTextStyle?: StyleProp<TextStyle>
  /** The mouse shows what a press would choose. */
  allowHover?: boolean
  /** The chosen item alone is filled, and pressing it again doesn't take it back. */
  radio?: boolean
  disabled?: boolean
  /** What screen readers call the rating. */
  label?: string
}

/** A row of stars, or of anything else, that says how good something is. */
export function Rating({
  value = NO_RATING,
  onSelected,
  numItems = 5,
  size = 'small',
  precision = 1,
  FillIcon,
  EmptyIcon,
  iconColor,
  renderItem,
  getLabelText = countItems,
  showLabelText = true,
  labelTextStyle,
  allowHover = true,
  radio = false,
  disabled = false,
  label,
}: RatingProps) {
  const { colorByMode, spacing } = useTheme()
  const texts = useOwnTexts(english, spanish)
  // Kept apart from `value`, so a preview never reaches the caller.
  const [marks, setMarks] = useState<Omit<RatingMarks, 'value'>>({})
  const choices = getChoices(numItems, precision)
  // Without a choice `indexOf` gives -1, which is raised to 0, the first place.
  const { groupRef, getTabIndex } = useRadioKeys({ start: Math.max(choices.indexOf(value), 0) })

  const icon = { FillIcon, EmptyIcon, color: iconColor, size: size === 'large' ? 32 : 24 }
  const name = label ?? texts.rating
  const getItemFill = radio ? getOnlyFill : getFill

  const press = (choice: number) => {
    // Pressing the current choice lowers it by one step: 2 becomes 1, or 1.5 with a `precision` of
    // 0.5, and 0 becomes -1.
    const takesBack = !radio && choice === value
    // The mouse still rests on the item just taken back. Without `lowered`, that item would go on
    // looking filled: after 3 is lowered to 2, hovering 3 shows 2.
    setMarks({ ...marks, lowered: takesBack ? choice : undefined })
    onSelected(takesBack ? choice - precision : choice)
  }
  const getPressableProps = (choice: number) => ({
    label: getLabelText(choice),
    selected: choice === value,
    disabled,
    tabIndex: getTabIndex(choices.indexOf(choice)),
    onPress: () => press(choice),
    onHoverIn: () => allowHover && setMarks({ ...marks, hovered: choice }),
    // Clears `lowered` as well, so the next hover previews normally.
    onHoverOut: () => setMarks({}),
  })

  return (
    <HStack align="center" spacing={spacing.xs}>
      {isTouchDevice() && !radio ? (
        <RatingSlider
          {...icon}
          {...{ value, numItems, precision, disabled }}
          onSelect={onSelected}
          aria-label={name}
          aria-valuetext={getLabelText(value) || texts.none}
        />
      ) : (
        <View ref={groupRef} role="radiogroup" aria-label={name} style={{ flexDirection: 'row' }}>
          {Array.from({ length: numItems }, (_, item) => {
            // `value` comes from the props at each render and joins the marks only here.
            const fill = getItemFill(item, { ...marks, value })
            return (
              <View key={item}>
                {precision === 0.5 && (
                  <RatingPressable
                    {...getPressableProps(item - 0.5)}
                    style={{ position: 'absolute', zIndex: 1, width: '50%', height: '100%' }}
                  />
                )}
                <RatingPressable {...getPressableProps(item)}>
                  {renderItem ? renderItem(item, fill === 'full') : <RatingIcon {...icon} fill={fill} />}
                </RatingPressable>
              </View>
            )
          })}
        </View>
      )}
      {showLabelText && (
        <Typography
          variation="regular.caption.large"
          style={[{ color: colorByMode('gray600', 'gray100') }, labelTextStyle]}
        >
          {getLabelText(marks.hovered ?? value)}
        </Typography>
      )}
    </HStack>
  )
}

/**
 * Counts from one for the reader: 2.5 reads "3.5", and no choice gives an empty text.
 */
const countItems = (value: number) => (value > NO_RATING ? String(value + 1) : '')
