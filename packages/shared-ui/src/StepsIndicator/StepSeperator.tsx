import { useWindowDimensionsQuery } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'

/** A bar that leads to a step; it is filled as soon as that step has been reached. */
export function StepSeperator({ complete, inProgress }: { complete: boolean; inProgress: boolean }) {
  const { colors, rounding } = useTheme()
  const { small } = useWindowDimensionsQuery()
  const isFilled = inProgress || (small && complete)
  return (
    <View
      style={{
        flex: 1,
        height: 8,
        marginTop: 8,
        marginHorizontal: small ? 4 : 12,
        borderWidth: 1,
        borderRadius: rounding.md,
        borderColor: inProgress ? colors.primary : colors.borderLow,
        backgroundColor: isFilled ? colors.primary : colors.borderLow,
      }}
    />
  )
}
