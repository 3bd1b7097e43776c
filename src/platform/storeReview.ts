export interface StoreReview {
  /** The system decides whether it shows anything, and doesn't tell. */
  request(): Promise<void>
}

export const storeReview: StoreReview = {
  request: async () => (await import('expo-store-review')).requestReview(),
}
