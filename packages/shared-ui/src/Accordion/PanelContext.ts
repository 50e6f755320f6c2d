import { createContext } from 'react'

/** What an accordion tells each of its panels. */
export const PanelContext = createContext({
  id: 0,
  isExpanded: false,
  truncate: true,
  onToggle: (_id: number): void => undefined,
})
