import { HStack, Skeleton, VStack } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import type { DeviceCardSize } from '../../config/options'
import { deviceCardTitleSizeMap } from './DeviceCardTexts'

type Props = { size?: DeviceCardSize; style?: StyleProp<ViewStyle> }

/** Stands where a card will be, as high as one with buttons: what is below it then stays where it is. */
export function DeviceCardLoading({ size = 'small', style }: Props) {
  const { colors, rounding, spacing } = useTheme()
  const box = {
    paddingBottom: spacing.sm,
    backgroundColor: colors.backgroundRaised,
    borderRadius: rounding.raisedSurface,
  }
  return (
    <View style={[{ maxWidth: 432, overflow: 'hidden' }, box, style]}>
      <HStack align="center" style={{ padding: 16 }}>
        <Skeleton circle width={size === 'large' ? 96 : 64} style={{ marginRight: 20 }} />
        <VStack spacing={8}>
          <Skeleton width={94} textVariation={deviceCardTitleSizeMap[size]} />
          <Skeleton width={72} height={24} style={{ borderRadius: 12 }} />
        </VStack>
      </HStack>
      <HStack flexChildren>
        <ActionLoading />
        <ActionLoading />
      </HStack>
    </View>
  )
}

const ActionLoading = () => (
  <View style={{ height: 48, alignItems: 'center', justifyContent: 'center' }}>
    <Skeleton width={45} textVariation="semibold.body.medium" />
  </View>
)
