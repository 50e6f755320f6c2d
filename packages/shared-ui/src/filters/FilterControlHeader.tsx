import { ArrowLeft } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { View } from 'react-native'
import { Hoverable } from '../Hoverable'
import { PressableOpacity } from '../PressableOpacity'
import { plainText } from '../Text'
import { Typography } from '../Typography'
import { useFilterTexts } from './strings'
import type { FilterDef } from './types'

interface FilterControlHeaderProps {
  filterDef: FilterDef
  /** There is a way back only with it. */
  onBackPress?: () => void
}

/** Says above a control which filter it sets. */
export function FilterControlHeader({ filterDef, onBackPress }: FilterControlHeaderProps) {
  const { colors, rounding, spacing } = useTheme()
  const { back } = useFilterTexts()
  const { label, icon: Icon, iconProps } = filterDef
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: spacing.xs,
        minHeight: 44,
        paddingHorizontal: onBackPress ? spacing.xs : spacing.sm,
        borderBottomWidth: 1,
        borderColor: colors.filterMenuDivider,
      }}
    >
      {onBackPress && (
        <Hoverable>
          {({ hovered }) => (
            <PressableOpacity
              role="button"
              aria-label={back}
              onPress={onBackPress}
              style={({ pressed }) => ({
                padding: spacing.xs,
                borderRadius: rounding.md,
                backgroundColor: hovered || pressed ? colors.filterMenuItemHoverBackground : 'transparent',
              })}
            >
              <ArrowLeft size={16} color={colors.filterHeaderText} />
            </PressableOpacity>
          )}
        </Hoverable>
      )}
      {Icon && <Icon size={14} color={colors.filterHeaderAdornment} {...iconProps} />}
      <Typography
        {...plainText}
        variation="semibold.title.six"
        color="filterHeaderText"
        selectable={false}
        style={{ flexShrink: 1 }}
      >
        {label}
      </Typography>
    </View>
  )
}
