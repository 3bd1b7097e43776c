import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { act, waitFor } from '@testing-library/react-native'
import { insuranceCompaniesSyncAction } from '../store/resources'
import * as beneficiaries from './beneficiaries'
import * as pricing from './contractPricing'
import { useOwnedHealthContractQuery } from './contracts'
import { useReprocessInsuranceDocumentMutation } from './documents'
import * as eyewear from './eyewear'
import * as coverage from './healthCoverage'
import { useInsuranceProfileFirstEnrollmentStartDateQuery } from './insuranceProfile'
import * as lookups from './lookups'
import * as plans from './plans'
import * as policies from './policies'
import { useAniInstantReimbursementsQuery } from './portability'
import { useDecomptesMonthsQuery } from './reimbursements'
import { useAllTeletransmissionStatusesQuery } from './teletransmission'
import * as cards from './tpCard'
import { useIndexedUserStatesQuery, useRedirectionStatus } from './userStates'

const server = withLocalServer()

runServices(server, 101, {
  suggestedBeneficiaries: [() => beneficiaries.useSuggestedBeneficiariesFromPolicyQuery(401)],
  useBeneficiaryAuthorizationQuery: [() => beneficiaries.useBeneficiaryAuthorizationQuery(401)],
  useContractPricingInputsQuery: [
    () => pricing.useContractPricingInputsQuery({ contractId: 501, onDate: '2026-01-01', policyId: 401 }),
  ],
  modulePrice: [() => pricing.useCompanyHealthCoverageModulePriceQuery(3)],
  useCcnCollectiveAgreementsForSelfServe: [() => pricing.useCcnCollectiveAgreementsForSelfServe('1486')],
  useOwnedHealthContractQuery: [() => useOwnedHealthContractQuery(501)],
  useGlassesRenewalEligibilityQuery: [() => eyewear.useGlassesRenewalEligibilityQuery(201)],
  useInsuranceProfileEyewearEligibilityQuery: [() => eyewear.useInsuranceProfileEyewearEligibilityQuery(201)],
  useInsuranceProfileEyewearOrdersQuery: [() => eyewear.useInsuranceProfileEyewearOrdersQuery(201)],
  useInsuranceProfileContactLensOrdersQuery: [() => eyewear.useInsuranceProfileContactLensOrdersQuery(201)],
  useHealthCoveragesComparisonQuery: [
    () => coverage.useHealthCoveragesComparisonQuery(['12', '13'], 'other', ['p1'], ['Kivo & co']),
  ],
  useHealthCoveragesGuaranteesQuery: [
    () => coverage.useHealthCoveragesGuaranteesQuery(['p1', 'p2'], ['GLASSES']),
  ],
  useBuilderComparisonBaseAndOptionsQuery: [
    () => coverage.useBuilderComparisonBaseAndOptionsQuery('p1', 'p2'),
  ],
  firstEnrollment: [() => useInsuranceProfileFirstEnrollmentStartDateQuery(201)],
  useCarePolicyQuery: [() => lookups.useCarePolicyQuery(101, true)],
  useUserIdVerificationQuery: [() => lookups.useUserIdVerificationQuery(101)],
  useUserOverpaymentSeverityQuery: [() => lookups.useUserOverpaymentSeverityQuery(101)],
  useInsuranceManagersQuery: [() => lookups.useInsuranceManagersQuery()],
  useInsurerQuery: [() => lookups.useInsurerQuery('Mutuelle des Coteaux')],
  useMtDmtQuery: [() => lookups.useMtDmtQuery()],
  useUserHealthPlanQuery: [() => plans.useUserHealthPlanQuery()],
  useHealthPlanByBundleVersionQuery: [() => plans.useHealthPlanByBundleVersionQuery('12')],
  usePriceRulesByPlanQuery: [() => plans.usePriceRulesByPlanQuery(601)],
  usePlanBaseAndOptionsComparisonQuery: [() => plans.usePlanBaseAndOptionsComparisonQuery('12')],
  usePlansComparisonQuery: [() => plans.usePlansComparisonQuery(['12', '13'], true)],
  usePolicyContractVersionToComeQuery: [() => policies.usePolicyContractVersionToComeQuery(401)],
  usePolicyCachesStatusesQuery: [() => policies.usePolicyCachesStatusesQuery(401)],
  useRebuildPolicyProfilesCachesMutation: [
    policies.useRebuildPolicyProfilesCachesMutation,
    { policyId: 401 },
  ],
  useAniInstantReimbursementsQuery: [() => useAniInstantReimbursementsQuery(401)],
  useDecomptesMonthsQuery: [() => useDecomptesMonthsQuery(101)],
  useAllTeletransmissionStatusesQuery: [() => useAllTeletransmissionStatusesQuery({ userId: 101 })],
  useInsuranceProfileTpCardEligibilityQuery: [() => cards.useInsuranceProfileTpCardEligibilityQuery(201)],
  useInsuranceProfileTpCardsQuery: [() => cards.useInsuranceProfileTpCardsQuery(201)],
  cardOfProfileOnAlmerys: [() => cards.useInsuranceProfileTpCardValidityOnAlmerysQuery(201)],
  cardsOfPolicyOnAlmerys: [() => cards.usePolicyTpCardValidityOnAlmerysQuery(401)],
  useIndexedUserStatesQuery: [() => useIndexedUserStatesQuery(101)],
  useRedirectionStatus: [() => useRedirectionStatus(101)],
})

runServices(server, 134, {
  plansByRole: [plans.useCreateWhitelistedPlanFromPlanRoleMutation, { companyId: 801, healthPlanRoleId: 4 }],
})

test('a partner who is invited from the policy shows with the address', async () => {
  const useFamily = () => ({
    partner: beneficiaries.useBeneficiariesFromPolicyQuery(401).data?.find(({ type }) => type === 'partner'),
    invite: beneficiaries.useInviteBeneficiaryFromPolicyMutation().mutateAsync,
  })
  const { result } = renderApiHook(server, useFamily, { as: 101 })
  await waitFor(() => expect(result.current.partner).toBeDefined())
  const data = {
    beneficiaryEnrollmentId: result.current.partner!.id,
    beneficiaryInviteEmail: 'julien@example.test',
  }
  await act(() => result.current.invite({ policyId: 401, data }))
  await waitFor(() => expect(result.current.partner?.beneficiaryInviteEmail).toBe('julien@example.test'))
})

test('a company may choose a plan once it is whitelisted', async () => {
  const usePlans = () => ({
    eligible: plans.useCompanyEligiblePlansQuery(801).data?.map(({ id }) => id),
    others: plans.usePlansForWhitelistingByCompanyQuery(801, 'renewal').data?.map(({ id }) => id),
    whitelist: plans.useCreateWhitelistedPlanMutation().mutateAsync,
  })
  const { result } = renderApiHook(server, usePlans, { as: 134 })
  await waitFor(() => expect(result.current.others).toContain(602))
  expect(result.current.eligible).toEqual([601])
  await act(() => result.current.whitelist({ companyId: 801, planId: 602 }))
  await waitFor(() => expect(result.current.eligible).toEqual([601, 602]))
  expect(result.current.others).not.toContain(602)
})

test('the insurers reach the store with the server’s keys', async () => {
  const { sdk } = renderApiHook(server, () => null, { as: 101 })
  const [insurer] = await lookups.useInsuranceCompaniesQuery.fetch(sdk)
  expect(insurer).toMatchObject({ name: 'Mutuelle des Coteaux', legacyContractsCount: 1 })
  expect(sdk.dispatch).toHaveBeenCalledWith(
    insuranceCompaniesSyncAction([expect.objectContaining({ legacy_contracts_count: 1 })]),
  )
})

test('a paper can be looked at again once the last request for it is answered', async () => {
  const { result } = renderApiHook(server, useReprocessInsuranceDocumentMutation, { as: 101 })
  const ask = () => act(() => result.current.mutateAsync({ insuranceDocumentId: 1209, reason: 'outOfDate' }))
  await ask()
  await ask()
  expect(server.requests.filter((one) => one === 'POST /insurance_documents/1209/reprocess')).toHaveLength(1)
})
