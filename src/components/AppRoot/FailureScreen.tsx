import { Box, Button, Typography, useTheme, VStack } from '@habitra/native-ui'
import { View } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting'
import { disableQueryPersistence, removeSnapshot } from '../../utils/queryClient'
import { restart } from '../../utils/restart'
import { within } from '../../utils/timeLimit'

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
          <Typography variation="semibold.title.two" aria-level={1} style={centred}>
            An error has occurred.
          </Typography>
          <Typography style={centred}>
            We apologize for the inconvenience - our team of developers have been notified.
          </Typography>
          <Typography style={centred}>If this problem persists, please contact Habitra support.</Typography>
          <Button onPress={() => restartAfresh()}>RESTART APP</Button>
        </VStack>
      </Box>
    </View>
  )
}

/**
 * The record that can't be drawn may be among the stored server data, and would come back with each restart. What the
 * resident has changed and the platform hasn't got yet is stored elsewhere, and stays.
 */
async function restartAfresh() {
  disableQueryPersistence() // Or this run would store the record again.
  await within(REMOVAL_LIMIT, removeSnapshot()).catch(crashReporting.captureException)
  await restart()
}

const REMOVAL_LIMIT = 2000
