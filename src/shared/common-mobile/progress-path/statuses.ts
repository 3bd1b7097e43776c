/** "to-reveal" is a surprise that waits to be opened. */
export type ProgressPathItemStatus = 'active' | 'done' | 'locked' | 'to-reveal' | 'revealed' | 'loading'
export type ProgressPathEventStatus = 'active' | 'locked' | 'loading' | 'reward'

export interface FocusedItem {
  /** From 0. */
  index: number
  status: ProgressPathItemStatus
}
