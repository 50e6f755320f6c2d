import { useState } from 'react'

interface AccordionStateOptions {
  allowMultiple?: boolean
  /** By their place, from 0; read once. */
  initiallyExpandedPanels?: readonly number[]
}

/** Keeps the open panels of an `Accordion`, which takes the result whole. */
export function useAccordionState({ allowMultiple = false, initiallyExpandedPanels = [] }: AccordionStateOptions = {}) {
  const [expandedPanels, onChange] = useState(initiallyExpandedPanels)
  return { allowMultiple, expandedPanels, onChange }
}
