import { useOneAtATime, useWebEvent } from '@habitra/hooks'
import { focusItem, useTheme } from '@habitra/native-ui'
import { useRef, type PropsWithChildren, type ReactNode } from 'react'
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native'
import { BottomDrawer } from '../BottomDrawer'
import { afterModal } from '../Modal'
import { MenuItem, type MenuOption } from './MenuItem'

export interface MenuProps {
  visible: boolean
  onClose: () => void
  /**
   * As a rule a `MenuHeader`, which also names the menu to screen readers. A function is given what closes the menu and
   * then runs an action, as a press on an option does.
   */
  header?: ReactNode | ((choose: (action?: () => void) => void) => ReactNode)
  options?: readonly MenuOption[]
  footer?: ReactNode
  /** Of the list; by default it is as high as its options. */
  height?: number
  style?: StyleProp<ViewStyle>
  testID?: string
  'aria-label'?: string
}

/** A drawer with options. A press closes it, and runs the option once the drawer has gone. */
export function Menu({ visible, onClose, header, options, footer, height, style, testID, ...props }: MenuProps) {
  const { spacing } = useTheme()
  const choose = useOneAtATime(visible, (action?: () => void) => {
    onClose()
    if (action) afterModal(action)
  })
  return (
    <BottomDrawer {...props} visible={visible} onClose={onClose}>
      <Content testID={testID} style={style}>
        {typeof header === 'function' ? header(choose) : header}
        {options && (
          <ScrollView style={{ flexGrow: 0, height: height && height - 2 * spacing.md }}>
            <View role="menu" style={{ gap: 8 }}>
              {options.map((option, index) => (
                <MenuItem key={`${option.label}${index}`} option={option} onPress={choose} />
              ))}
            </View>
          </ScrollView>
        )}
        {footer}
      </Content>
    </BottomDrawer>
  )
}

/** In the browser the arrow keys move from option to option, also from the header. */
function Content({ style, ...props }: PropsWithChildren<Pick<MenuProps, 'testID' | 'style'>>) {
  const content = useRef<View>(null)
  useWebEvent(content, 'keydown', (event) => {
    if (event.currentTarget instanceof HTMLElement) focusItem(event.currentTarget, event)
  })
  return <View ref={content} {...props} style={[{ flexShrink: 1 }, style]} />
}
