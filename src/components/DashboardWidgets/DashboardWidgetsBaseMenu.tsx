import { useMenu } from '@habitra/hooks'
import { Kabob } from '@habitra/icons'
import { Pressable, touchReach, useTheme } from '@habitra/native-ui'
import { createContext, useContext } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { a11y } from '../../utils/strings'
import { Menu, MenuHeader, type MenuOption } from '../Menu'

export interface WidgetMenuProps {
  /** Stands above the options in the open menu. */
  headerTitle: string
  deviceMenuOptions?: MenuOption[]
  /** Shows the button though it can't be pressed. */
  isDisabledMenu?: boolean
}

/** Of the widget around the button, whose name a browser's screen reader then adds. */
export const CardID = createContext<string | undefined>(undefined)

/** The button at a widget's corner with the menu that it opens; nothing without options. */
export function DashboardWidgetsBaseMenu({
  headerTitle,
  deviceMenuOptions = [],
  isDisabledMenu = false,
  style,
}: WidgetMenuProps & { style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme()
  const { buttonProps, menuProps } = useMenu()
  // All these buttons have the same name.
  const description = { accessibilityHint: headerTitle, 'aria-describedby': useContext(CardID) }
  if (deviceMenuOptions.length === 0 && !isDisabledMenu) return null
  return (
    <>
      <Pressable
        {...buttonProps}
        {...description}
        role="button"
        aria-label={a11y.localeStrings.open_menu_a11y_label}
        disabled={isDisabledMenu}
        hitSlop={16}
        style={[touchReach(8), style]}
      >
        {({ pressed }) => (
          <View style={{ padding: 4, borderRadius: 14, backgroundColor: pressed ? colors.skeletonPrimary : undefined }}>
            <Kabob size={20} color={isDisabledMenu ? colors.disabledLight : colors.iconTier4} />
          </View>
        )}
      </Pressable>
      <Menu
        visible={menuProps.visible}
        onClose={menuProps.onClose}
        header={<MenuHeader name={headerTitle} />}
        options={deviceMenuOptions}
      />
    </>
  )
}
