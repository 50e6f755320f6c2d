export { AppTourStack } from './AppTourStack'
export { SkipTourDialog } from './components/SkipTourDialog'
export { Overview } from './Overview'
export { useClearTourItemsViewed, useSetTourItemViewed, type TourItemsViewed, type TourSection } from './progress'
