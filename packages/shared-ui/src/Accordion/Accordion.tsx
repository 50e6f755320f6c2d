import { Children, isValidElement, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { PanelContext } from './PanelContext'

export interface AccordionProps {
  /** The open ones, by their place from 0. */
  expandedPanels: readonly number[]
  onChange: (expandedPanels: readonly number[]) => void
  allowMultiple?: boolean
  /** Whether long content opens only in part at first. */
  truncate?: boolean
  /** Nothing but `AccordionPanel`. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A list of headings that open what is below them. */
export function Accordion({
  expandedPanels,
  onChange,
  allowMultiple = false,
  truncate = true,
  children,
  style,
}: AccordionProps) {
  const onToggle = (id: number) => onChange(togglePanel(expandedPanels, id, allowMultiple))
  return (
    <View style={style}>
      {Children.map(children, (child, id) => (
        <PanelContext value={{ id, isExpanded: expandedPanels.includes(id), truncate, onToggle }}>
          {checkPanel(child)}
        </PanelContext>
      ))}
    </View>
  )
}

function togglePanel(expanded: readonly number[], id: number, allowMultiple: boolean) {
  if (expanded.includes(id)) return expanded.filter((other) => other !== id)
  return allowMultiple ? [...expanded, id] : [id]
}

function checkPanel(child: ReactNode) {
  if (isValidElement(child) && typeof child.type === 'function' && 'displayName' in child.type)
    if (child.type.displayName === 'AccordionPanel') return child
  throw new Error('AccordionPanel is the only valid child of Accordion')
}
