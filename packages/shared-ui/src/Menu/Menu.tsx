import { useTheme } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { Platform, type StyleProp, type ViewStyle } from 'react-native'
import { useWindowDimensionsQuery } from '@habitra/hooks'
import { useKitTexts } from '../kitTexts'
import { Popover, PopoverPanel, type PopoverProps } from '../Popover'
import { MenuFlatList, MenuSectionList, type MenuListProps, type SectionLooks } from './lists'
import type { MenuOption, MenuOptionSection } from './types'

interface MenuProps
  extends
    MenuListProps,
    SectionLooks,
    Pick<PopoverProps, 'targetRef' | 'placement' | 'offset' | 'backdropStyle'>,
    Pick<ViewStyle, 'minWidth' | 'minHeight'> {
  options?: readonly MenuOption[]
  sections?: readonly MenuOptionSection[]
  header?: ReactNode
  footer?: ReactNode
  /** In a wide browser window, like the other measures. */
  width?: number
  style?: StyleProp<ViewStyle>
}

/** Options that open from a button: `useMenu` holds the state of both. */
export function Menu({
  options,
  sections,
  header,
  footer,
  targetRef,
  placement,
  offset,
  backdropStyle,
  width,
  minWidth,
  minHeight,
  sectionHeaderStyle,
  SectionHeaderComponent,
  style,
  testID,
  ...list
}: MenuProps) {
  const { shadows, spacing } = useTheme()
  const { menu } = useKitTexts()
  const { small: isNarrow } = useWindowDimensionsQuery()
  const { visible, onClose, height } = list
  const isWide = Platform.OS === 'web' && !isNarrow
  return (
    <Popover
      visible={visible}
      onClose={onClose}
      aria-label={list['aria-label'] ?? menu}
      {...(Platform.OS === 'web' && { targetRef, placement, offset, backdropStyle })}
    >
      <PopoverPanel
        testID={testID}
        width={isWide ? width : undefined}
        style={[
          shadows.bottomSheet,
          isWide ? { paddingBottom: spacing.md, height, minWidth, minHeight } : { paddingBottom: spacing.xxxl },
          style,
        ]}
      >
        {header}
        {options && <MenuFlatList {...list} options={options} />}
        {sections && (
          <MenuSectionList {...list} {...{ sectionHeaderStyle, SectionHeaderComponent }} options={sections} />
        )}
        {footer}
      </PopoverPanel>
    </Popover>
  )
}
