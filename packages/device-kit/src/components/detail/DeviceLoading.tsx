import { Skeleton, Spacer, VStack } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'

/** Stands where a device's detail view will be. */
export function DeviceLoading() {
  const { spacing } = useTheme()
  return (
    <VStack align="center" spacing={spacing.xl} style={{ flexGrow: 1, paddingVertical: spacing.xl }}>
      <DeviceHeaderLoading />
      <Spacer width={160} height={160} />
    </VStack>
  )
}

export function DeviceHeaderLoading() {
  const { spacing } = useTheme()
  return (
    <VStack align="center" spacing={spacing.xs} width="100%">
      <Skeleton width={172} textVariation="semibold.title.two" />
      <Skeleton width={72} height={24} />
    </VStack>
  )
}
