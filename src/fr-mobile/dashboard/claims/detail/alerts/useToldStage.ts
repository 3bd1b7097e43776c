import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { useTeletransmissionStatusQuery } from '@/api-sdk/fr/insurance/teletransmission'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { Stage } from '../../../../policy/claim/stage'
import { doStatementsCome } from '../../../../policy/teletransmission/status'
import { isOverdue } from './alertRules'

/**
 * What the claim's alert tells. "overdue": the member has waited for a month, and nobody tells them any longer that they have
 * nothing to do. And of somebody whose statements don't reach us, no paper comes by itself.
 */
export function useToldStage(careEvent: CareEventPublic, stage: Stage): Stage | 'overdue' {
  const userId = useCurrentUserId()
  const documents = useVisibleInsuranceDocumentsQuery(userId).data
  const patient = listedSoFar(useBeneficiariesQuery(userId).data).find(
    ({ insuranceProfileId }) => insuranceProfileId === careEvent.insuranceProfileId,
  )
  const links = useTeletransmissionStatusQuery({ userId }, { enabled: stage === 'awaited' }).data
  if (stage === 'awaited')
    return patient && links && !doStatementsCome(patient, links[patient.insuranceProfileId]?.status)
      ? 'late'
      : stage
  return documents && isOverdue(careEvent, stage, documents) ? 'overdue' : stage
}
