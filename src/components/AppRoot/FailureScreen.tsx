import { Box, Button, Typography, useTheme, VStack } from '@habitra/native-ui'
import { View } from 'react-native'
import { restart } from '../../utils/restart'

/** Uses no table of texts: it has to work whatever has failed. */
export function FailureScreen() {
  const { colors, spacing } = useTheme()
  const centred = { textAlign: 'center' } as const
  return (
    <View
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        padding: spacing.md,
        backgroundColor: colors.pageBackground,
      }}
    >
      <Box role="alert" style={{ maxWidth: 400 }}>
        <VStack align="center" spacing={spacing.md}>
          <Typography variation="semibold.title.two" style={centred}>
            An error has occurred.
          </Typography>
          <Typography style={centred}>
            We apologize for the inconvenience - our team of developers have been notified.
          </Typography>
          <Typography style={centred}>If this problem persists, please contact Habitra support.</Typography>
          <Button onPress={() => void restart()}>RESTART APP</Button>
        </VStack>
      </Box>
    </View>
  )
}
