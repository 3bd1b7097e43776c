import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useEncryptionDoctorGroupKeysQuery } from '@/encryption/endpoints'
import { useDependentsForReimbursementQuery } from './be/claims'
import { useContractInfoQuery } from './be/cover'
import { useReimbursementRequestsQuery as useBlockedRequestsQuery } from './be/reimbursementRequests'
import { useGetMemberOnboardingLatestQuery } from './ca/onboarding'
import { useGetCapabilitiesQuery, useGetUserQuery } from './ca/profile'
import { useClinicUserQuery } from './clinic/clinicUser'
import { useAddressQuery } from './common/address'
import { isRecord } from './core/caseConversion'
import type { QueryResult } from './core'
import { useNurseryOverview } from './es/benefits'
import { useReimbursementRequestsQuery } from './es/claims'
import { useGetUserEnrollments } from './es/enrollments'
import { useForYouNotificationsQuery } from './fr/forYou'
import { useEyewearFramesQuery } from './fr/glasses'
import { useEyewearBeneficiariesEligibilityQuery } from './fr/glassesOrders'
import { useIndividualBillingHistoryQuery } from './fr/individual/billingHistory'
import { useContractBalanceQuery } from './fr/individual/contractPayments'
import { useUserEmployeeContractCurrentPaymentMethodQuery } from './fr/individual/paymentMethods'
import { useBeneficiariesQuery } from './fr/insurance/beneficiaries'
import { useCareEventsPublicQuery } from './fr/insurance/careEvents'
import { useVisibleInsuranceDocumentsQuery } from './fr/insurance/documents'
import { useCurrentExemptionQuery } from './fr/insurance/exemptions'
import { useInsuranceProfileQuery } from './fr/insurance/insuranceProfile'
import { usePolicyOptionSettingsQuery } from './fr/insurance/policies'
import { useQuotesCoverageComputationResultGroupsQuotesQuery } from './fr/insurance/quotes'
import { useUserStateContractQuery } from './fr/insurance/userStates'
import { useMemberWorkStoppageQuery } from './fr/prevoyance/events'

const server = withLocalServer()

type Case = [title: string, as: number, useRecord: () => QueryResult<unknown>, missing: string]

// The local server sends every field. The insurer's leaves out what is empty, and what the app has no use for.
// "acts.id" is the id of what stands under "acts", and ".id" that of the answer itself.
test.each<Case>([
  [
    'claims',
    101,
    () => useCareEventsPublicQuery(201),
    'care_acts.id payment.amount total_spent_amount total_amount_paid_by_kivo total_reimbursed_by_kivo total_reimbursed_by_secu total_reimbursed_by_secu_through_tp',
  ],
  [
    'the profile and its policy',
    101,
    () => useInsuranceProfileQuery(101),
    'insurance_profile.user_id is_ended n_children',
  ],
  ['the option', 101, () => usePolicyOptionSettingsQuery(401), 'policy_option_contract.id'],
  [
    'the contract behind the cover',
    101,
    () => useUserStateContractQuery({ userId: 101, userStateId: 701 }),
    '.id contractee_type start_date price_rules',
  ],
  ['the family', 101, () => useBeneficiariesQuery(101), 'start_date latest_tp_card.status'],
  [
    'papers and estimates',
    101,
    () => useVisibleInsuranceDocumentsQuery(101),
    'policy_scoped_id quotes_coverage_computation_result_groups.created_at',
  ],
  [
    'a quote',
    101,
    () => useQuotesCoverageComputationResultGroupsQuotesQuery(1401),
    'ss_amount covered_amount other_insurer_amount user_amount total_reimbursement_with_option',
  ],
  [
    'payments',
    101,
    () => useIndividualBillingHistoryQuery(101),
    'invoices.id invoices.contract_type invoices.amount',
  ],
  [
    'the debited account',
    101,
    () => useUserEmployeeContractCurrentPaymentMethodQuery(101),
    'current_billing_iban.id',
  ],
  [
    'what is due',
    101,
    () => useContractBalanceQuery(451, 'policy_option'),
    'balance_without_controlled_debt',
  ],
  ['a work stoppage', 101, () => useMemberWorkStoppageQuery(9501), '.id .type'],
  ['an exemption', 146, () => useCurrentExemptionQuery(146), 'requires_justification'],
  ['notifications', 101, () => useForYouNotificationsQuery(false), 'title'],
  ['who may get glasses', 101, () => useEyewearBeneficiariesEligibilityQuery(), 'type'],
  ['glasses', 101, () => useEyewearFramesQuery(), 'sizes.arm_length'],
  ['a Belgian family', 2101, () => useDependentsForReimbursementQuery(), 'first_name'],
  ['a Belgian contract', 2101, () => useContractInfoQuery({}), 'dependent_coverage_module.name'],
  ['blocked claims', 2101, () => useBlockedRequestsQuery(), 'request_type'],
  ['an address', 2101, () => useAddressQuery(), 'street postal_code city'],
  ['a Spanish cover', 6101, () => useGetUserEnrollments(), 'id'],
  ['Spanish claims', 6101, () => useReimbursementRequestsQuery(), 'created_at'],
  ['nursery payments', 6105, () => useNurseryOverview(), 'installment_plans.id'],
  ['a Canadian member', 601, () => useGetUserQuery(601), 'email'],
  ['a Canadian’s next step', 601, () => useGetCapabilitiesQuery(601), 'employee_onboarding'],
  ['a Canadian onboarding', 603, () => useGetMemberOnboardingLatestQuery(), 'invitation_email'],
  ['the member as the doctors know them', 101, () => useClinicUserQuery(), 'id'],
  ['the doctors’ key', 101, () => useEncryptionDoctorGroupKeysQuery(true), 'private_key_as_jwe updated_at'],
])('%s: what the server may leave out costs nothing else', async (_, as, useRecord, missing) => {
  const fields = missing.split(' ')
  const found = new Set<string>()
  const without = (value: unknown, parent = ''): unknown => {
    if (Array.isArray(value)) return value.map((row) => without(row, parent))
    if (!isRecord(value)) return value
    const kept = Object.entries(value).filter(([name]) => {
      const field = fields.find((one) => one === name || one === `${parent}.${name}`)
      if (field) found.add(field)
      return !field
    })
    return Object.fromEntries(kept.map(([name, one]) => [name, without(one, name)]))
  }
  const { fetch } = globalThis
  globalThis.fetch = async (...request) => {
    const response = await fetch(...request)
    return Response.json(without(await response.json()), response)
  }

  const { result } = renderApiHook(server, useRecord, { as })
  await waitFor(() => expect(result.current.isPending).toBe(false))
  expect(result.current).toMatchObject({ isSuccess: true, isIncomplete: false })
  expect([...found].sort()).toEqual(fields.sort())
})
