import { plainText, PressableOpacity, Typography, useTheme } from '@habitra/native-ui'
import { localeStrings } from './strings'

interface EmptySectionProps {
  /** Makes the first one. */
  onPress: () => void
}

export const NoScenesV2 = (props: EmptySectionProps) => (
  <EmptySection {...props} title={localeStrings.no_scenes_title} text={localeStrings.no_scenes_text} />
)

export const NoAutomations = (props: EmptySectionProps) => (
  <EmptySection {...props} title={localeStrings.no_automations_title} text={localeStrings.no_automations_text} />
)

function EmptySection({ title, text, onPress }: EmptySectionProps & { title: string; text: string }) {
  const { spacing } = useTheme()
  return (
    <PressableOpacity
      role="button"
      onPress={onPress}
      style={{ alignItems: 'center', gap: spacing.xs, paddingVertical: spacing.xl }}
    >
      <Typography {...plainText} variation="semibold.title.four" color="primary" style={{ textAlign: 'center' }}>
        {title}
      </Typography>
      <Typography variation="regular.caption.large" style={{ textAlign: 'center' }}>
        {text}
      </Typography>
    </PressableOpacity>
  )
}
