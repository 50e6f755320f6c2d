import { ownModule } from '../ownModule'
import type { Review } from './types'

interface StoreReviewModule {
  isAvailableAsync: () => Promise<boolean>
  requestReview: () => Promise<void>
}

const module = ownModule<StoreReviewModule>('ExpoStoreReview')

export const review: Review = {
  isAvailable: async () => (await module?.isAvailableAsync()) ?? false,
  request: async () => module?.requestReview(),
}
