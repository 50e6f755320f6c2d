/*
 * Lays out the pages of the tour's sections: a scrolling page with an introduction, and below it
 * features with a title, a picture and centred text. A page passes its features as children, and
 * each feature its picture, so the layout knows nothing about the sections. The headings are
 * levels 2 and 3, which keeps features below the introduction for screen readers.
 */
import { Typography, useTheme } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeContent } from '../../../components/SafeSpace'
import { customFont } from '../../../hooks/branding'

/**
 * `as const` keeps 'center' a literal; widened to string, it wouldn't fit the type of a text
 * style.
 */
const centred = { textAlign: 'center' } as const

/** The page of one section of the tour. */
export function AppTourDetail({ introText, children }: PropsWithChildren<{ introText: string }>) {
  const { colors, spacing } = useTheme()
  // The negative outline offset draws the focus ring inside the page, which fills the screen to
  // its edges.
  return (
    <ScrollView
      tabIndex={0} // There is nothing else by which the keyboard could scroll.
      style={{ backgroundColor: colors.pageBackground, outlineOffset: -4 }}
      contentContainerStyle={useSafeContent({ padding: spacing.md })}
    >
      <Typography variation="semibold.title.five" aria-level={2} style={[centred, { paddingBottom: spacing.md }]}>
        {introText}
      </Typography>
      {children}
    </ScrollView>
  )
}

interface AppTourFeatureProps extends PropsWithChildren {
  title: string
  /**
   * May be left out, for a feature that its title and picture explain.
   */
  paragraphs?: readonly string[]
}

/** One thing that the section has to offer; its children are the picture. */
export function AppTourFeature({ title, paragraphs = [], children }: AppTourFeatureProps) {
  const { spacing } = useTheme()
  // Each paragraph is its own key, so the paragraphs of one feature must differ from one another.
  return (
    <View style={{ gap: spacing.md, paddingVertical: spacing.lg }}>
      <Typography
        variation="semibold.title.three"
        aria-level={3}
        style={[centred, { fontFamily: customFont('Rubik', '600') }]}
      >
        {title}
      </Typography>
      <View style={{ alignItems: 'center' }}>{children}</View>
      {paragraphs.map((paragraph) => (
        <CentredText key={paragraph}>{paragraph}</CentredText>
      ))}
    </View>
  )
}

export const CentredText = ({ children }: { children: string }) => (
  <Typography variation="regular.body.medium" style={centred}>
    {children}
  </Typography>
)
