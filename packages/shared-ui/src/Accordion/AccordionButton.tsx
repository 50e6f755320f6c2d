import { useTheme } from '@habitra/tokens'
import { HStack } from '../Stack'
import { Typography } from '../Typography'
import { AccordionButtonContainer, type AccordionButtonContainerProps } from './AccordionButtonContainer'
import type { AccordionPanelProps } from './AccordionPanel'

type AccordionButtonProps = Omit<AccordionButtonContainerProps, 'children'> &
  Pick<AccordionPanelProps, 'title' | 'iconLeft' | 'iconLeftColor'>

/** The heading of a panel. */
export function AccordionButton({ title, iconLeft: Icon, iconLeftColor, ...props }: AccordionButtonProps) {
  const { colors, spacing } = useTheme()
  return (
    <AccordionButtonContainer {...props}>
      <HStack spacing={spacing.md} align="center" style={{ flex: 1 }}>
        {Icon && <Icon size={32} color={iconLeftColor ?? colors.iconTier2} />}
        {typeof title === 'string' ? (
          <Typography color="textTitle" selectable={false} style={{ flexShrink: 1 }}>
            {title}
          </Typography>
        ) : (
          title
        )}
      </HStack>
    </AccordionButtonContainer>
  )
}
