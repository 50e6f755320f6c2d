import { FlatListItemSeparator, plainText, Typography, useTheme, VStack } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { ScrollView, View, type StyleProp, type TextStyle } from 'react-native'
import { ScreenFoot } from '../ScreenFoot'

interface ThanksProps {
  picture: ReactNode
  title: string
  titleStyle?: StyleProp<TextStyle>
  text: string
  /** Below a line: where else the resident can turn. */
  advice: string
  /** The buttons at the foot. */
  children: ReactNode
}

/** Stands at the end of what a resident has told the platform. */
export function Thanks({ picture, title, titleStyle, text, advice, children }: ThanksProps) {
  const { colors, spacing } = useTheme()
  const centred = { textAlign: 'center' } as const
  return (
    <ScrollView style={{ backgroundColor: colors.pageBackground }} contentContainerStyle={{ flexGrow: 1 }}>
      <VStack align="center" spacing={spacing.lg} style={{ flexGrow: 1, padding: spacing.xl }}>
        {picture}
        {/* The page may have the name of the form before it: screen readers tell this, too. */}
        <Typography {...plainText} variation="semibold.title.two" role="status" style={[centred, titleStyle]}>
          {title}
        </Typography>
        <Typography style={centred}>{text}</Typography>
        <View style={{ alignSelf: 'stretch' }}>
          <FlatListItemSeparator />
        </View>
        <Typography style={centred}>{advice}</Typography>
      </VStack>
      <ScreenFoot style={{ gap: spacing.md }}>{children}</ScreenFoot>
    </ScrollView>
  )
}
