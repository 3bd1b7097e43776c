import { useCurrentUserId } from '@/api-sdk/core'
import { BlockReimbursementReason } from '@/api-sdk/fr/enums/portability'
import { useAniStatusQuery } from '@/api-sdk/fr/insurance/portability'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { hasEnded } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { findUnprovenMonth, portabilityBlockOf } from '../../policy/policyRules'
import { useInsuredState } from '../../policy/useInsuredState'
import { useFormerPortability } from '../../policy/usePortability'
import { useOpen, useT } from '../../typed'
import { ProfileRow } from './ProfileRow'

/**
 * For an employee who is about to leave: the list above names a last day of cover, and whoever doesn't know of portability
 * would pay for another insurance. Afterwards, the proofs and the banner tell how it goes on.
 */
export function AfterJobRow() {
  const t = useT()
  const open = useOpen()
  const today = useToday()
  const lastDayAtWork = useInsuredState(useCurrentUserId()).data?.employeeTerminationDate
  if (!lastDayAtWork || hasEnded(lastDayAtWork, today)) return null
  return (
    <ProfileRow
      icon="HeartAdd"
      title={t('app:userProfileTabScreen.body.listItem.afterJob.title')}
      subtitle={t('app:userProfileTabScreen.body.listItem.afterJob.subtitle')}
      onPress={open('AniExplanationModal')}
    />
  )
}

/**
 * For an employee whose next job is insured by us too. The banner tells of the present cover, while claims from before may
 * still wait for a proof, or soon will.
 */
export function FormerProofsRow({ policy }: { policy: Policy }) {
  const t = useT()
  const open = useOpen()
  const former = useFormerPortability(policy)
  const status = useAniStatusQuery(former?.policyId).data
  const isMissing =
    findUnprovenMonth(status) ||
    portabilityBlockOf(status) === BlockReimbursementReason.AniMissingJustifications
  if (former?.type !== 'employee' || !isMissing) return null
  return (
    <ProfileRow
      icon="Document"
      title={t('app:aniDashboardScreen.months')}
      subtitle={t('app:userProfileTabScreen.body.listItem.formerProofs')}
      subtitleColor="warning700"
      onPress={open('AniDashboard')}
    />
  )
}
