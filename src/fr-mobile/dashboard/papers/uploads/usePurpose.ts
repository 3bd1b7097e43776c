import { isSameId, useCurrentUserId, type Id } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import type { FileUpload } from './fileUploads'

/** "Glasses · Zoé": what a waiting paper was sent for. Whoever is alone on their policy needn't read their own name. */
export function usePurpose({ postData, request }: FileUpload) {
  const household = useBeneficiariesQuery(useCurrentUserId()).data
  const personId = postData?.selected_beneficiary_id as Id | undefined
  const person =
    personId && household && household.length > 1
      ? household.find(({ insuranceProfileId }) => isSameId(insuranceProfileId, personId))
      : undefined
  const care = postData?.selected_care_hub && request?.title
  return [care, person?.firstName].filter(Boolean).join(' · ')
}
