import { convertObjectKeysToSnakeCase } from '@/api-sdk/core/caseConversion'
import type { NewHospitalizationDeclaration } from '@/api-sdk/be/hospitalizations'
import { useCurrentUserId } from '@/api-sdk/core'
import type { FormFields } from '@/api-sdk/core/http/files'
import { useRequests } from '@/shared/common-mobile/papers/sending/queue/useRequests'
import { requestQueue, subjectOfStay } from '../../documents/queue/queue'
import { useHospitalStep } from './context'

export function useRequestHospitalizationDeclarationMutation() {
  const userId = useCurrentUserId()
  const { slot, answers, isHidden } = useHospitalStep()
  const { send } = useRequests(requestQueue)
  return (declaration: NewHospitalizationDeclaration) =>
    send({
      kind: 'stay',
      subject: subjectOfStay(answers.dependent?.user.firstName, answers.hospital?.siteName),
      // Whoever goes back and declares another person's stay hasn't given up the one that failed.
      slot: `${slot} ${declaration.dependentId}`,
      isUnlisted: isHidden,
      path: `/users/${userId}/hospitalization_declarations`,
      fields: convertObjectKeysToSnakeCase(declaration) as FormFields,
      papers: [],
    })
}
