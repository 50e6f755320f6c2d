/*
 * Shows a `Rating` as a row of five faces and names the chosen one in the reader's language.
 * `Rating` does the choosing and reports it; this component supplies what is drawn and said for
 * each place.
 */
import { HappyFace, NeutralFace, UnhappyFace, VeryHappyFace, VeryUnhappyFace, type IconComponent } from '@habitra/icons'
import { useOwnTexts, useTheme } from '@habitra/shared-ui'
import type { ThemeColor } from '@habitra/tokens'
import { View } from 'react-native'
import { Rating, type RatingProps } from './Rating'
import { english, spanish } from './strings'

/**
 * The index is the rating: 0 is the unhappiest face and 4 the happiest. `texts.faces` follows the
 * same order, so a change here needs one there.
 */
const faces: [Icon: IconComponent, color: ThemeColor][] = [
  [VeryUnhappyFace, 'errorPrimary'],
  [UnhappyFace, 'errorPrimary'],
  [NeutralFace, 'warningPrimary'],
  [HappyFace, 'successPrimary'],
  [VeryHappyFace, 'successPrimary'],
]

export type FacesRatingProps = Pick<
  RatingProps,
  'value' | 'onSelected' | 'size' | 'disabled' | 'showLabelText' | 'label'
>

/** Five faces, from very unhappy to very happy. */
export function FacesRating(props: FacesRatingProps) {
  const { colors, colorByMode, spacing } = useTheme()
  const texts = useOwnTexts(english, spanish)
  return (
    <Rating
      {...props}
      radio
      numItems={faces.length}
      getLabelText={(value) => texts.faces[value] ?? ''}
      renderItem={(item, isFilled) => {
        // `Rating` skips its own icons when `renderItem` is given, so `size` has to be applied
        // again below.
        const [Face, color] = faces[item] ?? [NeutralFace, 'warningPrimary']
        return (
          <View style={{ marginRight: spacing.xxs }}>
            <Face
              size={props.size === 'large' ? 32 : 24}
              color={isFilled ? colors[color] : colorByMode('gray600', 'gray400')}
            />
          </View>
        )
      }}
    />
  )
}
