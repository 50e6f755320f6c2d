import { Typography, useTheme, VStack } from '@habitra/native-ui'
import { BroadcastIllustration as BroadcastEmptyIllustration } from '../../components/PublicTour'
import { localeStrings } from './strings'

export function EmptyMessageList() {
  const { spacing } = useTheme()
  return (
    <VStack align="center" spacing={spacing.md} style={{ padding: spacing.md }}>
      <BroadcastEmptyIllustration />
      <Typography variation="semibold.title.three" color="primary" style={{ textAlign: 'center' }}>
        {localeStrings.broadcast_empty_title}
      </Typography>
      <Typography variation="regular.body.medium" style={{ textAlign: 'center' }}>
        {localeStrings.broadcast_empty_text}
      </Typography>
    </VStack>
  )
}
