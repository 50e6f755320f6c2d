import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { VStack } from '../Stack'
import { LayoutText } from './LayoutText'

export interface FormSectionsProps {
  /** A text, or a view that is drawn as it is; so with the subtitle. */
  title?: ReactNode
  subtitle?: ReactNode
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The column of a long form's sections, in the middle of a wide page. */
export function FormSections({ title, subtitle, style, children }: FormSectionsProps) {
  const { spacing } = useTheme()
  return (
    <View style={[{ width: '100%', maxWidth: 768, marginHorizontal: 'auto' }, style]}>
      {(title || subtitle) && (
        <View style={{ marginBottom: spacing.xxl }}>
          <LayoutText variation="semibold.title.three">{title}</LayoutText>
          <LayoutText variation="regular.body.large" style={{ marginTop: spacing.xs }}>
            {subtitle}
          </LayoutText>
        </View>
      )}
      <VStack spacing={40}>{children}</VStack>
    </View>
  )
}
