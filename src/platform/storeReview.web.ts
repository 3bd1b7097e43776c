/*
 * Hands a review request to the local server and resolves without waiting.
 */
import type { StoreReview } from './storeReview'
import { tellLocalServer } from './tellLocalServer'

export const storeReview: StoreReview = {
  request: async () => tellLocalServer('app-store', 'review'),
}
