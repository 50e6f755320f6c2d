export { Accordion, type AccordionProps } from './Accordion'
export { AccordionPanel, type AccordionPanelProps } from './AccordionPanel'
export { useAccordionState } from './useAccordionState'
