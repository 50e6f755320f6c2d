import { Button, HStack, Typography, useTheme, VStack } from '@habitra/native-ui'
import { common } from '../../utils/strings'

interface AnswersProps {
  question: string
  onYes: () => void
  onNo: () => void
}

/** A question to the resident. */
export function Answers({ question, onYes, onNo }: AnswersProps) {
  const { spacing } = useTheme()
  const { yes, no } = common.localeStrings
  return (
    <VStack spacing={spacing.md} role="group" aria-label={question}>
      <Typography variation="semibold.body.large">{question}</Typography>
      <HStack flexChildren spacing={spacing.md}>
        <Button variation="outlined" onPress={onYes}>
          {yes}
        </Button>
        <Button variation="outlined" onPress={onNo}>
          {no}
        </Button>
      </HStack>
    </VStack>
  )
}
