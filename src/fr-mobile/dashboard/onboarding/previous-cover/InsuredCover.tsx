import { usePolicyContractQuery, useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import type { User } from '@/api-sdk/fr/records/user'
import { Text } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { isInPortability } from '../../../pricing/household/householdCosts'
import { useCompanyCoveragePriceInfoQuery } from '../../../pricing/household/useCompanyCoveragePriceInfoQuery'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'
import { useT } from '../../../typed'
import { useIndividualCoveragePriceInfoQuery } from '../../price/sentence/useIndividualCoveragePriceInfoQuery'
import { InsuredCoverageDescription } from './CoverageDescriptions'
import { isOpen } from './isOpen'

/** The price of the contract through which a relative covers the member. */
export function InsuredCover({ user }: { user: User }) {
  const t = useT()
  const family = useNonEndedNorCancelledBeneficiariesQuery(user.id)
  const policy = useUserPolicyQuery(user.id)
  const contract = usePolicyContractQuery(policy.data?.id)
  const isCompanys = contract.data?.contracteeType === 'company'
  const asEmployee = useCompanyCoveragePriceInfoQuery(
    family.data,
    isCompanys ? contract.data : undefined,
    isCompanys ? policy.data?.id : undefined,
    policy.data?.primaryIsOnAlsaceMoselleRegime === true,
  )
  const asIndividual = useIndividualCoveragePriceInfoQuery(
    family.data,
    isCompanys ? undefined : contract.data,
    policy.data,
  )

  if (policy.data && isInPortability(policy.data))
    return <Text>{t('app:companyCoverageDescription.portability')}</Text>
  if (!family.data || !policy.data || !(asEmployee.data ?? asIndividual.data)) {
    const queries = [family, policy, contract, ...asEmployee.queries, ...asIndividual.queries]
    return queries.some(isOpen) ? <PendingSection queries={queries} /> : null
  }
  return (
    <InsuredCoverageDescription
      user={{ name: user.firstName }}
      beneficiaries={family.data}
      insuredAsEmployeeCoveragePriceInfo={asEmployee.data}
      insuredAsIndividualCoveragePriceInfo={asIndividual.data}
      hasOption={policy.data.hasOption ?? false}
    />
  )
}
