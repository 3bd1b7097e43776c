import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { frBank } from '@local-server/fr/billing/bank'
import { frUnpaidLeaves } from '@local-server/fr/leaving/unpaidLeaves'
import { act, waitFor } from '@testing-library/react-native'
import { useCreateSignedDocumentMutation } from '../company/signedDocuments'
import { useUpdateSettlementIbanForBeneficiaryMutation } from '../beneficiary/settlementIban'
import { ContractType } from '../enums/contracts'
import { useContractBalanceQuery, useLastPaymentQuery } from '../individual/contractPayments'
import { useHealthContractQuery } from '../individual/healthContract'
import { useCurrentPaymentCardQuery } from '../individual/paymentMethods'
import { beneficiarySyncAction, selectedBeneficiarySyncAction } from '../store/beneficiaries'
import {
  individualLegacyHealthContractDeleteAction,
  individualLegacyHealthContractSyncAction,
} from '../store/memberResources'
import * as accountant from './accountant'
import * as billing from './billing'
import * as employment from './employment'
import * as evin from './evinOffer'
import * as former from './formerContract'
import * as health from './healthContract'
import * as referrals from './referrals'
import * as retiree from './retireeSignUp'
import { useDeleteSettlementIbanForBeneficiaryMutation } from './settlementIban'

const server = withLocalServer()

describe('for a self-employed member', () => {
  beforeEach(() => {
    const bank = server.world.state(frBank)
    bank.saveCard(160)
    while (!bank.readCard(160));
  })
  runServices(server, 160, {
    authorizedIbans: [() => billing.useAuthorizedBillingIbansQuery(160)],
    invoices: [() => billing.useInvoicesQuery(160)],
    contractsOfAccount: [() => billing.useActiveEmployeeContractsForBillingIbanQuery(8101)],
    contractsOfCard: [() => billing.useActiveEmployeeContractsForPaymentCardQuery('pc-2')],
    attestations: [() => billing.useMadelinAttestationsQuery(160)],
    debt: [() => billing.useUserDebtStatusQuery(160)],
    plan: [() => health.useHealthPlanQuery(160)],
    changedContract: [health.useUpdateHealthContractMutation, { id: 561, startDate: '2027-02-01' }],
    signature: [
      useCreateSignedDocumentMutation,
      { contractId: 561, signerId: 160, hellosignClient: 'sample' },
    ],
    cancelledState: [health.useCancelPendingIndividualState, { userId: 160 }],
    prices: [() => evin.useCurrentOrNextIndividualPriceTableQuery(561)],
  })
})

describe('for an employee on leave without salary', () => {
  beforeEach(() => {
    const leave = server.world.state(frUnpaidLeaves).all.find(({ employmentId }) => employmentId === 950)
    leave!.contract = { id: 1901, isSigned: true, policyId: null }
  })
  runServices(server, 150, {
    leaveContract: [
      health.useUpdatePolicyUnpaidLeaveContractMutation,
      { policyUnpaidLeaveContractId: 1901, endDate: '2027-02-01' },
    ],
  })
})

describe('for an employee', () => {
  const employmentId = 901
  runServices(server, 101, {
    employment: [() => employment.useEmploymentQuery(employmentId)],
    contract: [() => employment.useEmploymentContractQuery(employmentId)],
    errors: [() => employment.useEmploymentDetailErrorsQuery(employmentId)],
    terms: [employment.useSetTermsViewedMutation, { employmentId }],
    pause: [employment.usePauseOnboardingMutation, { employmentId, unpause: false }],
    resume: [employment.usePauseOnboardingMutation, { employmentId, unpause: true }],
    endOfJob: [
      employment.useRequestAdminToEndEmploymentMutation,
      { employmentId, invitationEmploymentId: 902 },
    ],
    endOfCover: [employment.useRequestAdminToEndPolicyMutation, { policyId: 401, employmentId: 902 }],
    caps: [() => evin.useEvinPriceCapsFromContractQuery(501)],
    offer: [() => evin.useEmployeeEvinOfferQuery()],
    calendar: [() => evin.useIndividualEvinPriceCalendar({ evinContractStartDate: '2027-01-01', age: null })],
    flow: [evin.useActivateIndividualEvinFlow],
    referrer: [() => referrals.useFromReferralTokenQuery('a+b&c')],
    conditions: [() => referrals.useReferralConditionsQuery({ referringPartner: 'a+b&c' })],
    suggestion: [referrals.useSuggestedReferralMutation, { companyName: 'Studio Caravelle' }],
  })
})

test('an accountant is named, changed and removed, and each step shows at once', async () => {
  const { result } = renderApiHook(
    server,
    () => ({
      named: accountant.useFreelancerAccountantQuery(160),
      name: accountant.useCreateFreelancerAccountantMutation(),
      change: accountant.useUpdateFreelancerAccountantMutation(),
      remove: accountant.useDeleteFreelancerAccountantMutation(),
    }),
    { as: 160 },
  )
  await waitFor(() => expect(result.current.named.data).toBeNull())
  const terms = { email: 'irene@example.test', sendPayInfo: true, sendInvoices: true }
  await act(() => result.current.name.mutateAsync({ ...terms, customerUserId: 160 }))
  expect(result.current.named.data).toMatchObject(terms)

  // As after a lost answer: the server has them already.
  server.fault({ path: '/accountants', method: 'POST', status: 409, times: 1 })
  const corrected = { ...terms, sendPayInfo: false }
  await act(() => result.current.name.mutateAsync({ ...corrected, customerUserId: 160 }))
  expect(result.current.named.data).toMatchObject(corrected)

  const accountantId = result.current.named.data!.id
  await act(() => result.current.change.mutateAsync({ ...terms, accountantId, sendInvoices: false }))
  expect(result.current.named.data).toEqual({ ...terms, id: accountantId, sendInvoices: false })

  await act(() => result.current.remove.mutateAsync({ accountantId }))
  expect(result.current.named.data).toBeNull()
})

test('a former insurer’s contract is entered, changed and deleted, and each step shows at once', async () => {
  const { result, sdk } = renderApiHook(
    server,
    () => ({
      known: former.useLegacyHealthContractQuery(160),
      enter: former.useCreateLegacyContractMutation(),
      change: former.useUpdateLegacyContractMutation(),
      remove: former.useDeleteLegacyContractMutation(),
    }),
    { as: 160 },
  )
  await waitFor(() => expect(result.current.known.data).toBeNull())
  const data = {
    userId: 160,
    renewalDate: '2027-03-01',
    startDate: '2020-03-01',
    insuranceCompanyId: 12,
    insuranceCompanyName: 'Mutuelle du Port',
    contractReference: 'A-1',
  }
  let id = 0
  await act(async () => {
    id = await result.current.enter.mutateAsync(data)
  })
  expect(result.current.known.data).toMatchObject({ id, contractReference: 'A-1', contractType: 'health' })
  // As after a lost answer: the server has it already.
  server.fault({ path: '/legacy_contracts', method: 'POST', status: 409, times: 1 })
  await act(() => result.current.enter.mutateAsync({ ...data, insuranceCompanyId: 13 }))
  expect(result.current.known.data).toMatchObject({ id, insuranceCompanyId: 13 })
  await act(() => result.current.change.mutateAsync({ id, data: { ...data, contractReference: 'B-2' } }))
  expect(result.current.known.data).toMatchObject({ id, contractReference: 'B-2' })
  expect(sdk.dispatch).toHaveBeenLastCalledWith(
    individualLegacyHealthContractSyncAction(expect.objectContaining({ id, contract_reference: 'B-2' })),
  )
  await act(() => result.current.remove.mutateAsync(id))
  expect(result.current.known.data).toBeNull()
  expect(sdk.dispatch).toHaveBeenLastCalledWith(individualLegacyHealthContractDeleteAction(id))
})

test('a contract whose plan can’t be read is made all the same, so nobody makes a second one', async () => {
  server.fault({ path: '/plans/*', status: 503 })
  const { result } = renderApiHook(
    server,
    () => ({ known: useHealthContractQuery(160), create: health.useCreateHealthContractMutation() }),
    { as: 160 },
  )
  await waitFor(() => expect(result.current.known.isSuccess).toBe(true))
  await act(async () => {
    const id = await result.current.create.mutateAsync({ userId: 160, startDate: '2027-02-01' })
    expect(id).toBe(561)
  })
  await waitFor(() => expect(result.current.known.data).toMatchObject({ id: 561, startDate: '2027-02-01' }))
})

test('a retiree signs up by a token that is sent whole', async () => {
  const { result } = renderApiHook(
    server,
    () => {
      const begin = retiree.useCreateRetireeSignUpMutation()
      return {
        invitation: retiree.useCollectiveRetireeInvitationInfoQuery('a+b&c'),
        begin,
        signUp: retiree.useRetireeSignUpQuery(begin.data?.id),
        fill: retiree.useRetireeSignUpMutation(),
        sign: retiree.useRetireeSignUpGenerateApprovalRequestMutation(),
      }
    },
    { as: 158 },
  )
  await waitFor(() => expect(result.current.invitation.isSuccess).toBe(true))
  const retireeInvitationId = result.current.invitation.data!.id
  await act(() => result.current.begin.mutateAsync({ retireeInvitationId }))
  const retireeSignUpId = result.current.begin.data!.id
  await act(() => result.current.fill.mutateAsync({ retireeSignUpId, data: { coversPartner: true } }))
  await act(() => result.current.sign.mutateAsync({ retireeSignUpId }))
  await waitFor(() =>
    expect(result.current.signUp.data).toMatchObject({ coversPartner: true, isSignatureAsked: true }),
  )
})

test('a friend’s referral that is sent twice is held once', async () => {
  const { result } = renderApiHook(server, referrals.useCreatePendingReferralIfDoesntExistMutation)
  const send = (email: string) => result.current.mutateAsync({ email, referringUserToken: 'a+b&c' })
  await act(async () => {
    const first = await send('noe@example.test')
    expect(await send('noe@example.test')).toEqual(first)
    expect(await send('lou@example.test')).not.toEqual(first)
  })
})

test.each([
  ['taken back', useDeleteSettlementIbanForBeneficiaryMutation, null],
  ['given', useUpdateSettlementIbanForBeneficiaryMutation, expect.anything()],
])('an account that is %s shows in both copies of the relative', async (_, useChange, account: unknown) => {
  const { result, sdk } = renderApiHook(server, useChange, { as: 101 })
  const iban = 'FR7630006000011234567890189'
  await act(() => result.current.mutateAsync({ beneficiaryId: 301, beneficiaryUserId: 101, iban }))
  const user = expect.objectContaining({ id: 101, current_settlement_iban: account }) as unknown
  const enrollment = expect.objectContaining({
    insurance_profile: expect.objectContaining({ user }) as unknown,
  }) as object
  expect(sdk.dispatch).toHaveBeenCalledWith(beneficiarySyncAction(enrollment))
  expect(sdk.dispatch).toHaveBeenCalledWith(selectedBeneficiarySyncAction(enrollment))

  // The account is saved, and these copies are all that fails.
  server.fault({ path: '/enrollments/*', status: 503 })
  await act(() => result.current.mutateAsync({ beneficiaryId: 301, beneficiaryUserId: 101, iban }))
})

test('nothing is sent without an id, a token or a first day, nor for an offer that nobody switched on', async () => {
  const { result } = renderApiHook(
    server,
    () => [
      retiree.useCollectiveRetireeInvitationInfoQuery(''),
      referrals.useReferralConditionsQuery({}),
      billing.useMadelinAttestationsQuery(undefined),
      billing.useUserDebtStatusQuery(undefined),
      evin.useEvinPriceCapsFromContractQuery(undefined),
      evin.useEmployeeEvinOfferQuery({}),
      evin.useIndividualEvinPriceCalendar({ evinContractStartDate: null, age: 64 }),
      employment.useEmploymentContractQuery(undefined, { enabled: true }),
      useCurrentPaymentCardQuery(undefined),
      useContractBalanceQuery(undefined, ContractType.Health),
      useLastPaymentQuery(ContractType.Health, undefined, undefined),
    ],
    { as: 101 },
  )
  await act(async () => {})
  expect(result.current.map(({ fetchStatus }) => fetchStatus)).toEqual(Array(11).fill('idle'))
  expect(server.requests).toEqual([])
})
