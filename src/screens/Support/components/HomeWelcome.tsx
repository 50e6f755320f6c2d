import { Skeleton, Typography } from '@habitra/native-ui'
import type { StyleProp, TextStyle } from 'react-native'
import { customFont } from '../../../hooks/branding'
import { useProfileQuery } from '../../../hooks/profile'

interface HomeWelcomeProps {
  message: string
  style?: StyleProp<TextStyle>
}

/** The first words to the resident. */
export function HomeWelcome({ message, style }: HomeWelcomeProps) {
  const { isLoading } = useProfileQuery()
  if (isLoading) return <Skeleton textVariation="semibold.title.three" width="60%" />
  return (
    <Typography
      role="heading"
      aria-level={2}
      variation="semibold.title.three"
      style={[{ fontFamily: customFont('Rubik', '600') }, style]}
    >
      {message}
    </Typography>
  )
}
