const REASONS = ['reimbursement', 'hospitalization', 'other'] as const
export type CallbackReason = (typeof REASONS)[number]

/** What the member can choose from. A code that we have no words for is another matter. */
export function callbackReasonsOf(codes: readonly string[] | null | undefined): CallbackReason[] {
  const reasons = codes?.map((code) => REASONS.find((known) => known === code) ?? 'other')
  return reasons?.length ? [...new Set(reasons)] : ['other']
}
