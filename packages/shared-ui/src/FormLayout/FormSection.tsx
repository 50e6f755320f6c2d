/*
 * Lays the heading and the fields out as two columns of a wrapping row, so the change from side by
 * side to stacked follows from the widths alone, with nothing measured. `LayoutText` draws nothing
 * for a title or subtitle that is absent.
 */
import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'
import { VStack } from '../Stack'
import type { FormSectionsProps } from './FormSections'
import { LayoutText } from './LayoutText'

/** Some fields of a form under their heading, or beside it where there is room for both. */
export function FormSection({ title, subtitle, style, children }: FormSectionsProps) {
  const { colors, spacing } = useTheme()
  // Side by side the columns need 246 + 426 = 672; in a narrower row the fields wrap below the
  // heading. In a row of 768 the spare 96 is shared evenly, which gives 294 and 474.
  const column = { flexGrow: 1, flexShrink: 1 }
  return (
    <View style={[{ borderTopWidth: 1, borderTopColor: colors.borderLow, paddingTop: spacing.md }, style]}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start' }}>
        <View style={[column, { flexBasis: 246, paddingRight: 80, marginBottom: spacing.xxl }]}>
          <LayoutText
            variation="semibold.title.six"
            aria-level={4} // Below the form's own title.
            color="textCaption"
            style={{ textTransform: 'uppercase' }}
          >
            {title}
          </LayoutText>
          <LayoutText variation="regular.caption.medium" color="textCaption" style={{ marginTop: spacing.sm }}>
            {subtitle}
          </LayoutText>
        </View>
        <VStack spacing={16} style={[column, { flexBasis: 426 }]}>
          {children}
        </VStack>
      </View>
    </View>
  )
}
