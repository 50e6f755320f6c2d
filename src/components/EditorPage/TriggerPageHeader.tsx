import { ChevronLeft } from '@habitra/icons'
import { plainText, Typography, useTheme } from '@habitra/native-ui'
import { HeaderTitle } from '@react-navigation/elements'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { a11y } from '../../utils/strings'
import { useHeaderLeftButton, useHeaderOptions, useHeaderTitle } from '../HeaderOptions'

interface TriggerPageHeaderProps {
  /** In the navigation header. */
  title: string
  /** Of the title and the way back. */
  titleColor?: string
  /** Stands in the band: a text, or a view of its own. */
  header: ReactNode
  /** What the band is called for screen readers. */
  name?: string
  color?: string
}

/** Draws a band below the navigation header and gives both one colour. */
export function TriggerPageHeader({ title, titleColor, header, name, color }: TriggerPageHeaderProps) {
  const { colors, fonts, isDarkMode, spacing } = useTheme()
  const backgroundColor = color ?? colors.primary
  const tintColor = titleColor ?? colors.textPrimaryInverse

  useHeaderOptions({ title, headerStyle: { backgroundColor }, headerShadowVisible: false })
  useHeaderTitle((props) => (
    <HeaderTitle
      {...props}
      allowFontScaling={false}
      style={{ ...fonts.semibold, color: tintColor, fontSize: 18, lineHeight: 24 }}
    />
  ))
  useHeaderLeftButton({ icon: ChevronLeft, 'aria-label': a11y.localeStrings.back_a11y_label, tintColor })

  return (
    <View
      // A new one has no name yet.
      {...(name ? { role: 'heading', 'aria-level': 2, 'aria-label': name } : undefined)}
      style={{ height: 80, alignItems: 'center', justifyContent: 'center', backgroundColor }}
    >
      {typeof header === 'string' ? (
        <Typography
          {...plainText}
          variation="semibold.title.one"
          numberOfLines={1}
          color={isDarkMode ? 'textPrimary' : 'textPrimaryInverse'}
          style={{ paddingHorizontal: spacing.md }}
        >
          {header}
        </Typography>
      ) : (
        header
      )}
    </View>
  )
}
