import { plainText, PressableOpacity, Typography, useTheme } from '@habitra/native-ui'
import { localeStrings } from './strings'

/** In place of the scenes: a press makes the first one. */
export function NoScenesV2({ onPress }: { onPress: () => void }) {
  const { spacing } = useTheme()
  return (
    <PressableOpacity
      role="button"
      onPress={onPress}
      style={{ alignItems: 'center', gap: spacing.xs, paddingVertical: spacing.xl }}
    >
      <Typography {...plainText} variation="semibold.title.four" color="primary" style={{ textAlign: 'center' }}>
        {localeStrings.no_scenes_title}
      </Typography>
      <Typography variation="regular.caption.large" style={{ textAlign: 'center' }}>
        {localeStrings.no_scenes_text}
      </Typography>
    </PressableOpacity>
  )
}
