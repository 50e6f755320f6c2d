import { plainText, Pressable, pressBySpace, Typography, useRadioKeys, useTheme } from '@habitra/native-ui'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BottomDrawer } from '../BottomDrawer'

interface ChoiceListProps {
  title: string
  labels: readonly string[]
  /** The place of the choice that holds, or -1. */
  selected: number
  onSelect: (index: number) => void
  maxHeight: number
}

interface SelectDrawerProps extends Omit<ChoiceListProps, 'maxHeight'> {
  visible: boolean
  subheader: string
  /** The resident leaves without a choice. */
  onClose: () => void
}

export function SelectDrawer({ visible, subheader, onClose, ...list }: SelectDrawerProps) {
  const { spacing } = useTheme()
  const maxHeight = useWindowDimensions().height * 0.75
  return (
    <BottomDrawer
      visible={visible}
      onClose={onClose}
      hasCloseButton={false}
      maxHeight={maxHeight}
      aria-label={list.title}
    >
      <Typography aria-level={2} variation="bold.title.four">
        {list.title}
      </Typography>
      <Typography
        {...plainText}
        variation="bold.title.six"
        color="mutedTextGrayscale"
        style={{ textTransform: 'uppercase', letterSpacing: 0.25 }}
      >
        {subheader}
      </Typography>
      <View style={{ flexShrink: 1, paddingVertical: spacing.xs }}>
        <ChoiceList {...list} maxHeight={maxHeight - 68} />
      </View>
    </BottomDrawer>
  )
}

function ChoiceList({ title, labels, selected, onSelect, maxHeight }: ChoiceListProps) {
  const { colorByMode } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const { groupRef, getTabIndex } = useRadioKeys({ start: Math.max(selected, 0) })
  return (
    <ScrollView style={{ flexGrow: 0, maxHeight }} contentContainerStyle={{ paddingBottom: bottom }}>
      <View ref={groupRef} role="radiogroup" aria-label={title}>
        {labels.map((label, index) => {
          const press = () => onSelect(index)
          const isSelected = index === selected
          return (
            <Pressable
              key={index}
              role="radio"
              aria-checked={isSelected}
              tabIndex={getTabIndex(index)}
              {...pressBySpace(press)}
              onPress={press}
              style={({ pressed }) => [
                // The list would cut off the ring that the keyboard's choice has.
                { margin: 4, paddingVertical: 8, paddingHorizontal: 12, borderRadius: 4 },
                (pressed || isSelected) && { backgroundColor: colorByMode('gray100', 'gray800') },
              ]}
            >
              <Typography>{label}</Typography>
            </Pressable>
          )
        })}
      </View>
    </ScrollView>
  )
}
