import { useTheme } from '@habitra/tokens'
import { useRef, type ComponentType, type ReactNode } from 'react'
import { Platform, ScrollView, View, type StyleProp, type TextStyle } from 'react-native'
import { useKitTexts } from '../kitTexts'
import { plainText } from '../Text'
import { Typography } from '../Typography'
import { MenuActions } from './MenuActions'
import { MenuItem } from './MenuItem'
import type { MenuOption, MenuOptionSection } from './types'
import { useFocus } from './useFocus'

export interface MenuListProps {
  visible: boolean
  onClose: () => void
  /** Whether the Backspace key leaves what an option shows. */
  backspaceReturn?: boolean
  /** Of the panel around the list; by default the list is as high as its options. */
  height?: number
  /** What a screen reader calls the list. */
  'aria-label'?: string
  testID?: string
}

export const MenuFlatList = ({ options, ...props }: MenuListProps & { options: readonly MenuOption[] }) => (
  <MenuList {...props} options={options} drawRows={(drawRow) => options.map((_, index) => drawRow(index))} />
)

export interface SectionLooks {
  sectionHeaderStyle?: StyleProp<TextStyle>
  SectionHeaderComponent?: ComponentType<MenuOptionSection>
}

export function MenuSectionList({
  options: sections,
  sectionHeaderStyle,
  SectionHeaderComponent,
  ...props
}: MenuListProps & SectionLooks & { options: readonly MenuOptionSection[] }) {
  const { colors, spacing } = useTheme()
  const rule = { borderBottomWidth: 1, borderColor: colors.gray400, marginVertical: spacing.md }
  const drawHeader = ({ title, data }: MenuOptionSection) =>
    SectionHeaderComponent ? (
      <SectionHeaderComponent title={title} data={data} />
    ) : (
      <Typography
        {...plainText}
        type="title6"
        style={[{ marginBottom: spacing.xs, textTransform: 'uppercase' }, sectionHeaderStyle]}
      >
        {title}
      </Typography>
    )
  return (
    <MenuList
      {...props}
      options={sections.flatMap(({ data }) => data)}
      drawRows={(drawRow) =>
        sections.map((section, index) => {
          const start = sections.slice(0, index).reduce((count, { data }) => count + data.length, 0)
          return (
            <View key={index} role="group" aria-label={section.title}>
              {index > 0 && <View style={rule} />}
              {drawHeader(section)}
              {section.data.map((_, place) => drawRow(start + place))}
            </View>
          )
        })
      }
    />
  )
}

interface ListProps extends MenuListProps {
  /** Those of all sections in one list. */
  options: readonly MenuOption[]
  drawRows: (drawRow: (position: number) => ReactNode) => ReactNode
}

function MenuList({ options, drawRows, visible, onClose, backspaceReturn, height, testID, ...props }: ListProps) {
  const { spacing } = useTheme()
  const texts = useKitTexts()
  const ref = useRef<View>(null)
  const { selected, focused, onPress, onBack } = useFocus({ options, visible, onClose, backspaceReturn, ref })

  const drawRow = (position: number) => {
    const option = options[position]
    if (!option) return null
    const { to, render: _render, title: _title, ...row } = option
    return (
      <MenuItem
        key={`${option.label}${position}`}
        {...row}
        // On phones its screen opens once the menu has gone.
        to={Platform.OS === 'web' ? to : undefined}
        focused={position === focused}
        onPress={() => onPress(position)}
      />
    )
  }
  return (
    <View
      ref={ref}
      testID={testID}
      {...(!selected && { role: 'menu', 'aria-label': props['aria-label'] ?? texts.menu, tabIndex: 0 })}
      style={{ flexShrink: 1 }}
    >
      {selected ? (
        <MenuActions title={selected.title} back={onBack}>
          {selected.render}
        </MenuActions>
      ) : (
        <ScrollView style={{ flexGrow: 0, height: height && height - 2 * spacing.md }}>{drawRows(drawRow)}</ScrollView>
      )}
    </View>
  )
}
