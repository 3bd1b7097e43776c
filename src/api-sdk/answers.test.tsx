import { waitFor } from '@testing-library/react-native'
import type { Fault } from '@local-server/faults'
import { renderApiHook } from '@test/api'
import { LEAN_ANSWERS, leaveOut, type LeanAnswer } from '@test/leanAnswers'
import { withLocalServer } from '@test/server'
import { useEncryptionDoctorGroupKeysQuery } from '@/encryption/endpoints'
import { useDependentsForReimbursementQuery } from './be/claims'
import { useConsentQuery } from './be/consent'
import { useContractInfoQuery } from './be/cover'
import { useReimbursementRequestsQuery as useBlockedRequestsQuery } from './be/reimbursementRequests'
import { useGetMemberOnboardingLatestQuery } from './ca/onboarding'
import { useGetCapabilitiesQuery, useGetUserQuery } from './ca/profile'
import { useClinicUserQuery } from './clinic/clinicUser'
import { useAddressQuery } from './common/address'
import type { QueryResult } from './core'
import { useNurseryOverview } from './es/benefits'
import { useGetUserBookingsQuery } from './es/bookings'
import { useUserAdminedCompaniesPopulationsQuery } from './fr/company/administratorSelfInsurance'
import { useContactLensCartQuery } from './fr/contactLensCart'
import { useForYouNotificationsQuery } from './fr/forYou'
import { useEyewearFramesQuery } from './fr/glasses'
import { useEyewearBeneficiariesEligibilityQuery } from './fr/glassesOrders'
import { useIndividualBillingHistoryQuery } from './fr/individual/billingHistory'
import { useContractBalanceQuery } from './fr/individual/contractPayments'
import {
  useCurrentBillingIbanQuery,
  useUserEmployeeContractCurrentPaymentMethodQuery,
} from './fr/individual/paymentMethods'
import { useBeneficiariesQuery } from './fr/insurance/beneficiaries'
import { useCareEventsPublicQuery } from './fr/insurance/careEvents'
import { useContractCompanyPricingQuery } from './fr/insurance/contractPricing'
import { useInsuranceDocumentGroupsQuery } from './fr/insurance/documentGroups'
import { useGetAvailableCareTypes } from './fr/insurance/documentRecognition'
import { useVisibleInsuranceDocumentsQuery } from './fr/insurance/documents'
import { useCurrentExemptionQuery } from './fr/insurance/exemptions'
import { useInsuranceProfileQuery } from './fr/insurance/insuranceProfile'
import { useNotificationsQuery } from './fr/insurance/notifications'
import { useUserPecRequestsQuery } from './fr/insurance/pecRequests'
import { usePolicyOptionSettingsQuery } from './fr/insurance/policies'
import { useAniStatusQuery } from './fr/insurance/portability'
import { useQuotesCoverageComputationResultGroupsQuotesQuery } from './fr/insurance/quotes'
import { useRemainingUsageQuery } from './fr/insurance/remainingUsage'
import { useUserStateContractQuery, useUserStatesQuery } from './fr/insurance/userStates'
import { useKivoBalanceTransactionsQuery } from './fr/payment-card/card'
import { useMemberWorkStoppageQuery } from './fr/prevoyance/events'
import { useCapabilitiesQuery } from './fr/profile/capabilities'

const server = withLocalServer()

const READS: Record<LeanAnswer, [as: number, useRecord: () => QueryResult<unknown>]> = {
  claims: [101, () => useCareEventsPublicQuery(201)],
  'the profile and its policy': [101, () => useInsuranceProfileQuery(101)],
  'the periods of cover': [101, () => useUserStatesQuery(101)],
  'what an account may enter': [101, () => useCapabilitiesQuery(101)],
  'the option': [101, () => usePolicyOptionSettingsQuery(401)],
  'the proofs after a job': [158, () => useAniStatusQuery(458)],
  'the contract behind the cover': [101, () => useUserStateContractQuery({ userId: 101, userStateId: 701 })],
  'the family': [101, () => useBeneficiariesQuery(101)],
  'papers and estimates': [101, () => useVisibleInsuranceDocumentsQuery(101)],
  'the papers of a request': [101, () => useInsuranceDocumentGroupsQuery()],
  'kinds of care': [101, () => useGetAvailableCareTypes({})],
  'a quote': [101, () => useQuotesCoverageComputationResultGroupsQuotesQuery(1401)],
  'hospital requests': [143, () => useUserPecRequestsQuery(143)],
  'what is left of a guarantee': [101, () => useRemainingUsageQuery(201)],
  payments: [101, () => useIndividualBillingHistoryQuery(101)],
  'the debited account': [101, () => useUserEmployeeContractCurrentPaymentMethodQuery(101)],
  'the account on file': [101, () => useCurrentBillingIbanQuery(101)],
  'what is due': [101, () => useContractBalanceQuery(451, 'policy_option')],
  'the payment card': [171, () => useKivoBalanceTransactionsQuery()],
  'a work stoppage': [101, () => useMemberWorkStoppageQuery(9501)],
  'an exemption': [146, () => useCurrentExemptionQuery(146)],
  notifications: [101, () => useForYouNotificationsQuery(false)],
  'who may get glasses': [101, () => useEyewearBeneficiariesEligibilityQuery()],
  'the cart of lenses': [101, () => useContactLensCartQuery()],
  glasses: [101, () => useEyewearFramesQuery()],
  'a Belgian family': [2101, () => useDependentsForReimbursementQuery()],
  'a Belgian contract': [2101, () => useContractInfoQuery({})],
  'blocked claims': [2101, () => useBlockedRequestsQuery()],
  'an address': [2101, () => useAddressQuery()],
  'a relative’s visit': [6101, () => useGetUserBookingsQuery()],
  'nursery payments': [6105, () => useNurseryOverview()],
  'a Canadian member': [601, () => useGetUserQuery(601)],
  'a Canadian’s next step': [601, () => useGetCapabilitiesQuery(601)],
  'a Canadian onboarding': [603, () => useGetMemberOnboardingLatestQuery()],
  'the member as the doctors know them': [101, () => useClinicUserQuery()],
  'the doctors’ key': [101, () => useEncryptionDoctorGroupKeysQuery(true)],
}

test.each(Object.keys(READS) as LeanAnswer[])(
  '%s: what the server may leave out costs nothing else',
  async (name) => {
    const [as, useRecord] = READS[name]
    const leftOut = leaveOut([name])
    const { result } = renderApiHook(server, useRecord, { as })
    await waitFor(() => expect(result.current.isPending).toBe(false))
    expect(result.current).toMatchObject({ isSuccess: true, isIncomplete: false })
    expect([...leftOut].sort()).toEqual(LEAN_ANSWERS[name][1].split(' ').sort())
  },
)

test.each<Partial<Fault>>([
  { status: 404 },
  { body: '' },
  { body: null },
  { body: {} },
  { body: { user_id: 2101, consent_choice: false } },
])('without a consent or an address, a server may answer %j', async (answer) => {
  server.fault({ path: '*', ...answer })
  const useRecords = () => ({ consent: useConsentQuery().data, address: useAddressQuery().data })
  const { result } = renderApiHook(server, useRecords, { as: 2101 })
  await waitFor(() => expect(result.current).toMatchObject({ consent: null, address: { street: '' } }))
})

test('a company that doesn’t tell its populations isn’t one without any', async () => {
  server.fault({ path: '*', body: [{ id: 801, display_name: 'Atelier Lumen' }] })
  const { result } = renderApiHook(server, () => useUserAdminedCompaniesPopulationsQuery(134), { as: 134 })
  await waitFor(() => expect(result.current.isError).toBe(true))
})

test('numbers that come as texts can be compared and added up', async () => {
  await server.control('/habits', { texts: true })
  const useRecords = () => ({
    states: useUserStatesQuery(101).data,
    notifications: useNotificationsQuery().data,
    prices: useContractCompanyPricingQuery({ contractId: 501 }).data?.base.primary,
  })
  const { result } = renderApiHook(server, useRecords, { as: 101 })
  await waitFor(() =>
    expect(result.current).toMatchObject({
      states: expect.arrayContaining([expect.objectContaining({ employmentId: expect.any(Number) })]),
      notifications: expect.arrayContaining([
        expect.objectContaining({ insuranceProfileId: expect.any(Number) }),
      ]),
      prices: { employeeCostInCents: expect.any(Number) },
    }),
  )
})
