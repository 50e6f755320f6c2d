import { HStack, Skeleton, useKitTexts, useTheme, VStack } from '@habitra/native-ui'

/** Stands in a tab at the top of a screen until its content is drawn for the first time. */
export function TabPlaceholder({ isStill }: { isStill?: boolean }) {
  const { spacing } = useTheme()
  const { loading } = useKitTexts()
  const box = { borderRadius: 4 }
  const line = <Skeleton isStill={isStill} textVariation="regular.body.large" width="25%" style={box} />
  return (
    <VStack accessible role="progressbar" aria-label={loading} spacing={spacing.xxs} style={{ margin: spacing.md }}>
      {line}
      <HStack spacing={spacing.md} flexChildren style={{ height: 100 }}>
        <Skeleton isStill={isStill} height="100%" style={box} />
        <Skeleton isStill={isStill} height="100%" style={box} />
      </HStack>
      <VStack style={{ marginTop: spacing.lg }}>{line}</VStack>
      <Skeleton isStill={isStill} height={100} style={box} />
      <Skeleton isStill={isStill} height={100} style={[box, { marginTop: spacing.sm }]} />
    </VStack>
  )
}
