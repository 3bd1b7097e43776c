import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { focusManager, onlineManager } from '@tanstack/react-query'
import { act, waitFor } from '@testing-library/react-native'
import * as approvals from '../../common/approvalRequests'
import { createQueryClient } from '../../core'
import { SubscriptionType } from '../enums/subscriptions'
import { companySyncAction } from '../store/resources'
import * as amendments from './amendments'
import { useAppendActivityLogs } from './approvalActivity'
import * as offers from './companyOffers'
import { findGuaranteeRow } from './coverageTables'
import * as quotes from './instantQuotes'
import * as cards from './offerCards'
import * as proposals from './proposals'
import * as signUps from './signUps'
import * as subscriptions from './subscriptions'
import * as letters from './terminationLetters'
import * as terminations from './terminations'

const server = withLocalServer()

const signer = { firstName: 'Zoé', lastName: 'Aubrac', email: 'zoe@example.test' }
const resigned = { prevoyanceContractIds: [1501], healthContractVersionIds: [], ...signer }
const termination = {
  healthSubscriptionIds: [1],
  prevoyanceSubscriptionIds: [],
  terminationType: 'other',
  terminationDate: '2027-01-01',
}

runServices(server, 134, {
  useAppendActivityLogs: [() => useAppendActivityLogs({ approvalRequestId: 5, action: 'opened' })],
  finalizedProposal: [() => approvals.useFinalizedProposalByApprovalRequestIdQuery({ approvalRequestId: 5 })],
  hellosignUrl: [() => approvals.useHellosignUrlByApprovalRequestIdQuery({ approvalRequestId: 5 })],
  useForwardApprovalRequestMutation: [
    approvals.useForwardApprovalRequestMutation,
    { approvalRequestId: 5, ...signer },
  ],
  useResignAutoApprovedContractMutation: [approvals.useResignAutoApprovedContractMutation, resigned],
  useIndividualSignupMutation: [signUps.useIndividualSignupMutation, signer],
  postedHealthOffers: [offers.useSelfServeTopCompanyHealthOffersMutation, { siren: '552100554' }],
  healthOffers: [() => offers.useSelfServeTopCompanyHealthOffersQuery('552100554', '1486')],
  'prevoyance offers without a partner': [
    () => offers.useSelfServeCompanyPrevoyanceOffersQuery('1486', undefined),
  ],
  useBuilderProductCardQuery: [() => cards.useBuilderProductCardQuery(3)],
  useBuilderProductCardsQuery: [() => cards.useBuilderProductCardsQuery(1, 'self_serve')],
  useOfferVersionCardsQuery: [
    () =>
      cards.useOfferVersionCardsQuery({
        subscriptionId: 1,
        subscriptionType: SubscriptionType.Health,
        isCompliantOnly: false,
      }),
  ],
  useCreateHealthAmendmentProposalMutation: [
    amendments.useCreateHealthAmendmentProposalMutation,
    { subscriptionId: 1 },
  ],
  useCreatePrevoyanceAmendmentProposalMutation: [
    amendments.useCreatePrevoyanceAmendmentProposalMutation,
    { subscriptionId: 1, startDate: new Date(2027, 0, 1) },
  ],
  useRequestSignatureMutation: [amendments.useRequestSignatureMutation, { proposalId: 61 }],
  useTerminateSubscriptionsMutation: [terminations.useTerminateSubscriptionsMutation, termination],
  useTerminationLetterGeneratorQuery: [() => letters.useTerminationLetterGeneratorQuery('2027-01-01')],
  useTerminationLetterGeneratorMutation: [letters.useTerminationLetterGeneratorMutation, signer],
})

test('a prospect who changes the participation sees every figure of that quote anew, and of no other', async () => {
  const { result } = renderApiHook(server, () => ({
    figures: [
      quotes.useInstantQuoteQuery(71, 'a+b&c'),
      quotes.useKivoOfferEstimatedCostQuery(71, 'a+b&c'),
      quotes.useKivoOfferCoverageTable(71, 'a+b&c'),
      quotes.useKivoOfferPriceScenariosQuery(71, 'a+b&c'),
      quotes.useCompetitorOfferEstimatedCostQuery(71, 'a+b&c'),
      quotes.useCompetitorOfferCoverageTable(71, 'a+b&c'),
      quotes.useCompetitorOfferPriceScenariosQuery(71, 'a+b&c'),
    ],
    other: quotes.useInstantQuoteQuery(72, 'sample'),
    change: quotes.useUpdateInstantQuoteSettingsMutation(),
    describe: quotes.useUpdateInstantQuoteDemographicsMutation(),
  }))
  await waitFor(() => expect(server.requests).toHaveLength(8))
  await waitFor(() => expect(result.current.figures.every(({ isSuccess }) => isSuccess)).toBe(true))
  const ofThisQuote = server.requests.filter((request) => request.includes('/71'))

  const quote = { instantQuoteId: '71', token: 'a+b&c' }
  const settings = { participationPrimary: 0.6, participationPartner: 0.5, participationChildren: 0 }
  server.requests = []
  await act(() => result.current.change.mutateAsync({ ...quote, ...settings }))
  expect(server.requests.slice(1).sort()).toEqual(ofThisQuote.sort())
  expect(result.current.figures[0]?.data).toMatchObject({ settings })

  await act(() => result.current.describe.mutateAsync({ ...quote, demographics: { averageAge: 41 } }))
  expect(result.current.figures[0]?.data).toMatchObject({ settings, demographics: { averageAge: 41 } })
})

test('no proposal that was read before its preparation for signature is left', async () => {
  const { result, sdk } = renderApiHook(
    server,
    () => ({
      signUp: signUps.useCompanySignupMutation(),
      byId: proposals.useCurrentProposalQuery(61),
      own: proposals.useCurrentProposalFromUserQuery(),
      prepare: proposals.usePrepareProposalForSignatureMutation(),
      cancel: proposals.useSetSelfServeProposalInactiveMutation(),
    }),
    { as: 134 },
  )
  const read = () => [result.current.byId.data, result.current.own.data]
  await act(async () => {
    const signedUp = await result.current.signUp.mutateAsync({ displayName: 'Atelier Lumen' })
    expect(signedUp).toMatchObject({ companyId: 8100, proposal: { id: 61 } })
  })
  expect(sdk.dispatch).toHaveBeenCalledWith(companySyncAction({ id: 8100, display_name: 'Atelier Lumen' }))
  await waitFor(() => expect(read()).toMatchObject([{ state: 'started' }, { state: 'started' }]))

  server.fault({ path: '/self-serve-subscription/onboarding/*', method: 'GET', hold: 'new' })
  await act(() => result.current.prepare.mutateAsync({ proposalId: 61, signerEmail: signer.email }))
  expect(read()).toEqual([undefined, undefined])
  await act(() => server.control('/release/new'))
  const prepared = { state: 'waiting_for_approval' }
  await waitFor(() => expect(read()).toMatchObject([prepared, prepared]))

  await act(() => result.current.cancel.mutateAsync({ proposalId: 61 }))
  await waitFor(() => expect(read()).toMatchObject([{ state: 'cancelled' }, { state: 'cancelled' }]))
})

test('the days between which contracts may begin are dates, and the last of them may be missing', async () => {
  const { result } = renderApiHook(server, () => proposals.useCompanyContractDates(), { as: 134 })
  await waitFor(() => expect(result.current.data?.healthMinStartDate).toBeInstanceOf(Date))
  expect(result.current.data).not.toHaveProperty('prevoyanceMaxStartDate')
})

test('a health subscription gives its participation as numbers, and any other comes as it was sent', async () => {
  const companies = { companyIds: [801, 802] }
  const { result } = renderApiHook(server, () => subscriptions.useSubscriptionsByCompanyQuery(companies), {
    as: 134,
  })
  await waitFor(() => expect(result.current.data).toHaveLength(4))
  const [health, prevoyance] = result.current.data ?? []
  const numbers = { participationPerBeneficiary: { primary: 0.5, partner: 0.5, children: 0.4 } }
  expect(health).toMatchObject({ ongoingPeriod: numbers, nextPeriod: null, previousPeriods: [numbers] })
  expect(prevoyance).toMatchObject({ ongoingPeriod: { participationPerBeneficiary: { primary: '0.5' } } })
})

test('nothing is sent without an id or a token, nor for a competitor whom the caller didn’t switch on', async () => {
  const { result } = renderApiHook(server, () => [
    quotes.useInstantQuoteQuery(undefined, 'sample', { enabled: true }),
    quotes.useInstantQuoteQuery(72, undefined),
    quotes.useCompetitorOfferCoverageTable(72, '', { enabled: true }),
    quotes.useCompetitorOfferCoverageTable(72, 'sample', { staleTime: 0 }),
    useAppendActivityLogs({ approvalRequestId: undefined, action: 'opened' }),
    proposals.useCurrentProposalFromUserQuery({ enabled: false }),
    subscriptions.useSubscriptionsByCompanyQuery({ companyIds: [] }),
    cards.useBuilderProductCardsQuery(undefined, undefined),
  ])
  await act(async () => {})
  expect(result.current.map(({ fetchStatus }) => fetchStatus)).toEqual(Array(8).fill('idle'))
  expect(server.requests).toEqual([])
})

test('a note of what a signer does isn’t sent again by itself', async () => {
  server.fault({ path: '/contracting/*', status: 503 })
  const opened = { approvalRequestId: 5, action: 'opened' }
  const queryClient = createQueryClient({ defaultOptions: { queries: { refetchOnWindowFocus: true } } }) // as pages do
  const { result } = renderApiHook(server, () => useAppendActivityLogs(opened), { as: 134, queryClient })
  await waitFor(() => expect(result.current.isError).toBe(true))
  await act(async () => {
    onlineManager.setOnline(false)
    onlineManager.setOnline(true)
    focusManager.setFocused(false)
    focusManager.setFocused(true)
  })
  expect(server.requests).toEqual(['POST /contracting/activity_logs/5/opened'])
})

test('what pages ask of a record', () => {
  const [first, second] = [{ shortCode: 'a' }, { shortCode: 'a' }]
  const table = { rows: [{ guaranteeRows: [] }, { guaranteeRows: [first] }, { guaranteeRows: [second] }] }
  expect([findGuaranteeRow(table, 'a') === first, findGuaranteeRow(undefined, 'a')]).toEqual([
    true,
    undefined,
  ])
  expect(subscriptions.isPrevoyanceSubscriptionPeriodSummary({ bundleVersion: 1 })).toBe(false)
  expect(subscriptions.isPrevoyanceSubscriptionPeriodSummary({ bundleVersion: 1, rates: null })).toBe(true)
  const kinds = [SubscriptionType.Prevoyance, SubscriptionType.Mind].map((subscriptionType) => ({
    subscriptionType,
  }))
  expect(kinds.map(subscriptions.isPrevoyanceSubscription)).toEqual([true, false])
  expect(kinds.map(subscriptions.isMindSubscription)).toEqual([false, true])
  const shares = { primary: 50, partner: 50, children: 50 }
  expect(subscriptions.isParticipationRateTheSameForAllBeneficiaries(shares)).toBe(true)
  expect(subscriptions.isParticipationRateTheSameForAllBeneficiaries({ ...shares, children: 0 })).toBe(false)
  expect(
    ([undefined, 'other', 'kivo_too_expensive'] as const).map(terminations.isProductRelatedTerminationReason),
  ).toEqual([false, false, true])
})
