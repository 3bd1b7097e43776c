import type { ExemptionToConfirm } from '@/api-sdk/fr/records/company'
import { neededContext } from '@/foundation/neededContext'

/** The exemption that the member is confirming. */
export const [ExemptionContext, useExemption] = neededContext<ExemptionToConfirm>(
  'useExemption() should only be used inside <ExemptionContext>',
)
