import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useTeletransmissionStatusQuery } from '@/api-sdk/fr/insurance/teletransmission'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { Stage } from '../../../../policy/claim/stage'
import { doStatementsCome } from '../../../../policy/teletransmission/status'

/** What the claim's alert tells: of somebody whose statements don't reach us, no paper comes by itself. */
export function useToldStage(careEvent: CareEventPublic, stage: Stage): Stage {
  const userId = useCurrentUserId()
  const patient = listedSoFar(useBeneficiariesQuery(userId).data).find(
    ({ insuranceProfileId }) => insuranceProfileId === careEvent.insuranceProfileId,
  )
  const links = useTeletransmissionStatusQuery({ userId }, { enabled: stage === 'awaited' }).data
  if (stage !== 'awaited' || !patient || !links) return stage
  return doStatementsCome(patient, links[patient.insuranceProfileId]?.status) ? stage : 'late'
}
