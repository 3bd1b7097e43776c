import { convertObjectKeysToSnakeCase } from '@/api-sdk/core/caseConversion'
import type { NewHospitalizationDeclaration } from '@/api-sdk/be/hospitalizations'
import { useCurrentUserId } from '@/api-sdk/core'
import type { FormFields } from '@/api-sdk/core/http/files'
import { useRequests } from '@/shared/common-mobile/papers/sending/queue/useRequests'
import { useFileUploads } from '../../documents/queue/pendingUploads'
import { requestQueue, subjectOfStay } from '../../documents/queue/queue'
import { useHospitalStep } from './context'

/** Gives the stays that the insurer held before an earlier try, if there was one. That may have arrived as well. */
export function useRequestHospitalizationDeclarationMutation() {
  const userId = useCurrentUserId()
  const { slot: flow, answers, isHidden } = useHospitalStep()
  const { send } = useRequests(requestQueue)
  const uploads = useFileUploads()
  return async (declaration: NewHospitalizationDeclaration) => {
    // Whoever goes back and declares another person's stay hasn't given up the one that failed.
    const slot = `${flow} ${declaration.dependentId}`
    const earlierIds = uploads.find((one) => one.slot === slot)?.earlierIds
    await send({
      kind: 'stay',
      subject: subjectOfStay(answers.dependent?.user.firstName, answers.hospital?.siteName),
      slot,
      isUnlisted: isHidden,
      path: `/users/${userId}/hospitalization_declarations`,
      fields: convertObjectKeysToSnakeCase(declaration) as FormFields,
      papers: [],
    })
    return earlierIds
  }
}
