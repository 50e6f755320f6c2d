import { View, type AccessibilityActionEvent } from 'react-native'
import { getDefaultActions, getNewIndex, strings } from './a11yActions'
import type { ActionName, ListItemA11yWrapperProps } from './types'

/** Presents a row to screen readers as one element, with actions that move, remove or add it. */
export function ListItemA11yWrapper({
  'aria-label': label,
  role,
  actions,
  children,
  onIndexChange,
  movesStyle: _movesStyle,
  style,
  ...place
}: ListItemA11yWrapperProps) {
  const offered = actions ?? getDefaultActions(place.index)
  const act = ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
    const index = getNewIndex(actionName, place)
    if (index !== undefined) onIndexChange?.(index, { actionName: actionName as ActionName })
  }
  return (
    <View
      accessible
      role={role}
      aria-label={label}
      accessibilityActions={offered.map((name) => ({ name, label: strings.labels[name] }))}
      onAccessibilityAction={act}
      style={style}
    >
      {children}
    </View>
  )
}
