import { useEligibleHealthContractQuery } from '@/api-sdk/fr/insurance/contracts'
import { useUserPendingOnboardingsQuery } from '@/api-sdk/fr/insurance/userStates'
import type { User } from '@/api-sdk/fr/records/user'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useCompanyCoveragePriceInfoQuery } from '../../../pricing/household/useCompanyCoveragePriceInfoQuery'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'
import { InvitedCoverageDescription } from './CoverageDescriptions'
import { isOpen } from './isOpen'
import { peopleToInsure } from './peopleToInsure'

/** The price of the new company's contract, for the people whom the member could insure there. */
export function InvitedCover({ user, companyName }: { user: User; companyName: string }) {
  const family = useNonEndedNorCancelledBeneficiariesQuery(user.id)
  const pending = useUserPendingOnboardingsQuery(user.id)
  const job = pending.data?.pendingEmployeeOnboarding
  const contract = useEligibleHealthContractQuery(job?.contractId)
  const people = family.data && peopleToInsure(family.data, user.id)
  const price = useCompanyCoveragePriceInfoQuery(
    people,
    contract.data,
    undefined,
    people?.[0]?.isOnAlsaceMoselleRegime ?? false,
    !job?.isUnpaidLeave,
  )

  if (!people || !price.data) {
    const queries = [family, pending, contract, ...price.queries]
    return queries.some(isOpen) ? <PendingSection queries={queries} /> : null
  }
  return (
    <InvitedCoverageDescription
      user={{ name: user.firstName }}
      beneficiaries={people}
      invitedCoveragePriceInfo={price.data}
      companyName={companyName}
      hasOption={price.data.coverageDetails.planHasOption}
    />
  )
}
