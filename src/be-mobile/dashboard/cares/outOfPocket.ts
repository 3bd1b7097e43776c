import type { CareEventDetailsRecord } from '@/api-sdk/be/records/careEvent'

/** What is left for the member of a whole care, in cents. */
export const outOfPocket = (care: CareEventDetailsRecord) =>
  care.totalAmountInvoicedInCents -
  care.totalAmountCoveredByMutualityInCents -
  care.totalAmountCoveredByKivoInCents
