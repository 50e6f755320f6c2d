import { ChevronRight } from '@habitra/icons'
import { Box, HStack, plainText, PressableOpacity, Skeleton, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import type { GuestAccessRoutes, StackNavigation } from '../../../components/navigation'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { logEvent } from '../../../utils/analytics'
import type { ActivationType } from '../../../utils/unitAccess'
import { deliveryCodeEventData } from '../events'
import { GuestTypeToIcon } from '../GuestTypeToIcon'
import { localeStrings } from './strings'

interface NewCodeCardProps {
  type: ActivationType
  name: string
  description: string
  /** How many more such guests there may be; absent for as many as the resident likes. */
  remaining?: number
}

/** A kind of code that a guest can get. */
export function NewCodeCard({ type, name, description, remaining }: NewCodeCardProps) {
  const { colors, spacing } = useTheme()
  const open = useOpen(type)
  const Icon = GuestTypeToIcon[type]
  const disabled = remaining === 0
  const { x_more_passes_allowed, no_more_passes_allowed, formatString } = localeStrings
  return (
    <PressableOpacity role="button" disabled={disabled} onPress={open} style={{ opacity: disabled ? 0.4 : 1 }}>
      <Box style={{ gap: spacing.xs }}>
        <HStack spacing={spacing.xs} align="center">
          <Icon size={24} color={colors.primary} />
          <Typography {...plainText} variation="semibold.title.five" style={{ flex: 1 }}>
            {name}
          </Typography>
          <ChevronRight size={24} color={colors.primary} />
        </HStack>
        <Typography>{description}</Typography>
        {remaining !== undefined && (
          <Typography variation="semibold.caption.large" color={disabled ? 'externalLinksRedSalmon' : 'textCaption'}>
            {disabled ? no_more_passes_allowed : formatString(x_more_passes_allowed, remaining)}
          </Typography>
        )}
      </Box>
    </PressableOpacity>
  )
}

function useOpen(type: ActivationType) {
  const { navigate } = useNavigation<StackNavigation<GuestAccessRoutes>>()
  const { navigate: openModal } = useNavigation()
  const { unavailableOffline } = useOfflineBannerContext()
  const openDelivery = () => {
    logEvent(deliveryCodeEventData)
    openModal('NewBuildingCode')
  }
  return () => {
    if (type !== 'delivery') navigate('NewAccess', { activationType: type })
    // It asks for the code at once.
    else void unavailableOffline(openDelivery)
  }
}

/** Stand for the question and its answers. */
export const NewCodeCardsLoading = () => (
  <>
    <Skeleton width={180} textVariation="semibold.title.five" />
    {[1, 2, 3].map((card) => (
      <NewCodeCardLoading key={card} />
    ))}
  </>
)

function NewCodeCardLoading() {
  const { spacing } = useTheme()
  return (
    <Box style={{ gap: spacing.xs }}>
      <HStack spacing={spacing.xs} align="center">
        <Skeleton circle width={24} />
        <Skeleton width={120} textVariation="semibold.title.five" />
      </HStack>
      <Skeleton width="100%" textVariation="regular.body.medium" />
      <Skeleton width="70%" textVariation="regular.body.medium" />
      <Skeleton width={160} textVariation="semibold.caption.large" />
    </Box>
  )
}
