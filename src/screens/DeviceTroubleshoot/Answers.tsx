import { useOneAtATime } from '@habitra/hooks'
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
  // What follows an answer may take a moment, in which the other one would have the last word.
  const answer = useOneAtATime(true, (follow: () => unknown) => follow())
  return (
    <VStack spacing={spacing.md} role="group" aria-label={question}>
      <Typography variation="semibold.body.large">{question}</Typography>
      <HStack flexChildren spacing={spacing.md}>
        <Button variation="outlined" onPress={() => answer(onYes)}>
          {yes}
        </Button>
        <Button variation="outlined" onPress={() => answer(onNo)}>
          {no}
        </Button>
      </HStack>
    </VStack>
  )
}
