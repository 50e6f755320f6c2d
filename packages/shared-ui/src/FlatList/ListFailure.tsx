import { useTheme } from '@habitra/tokens'
import { Button } from '../Button'
import { useOwnTexts } from '../kitTexts'
import { VStack } from '../Stack'
import { Typography } from '../Typography'

/** In place of records that could not be read. */
export function ListFailure({ onRetry }: { onRetry?: () => void }) {
  const { spacing } = useTheme()
  const { failed, tryAgain } = useOwnTexts(english, spanish)
  return (
    <VStack align="center" spacing={spacing.md} style={{ paddingVertical: spacing.xxl, paddingHorizontal: spacing.md }}>
      <Typography role="alert" style={{ textAlign: 'center' }}>
        {failed}
      </Typography>
      {onRetry && (
        <Button variation="outlined" onPress={() => onRetry()}>
          {tryAgain}
        </Button>
      )}
    </VStack>
  )
}

const english = { failed: 'An error occurred', tryAgain: 'Try again' }
const spanish = { failed: 'Ocurrió un error', tryAgain: 'Intentar otra vez' }
