export { currentAutomationAtom, useCurrentAutomation } from './useCurrentAutomation'
