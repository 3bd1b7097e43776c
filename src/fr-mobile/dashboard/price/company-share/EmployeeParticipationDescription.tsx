import { useCurrentUserId } from '@/api-sdk/core'
import { useDirectBillingSettingsQuery } from '@/api-sdk/fr/individual/directBilling'
import { useUnpaidLeaveSettingsFromPolicyQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import { useContractCompanyPricingQuery } from '@/api-sdk/fr/insurance/contractPricing'
import { usePolicyContractQuery } from '@/api-sdk/fr/insurance/policies'
import { useUserStatesWithDerivedDataQuery } from '@/api-sdk/fr/insurance/userStates'
import { ParagraphNext, VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { getPricingDate } from '../../../pricing/pricingDate'
import { useT } from '../../../typed'
import {
  DirectBillingDetails,
  UnpaidLeaveCompanyParticipationDetails,
  UnpaidLeaveCompanyParticipationSentence,
} from './billingSentences'
import { ParticipationTable } from './ParticipationTable'

interface Props {
  /** Leaves out how the member's share is paid, where a salary pays it. */
  hideBillingDetails?: boolean
  /** The covered people, the member too. */
  beneficiaries: readonly unknown[]
  /** The member pays an option. */
  showOptionBilling: boolean
}

/** What an employee's company pays, and how the rest is paid. Shows nothing to those who aren't employees. */
export function EmployeeParticipationDescription({
  hideBillingDetails,
  beneficiaries,
  showOptionBilling,
}: Props) {
  const t = useT()
  const { activeEmployeeState, activeBeneficiaryState, futureStates } =
    useUserStatesWithDerivedDataQuery(useCurrentUserId()).data.derived
  const jobToCome = futureStates.find(({ type }) => type === 'employee')
  // It pays nothing yet towards a relative's cover, which protects the member until then.
  const state = activeEmployeeState ?? (activeBeneficiaryState ? undefined : jobToCome)
  const contract = usePolicyContractQuery(state?.policyId)
  const pricing = useContractCompanyPricingQuery({
    contractId: contract.data?.id,
    onDate: getPricingDate(state),
  })
  const directBilling = useDirectBillingSettingsQuery(state?.policyId)
  const unpaidLeave = useUnpaidLeaveSettingsFromPolicyQuery(state?.policyId)

  if (!state) return null
  if (!pricing.data || !directBilling.data || !unpaidLeave.data)
    return <PendingSection queries={[contract, pricing, directBilling, unpaidLeave]} />

  const { companyDisplayName } = state
  const billing = { showOptionBilling, hasBeneficiaries: beneficiaries.length > 1 }
  if (unpaidLeave.data.isCovered)
    return (
      <VStack gap="$px8">
        <UnpaidLeaveCompanyParticipationSentence companyDisplayName={companyDisplayName} />
        <UnpaidLeaveCompanyParticipationDetails {...billing} />
      </VStack>
    )

  const { contractIsDirectBilling } = directBilling.data
  return (
    <VStack gap="$px12">
      <ParticipationTable companyDisplayName={companyDisplayName} companyPricing={pricing.data} />
      {contractIsDirectBilling && <DirectBillingDetails {...billing} />}
      {!contractIsDirectBilling && !hideBillingDetails && (
        <ParagraphNext>
          {t.rich(
            `app:employeeParticipationDescription.body.paragraph.outro.${showOptionBilling ? 'withOption' : 'withoutOption'}`,
          )}
        </ParagraphNext>
      )}
    </VStack>
  )
}
