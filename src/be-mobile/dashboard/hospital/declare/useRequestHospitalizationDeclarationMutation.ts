import { convertObjectKeysToSnakeCase } from '@/api-sdk/core/caseConversion'
import type { NewHospitalizationDeclaration } from '@/api-sdk/be/hospitalizations'
import { useCurrentUserId } from '@/api-sdk/core'
import type { FormFields } from '@/api-sdk/core/http/files'
import { isRefused } from '@/shared/common-mobile/papers/sending/queue/attempts'
import { requestRules } from '@/shared/common-mobile/papers/sending/queue/requests'
import { useRequests } from '@/shared/common-mobile/papers/sending/queue/useRequests'
import { useFileUploads } from '../../documents/queue/pendingUploads'
import { requestQueue, subjectOfStay } from '../../documents/queue/queue'
import { useHospitalStep } from './context'

/**
 * If an earlier version may have arrived as well, gives what tells the two in the list of stays: their days, and the stays
 * that were known before. None are known while that list has never loaded.
 */
export function useRequestHospitalizationDeclarationMutation() {
  const userId = useCurrentUserId()
  const { slot: flow, answers, isHidden } = useHospitalStep()
  const { send } = useRequests(requestQueue)
  const uploads = useFileUploads()
  return async (declaration: NewHospitalizationDeclaration) => {
    // Whoever goes back and declares another person's stay hasn't given up the one that failed.
    const slot = `${flow} ${declaration.dependentId}`
    const earlier = uploads.find((one) => one.slot === slot)
    const request = {
      kind: 'stay',
      subject: subjectOfStay(answers.dependent?.user.firstName, answers.hospital?.siteName),
      slot,
      isUnlisted: isHidden,
      path: `/users/${userId}/hospitalization_declarations`,
      fields: convertObjectKeysToSnakeCase(declaration) as FormFields,
      papers: [],
    }
    await send(request)
    if (!earlier?.earlierIds || isRefused(earlier)) return undefined
    const isCorrected = requestRules.subjectOf(earlier) !== requestRules.subjectOf({ ...earlier, ...request })
    const days = [earlier, request].map(({ fields }) => String(fields.planned_date))
    return isCorrected ? { heldBefore: earlier.earlierIds, days } : undefined
  }
}
