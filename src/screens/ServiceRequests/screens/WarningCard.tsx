import { Typography, useTheme } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

interface WarningCardProps {
  /** What isn't a text alone takes its colour from `textColor`: the card stays light in the dark. */
  children: ReactNode | ((look: { textColor: typeof textColor }) => ReactNode)
  style?: StyleProp<ViewStyle>
}

const textColor = 'gray800'

/** Warns of something between the fields of a form. */
export function WarningCard({ children, style }: WarningCardProps) {
  const { colorByMode, rounding } = useTheme()
  const content = typeof children === 'function' ? children({ textColor }) : children
  const card = {
    borderWidth: 1,
    borderColor: colorByMode('error300', 'error200'),
    borderRadius: rounding.md,
    padding: 20,
    backgroundColor: colorByMode('error100', 'error200'),
  }
  return (
    <View style={[card, style]}>
      {typeof content === 'string' ? (
        <Typography color={textColor} style={{ fontSize: 14 }}>
          {content}
        </Typography>
      ) : (
        content
      )}
    </View>
  )
}
