import { Grid, PressableOpacity, pressBySpace, useRadioKeys } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

interface ChoiceGridProps<Option> {
  /** What is chosen. */
  label: string
  options: readonly Option[]
  isSelected: (option: Option) => boolean
  getLabel: (option: Option) => string
  onSelect: (option: Option) => void
  children: (option: Option, isSelected: boolean) => ReactNode
  style?: StyleProp<ViewStyle>
}

/** One of many small pictures. */
export function ChoiceGrid<Option>({
  label,
  options,
  isSelected,
  getLabel,
  onSelect,
  children,
  style,
}: ChoiceGridProps<Option>) {
  const selected = options.findIndex(isSelected)
  const { groupRef, getTabIndex } = useRadioKeys({ start: Math.max(selected, 0), wraps: true })
  return (
    <View ref={groupRef} role="radiogroup" aria-label={label} style={style}>
      <Grid numColumns={6} gap={24}>
        {options.map((option, index) => {
          const press = () => onSelect(option)
          return (
            <PressableOpacity
              key={index}
              role="radio"
              aria-checked={index === selected}
              aria-label={getLabel(option)}
              tabIndex={getTabIndex(index)}
              {...pressBySpace(press)}
              onPress={press}
              style={{ alignSelf: 'center', borderRadius: 8 }}
            >
              {children(option, index === selected)}
            </PressableOpacity>
          )
        })}
      </Grid>
    </View>
  )
}
