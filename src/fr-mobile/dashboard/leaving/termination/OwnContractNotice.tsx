import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { useHealthContractQuery } from '@/api-sdk/fr/individual/healthContract'
import { useBeneficiariesFromPolicyQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useIndexedUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { Alert, Button } from '@/design-system'
import { getNonEndedNorCancelledBeneficiaries } from '../../../identity/family'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { findJob, troubleBetween } from './terminationRules'

/** Whether the member has a contract that they pay alone, and that nobody has ended. Undefined until it is known. */
export function useHasOwnContract() {
  const contract = useHealthContractQuery(useCurrentUserId()).data
  return contract === undefined ? undefined : contract !== null && !contract.endDate
}

/** Whether the policy insures anybody but its holder. Undefined until it is known. */
export function useCoversRelatives(policyId: Id | null | undefined) {
  const insured = useBeneficiariesFromPolicyQuery(policyId).data
  return insured && getNonEndedNorCancelledBeneficiaries(insured).length > 1
}

/**
 * For whoever has such a contract beside a company's cover, or before it: both may be paid for at once, or there may be a gap
 * between them. Only we can end it on the right day.
 */
export function OwnContractNotice() {
  const t = useT()
  const contactUs = useContactUs()
  const userId = useCurrentUserId()
  const contract = useHealthContractQuery(userId).data
  const states = useIndexedUserStatesQuery(userId).data
  const [ownState] = states.byStatusAndType.active.individual
  // Once the company's cover has begun, that may be the only current one.
  const own = contract === null ? ownState : contract
  const job = findJob(states)
  const trouble = own && job && troubleBetween(own, job)
  const hasRelatives = useCoversRelatives(trouble && ownState?.policyId)
  if (!trouble) return null

  const description = [
    t(`app:ownContractNotice.${trouble}`, { endDate: own.endDate, startDate: job.startDate }),
    hasRelatives && t('app:ownContractNotice.relatives'),
  ]

  const isEnding = trouble !== 'noEnd'
  const initialMessage = t(
    isEnding
      ? 'app:individualTerminationSuccessScreen.initialMessage'
      : 'app:individualTerminationNotAllowedScreen.body.footer.careMessage',
  )
  return (
    <Alert variant="warning" highContrast description={description.filter(Boolean).join(' ')}>
      <Button
        size="sm"
        variant="secondary"
        onPress={() => contactUs({ initialMessage, page: 'individual_health_insurance' })}
      >
        {t(
          isEnding
            ? 'app:cta.contactUs'
            : 'app:individualTerminationNotAllowedScreen.body.footer.paragraph.second',
        )}
      </Button>
    </Alert>
  )
}
