import type { IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { useContext, useEffect, useRef, type ReactNode } from 'react'
import { View } from 'react-native'
import { AccordionButton } from './AccordionButton'
import type { AccordionButtonContainerProps } from './AccordionButtonContainer'
import { AccordionContent } from './AccordionContent'
import { PanelContext } from './PanelContext'

export interface AccordionPanelProps extends Pick<AccordionButtonContainerProps, 'renderIconExpand'> {
  /** A text, or a view that is drawn as it is. */
  title: ReactNode
  children?: ReactNode
  iconLeft?: IconComponent
  iconLeftColor?: string
  isLoading?: boolean
  /** Called each time the panel opens, and when it starts open. */
  onOpen?: () => void
}

export function AccordionPanel({ children, isLoading = false, onOpen, ...button }: AccordionPanelProps) {
  const { colors } = useTheme()
  const { id, isExpanded, truncate, onToggle } = useContext(PanelContext)
  const header = useRef<View>(null)
  useEffect(() => {
    if (isExpanded) onOpen?.()
  }, [isExpanded, onOpen])
  return (
    <View style={{ borderBottomWidth: 1, borderTopWidth: id === 0 ? 1 : 0, borderColor: colors.borderLow }}>
      <View ref={header}>
        <AccordionButton {...button} id={id} isExpanded={isExpanded} onToggle={onToggle} />
      </View>
      <AccordionContent header={header} isLoading={isLoading} isExpanded={isExpanded} truncate={truncate}>
        {children}
      </AccordionContent>
    </View>
  )
}

AccordionPanel.displayName = 'AccordionPanel'
