/** In the order in which they are offered. */
export const REPROCESS_REASONS = [
  'outOfDate',
  'coverageChanged',
  'notUnderstanding',
  'estimationError',
  'somethingElse',
] as const
export type ReprocessReason = (typeof REPROCESS_REASONS)[number]

/** Either the estimate is computed again, or somebody reads the quote again. */
export const followUpOf = (reason: ReprocessReason) =>
  reason === 'outOfDate' || reason === 'coverageChanged' ? 'reprocess' : 'reparsing'
