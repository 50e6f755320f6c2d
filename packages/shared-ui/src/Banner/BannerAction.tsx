import { useTheme } from '@habitra/tokens'
import { PressableOpacity, touchReach } from '../PressableOpacity'
import { HStack } from '../Stack'
import { plainText } from '../Text/plainText'
import { Typography } from '../Typography'
import { useBannerColors } from './colors'

export interface BannerActionProps {
  label: string
  onPress: () => void
}

/** A text button inside a banner. */
export function BannerAction(props: BannerActionProps) {
  const { spacing } = useTheme()
  return <Action {...props} sideReach={spacing.md} />
}

export function BannerActions({ actions }: { actions: readonly BannerActionProps[] }) {
  const { spacing } = useTheme()
  return (
    <HStack wrap spacing={spacing.sm} style={{ rowGap: spacing.lg }}>
      {actions.map((action) => (
        <Action key={action.label} {...action} sideReach={spacing.sm / 2} />
      ))}
    </HStack>
  )
}

/** `sideReach` is how far a press may miss the label at its sides; neighbours share the gap between them. */
function Action({ label, onPress, sideReach }: BannerActionProps & { sideReach: number }) {
  const { config, spacing } = useTheme()
  const { title } = useBannerColors()
  return (
    <PressableOpacity role="button" onPress={() => onPress()} style={touchReach(spacing.md, sideReach)}>
      <Typography
        {...plainText}
        variation="semibold.title.six"
        style={{ color: title, textTransform: config.capitalizeButtonLabel ? 'uppercase' : 'none' }}
      >
        {label}
      </Typography>
    </PressableOpacity>
  )
}
