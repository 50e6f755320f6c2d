export { AppTourStack } from './AppTourStack'
export { SkipTourDialog } from './components/SkipTourDialog'
export { Overview } from './Overview'
export {
  useClearTourItemsViewed,
  useIsTourDismissed,
  useSetTourDismissed,
  useSetTourItemViewed,
  type TourItemsViewed,
  type TourSection,
} from './progress'
