export { DebugMenuContextProvider, useDebugMenuContext, type DebugMenuContextValue } from './DebugMenuContext'
