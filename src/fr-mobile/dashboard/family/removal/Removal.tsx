import { useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useEnrollmentQuery } from '@/api-sdk/fr/beneficiary/enrollments'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Alert, Button } from '@/design-system'
import { useToday } from '@/foundation/today'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { isLeavingPolicy } from '../../../policy/coverPeriod'
import { useOpen, useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { DeleteBeneficiaryConfirmationModal } from './DeleteBeneficiaryConfirmationModal'
import { plannedRemovalKey } from './removalRules'

/** The way to take a relative off the policy or, once that is planned, to keep them after all. */
export function Removal({ beneficiary }: { beneficiary: Beneficiary }) {
  const t = useT()
  const open = useOpen()
  const contactUs = useContactUs()
  const userId = useCurrentUserId()
  const today = useToday()
  const query = useEnrollmentQuery(beneficiary.id)
  const policy = useUserPolicyQuery(userId)
  // A closing sheet keeps what it shows, although the enrollment has changed by then.
  const [sheet, setSheet] = useState({ visible: false, isPlanned: false })
  const enrollment = query.data
  if (!enrollment || policy.data === undefined || userId === null)
    return <PendingSection queries={[query, policy]} />

  const { firstName } = beneficiary
  const { startDate, endDate, isRemovable, commitmentEndDate: engagementEndDate } = enrollment
  // Whoever stays until the policy itself ends isn't removed, and couldn't be kept either.
  const isPlanned = isLeavingPolicy(policy.data, enrollment)
  const openSheet = () => setSheet({ visible: true, isPlanned })
  const explainRefusal = open('DeleteBeneficiaryNotAllowedModal', { userId, engagementEndDate })
  return (
    <>
      {isPlanned ? (
        <Alert
          variant="informative"
          title={t(plannedRemovalKey(enrollment, today), { firstName, startDate, endDate })}
        >
          {/* Where nobody can cancel it, the contract itself ends the cover, as for a child who gets too old. */}
          <Button
            size="sm"
            variant="secondary"
            onPress={isRemovable ? openSheet : () => contactUs({ page: 'delete_beneficiary_not_allowed' })}
          >
            {t(isRemovable ? 'app:beneficiaryProfileScreen.body.removal.details' : 'app:cta.contactUs')}
          </Button>
        </Alert>
      ) : (
        <Button variant="plain" onPress={isRemovable ? openSheet : explainRefusal}>
          {t('app:beneficiaryProfileScreen.body.removal.remove', { firstName })}
        </Button>
      )}
      <DeleteBeneficiaryConfirmationModal
        {...{ beneficiary, enrollment, ...sheet }}
        onClose={() => setSheet((open) => ({ ...open, visible: false }))}
      />
    </>
  )
}
