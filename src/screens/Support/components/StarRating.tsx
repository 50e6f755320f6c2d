import { StarSolid } from '@habitra/icons'
import { RadioPressable, touchReach, useRadioKeys, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { a11y } from '../../../utils/strings'

interface StarRatingProps {
  /** From 1 to 5; null without a rating. */
  starRating: number | null
  setStarRating: (update: (previous: number | null) => number | null) => void
  /** The question that the stars answer. */
  label: string
}

/** Five stars; the last one chosen takes the rating back. */
export function StarRating({ starRating, setStarRating, label }: StarRatingProps) {
  const { spacing } = useTheme()
  const { groupRef, getTabIndex } = useRadioKeys({ start: (starRating ?? 1) - 1 })
  const { star_rating_a11y_label, formatString } = a11y.localeStrings
  return (
    <View
      ref={groupRef}
      role="radiogroup"
      aria-label={label}
      style={{ flexDirection: 'row', alignSelf: 'center', gap: spacing.xl }}
    >
      {[1, 2, 3, 4, 5].map((star) => (
        <RadioPressable
          key={star}
          accessible
          aria-label={formatString(star_rating_a11y_label, star)}
          selected={star === starRating}
          tabIndex={getTabIndex(star - 1)}
          onSelected={() => setStarRating((previous) => (previous === star ? null : star))}
          style={touchReach(12)}
        >
          <StarSolid size={32} color={starRating !== null && starRating >= star ? '#F7CC50' : '#CAD0DA'} />
        </RadioPressable>
      ))}
    </View>
  )
}
