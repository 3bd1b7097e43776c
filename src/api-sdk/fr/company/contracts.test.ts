/*
 * Takes a company's contracts through their life against a local server: made, changed,
 * acknowledged, signed and deleted. Plain calls go through a table of hooks. The other tests
 * render hooks on one page and compare up to three places that have to agree after a write: the
 * requests or state of the server, the query cache, and the state that the dispatched actions
 * build up. Several of them make the server fail or answer late on purpose, to show that a write
 * which succeeded still counts.
 */
import { act, waitFor } from '@testing-library/react-native'
import { frCompanyContracts } from '@local-server/fr/company/contracts'
import { arrivals } from '@local-server/common/uploads'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { files } from '@/platform/files'
import { getAdminedCompanyCacheKey } from '../keys'
import {
  CompanyContractReducer,
  CompanyHealthPlanReducer,
  CompanyLegacyHealthContractReducer,
  LegacyPrevoyanceContractReducer,
} from '../store/companyResources'
import {
  useCreateHealthDsnAcknowledgementMutation,
  useCreatePrevoyanceDsnAcknowledgementMutation,
  useDeleteHealthDsnAcknowledgementMutation,
  useDeletePrevoyanceDsnAcknowledgementMutation,
} from './dsnAcknowledgements'
import { useExternalizedWorkStoppagesQuery } from './externalWorkStoppages'
import {
  useCreateHealthContractMutation,
  useHealthContractAmendmentsQuery,
  useHealthContractDiscountsQueries,
  useHealthContractDiscountsQuery,
  useHealthContractQueries,
  useHealthContractQuery,
  useHealthDsnStatusQuery,
  useHealthFicheDeParametragePerYearQuery,
  useUpdateHealthContractMutation,
} from './healthContracts'
import {
  useCreateLegacyContractMutation,
  useDeleteLegacyContractMutation,
  useLegacyContractsQuery,
  useUpdateLegacyContractMutation,
} from './legacyContracts'
import { useUploadAniDocumentMutation } from './portabilityProofs'
import {
  useCreateOrUpdatePrevoyanceContractMutation,
  usePrevoyanceDsnStatusQuery,
  usePrevoyanceFicheDeParametragePerYearQuery,
} from './prevoyanceContracts'
import {
  useCreateSignedDocumentMutation,
  useMarkSignedDocumentAsSignedFromClientMutation,
  useSignedDocumentQuery,
} from './signedDocuments'

const server = withLocalServer()

const acknowledgement = { companyId: 801, acknowledgementType: 'renewal' }

// A query is wrapped so that its arguments are fixed, while a mutation is followed by what it is
// called with. In the last entry startDate: null counts as a change; a field that is left out does
// not.
runServices(server, 134, {
  useHealthContractQueries: [() => useHealthContractQueries([801, 802])],
  useHealthContractAmendmentsQuery: [() => useHealthContractAmendmentsQuery(501)],
  useHealthContractDiscountsQuery: [() => useHealthContractDiscountsQuery(501)],
  useHealthContractDiscountsQueries: [() => useHealthContractDiscountsQueries([501, 502])],
  useHealthDsnStatusQuery: [() => useHealthDsnStatusQuery(501)],
  useHealthFicheDeParametragePerYearQuery: [() => useHealthFicheDeParametragePerYearQuery(501)],
  usePrevoyanceDsnStatusQuery: [() => usePrevoyanceDsnStatusQuery(1501)],
  usePrevoyanceFicheDeParametragePerYearQuery: [() => usePrevoyanceFicheDeParametragePerYearQuery(1501)],
  useExternalizedWorkStoppagesQuery: [() => useExternalizedWorkStoppagesQuery([801, 802])],
  useCreatePrevoyanceDsnAcknowledgementMutation: [
    useCreatePrevoyanceDsnAcknowledgementMutation,
    acknowledgement,
  ],
  useDeletePrevoyanceDsnAcknowledgementMutation: [
    useDeletePrevoyanceDsnAcknowledgementMutation,
    acknowledgement,
  ],
  'useCreateOrUpdatePrevoyanceContractMutation, for a new one': [
    useCreateOrUpdatePrevoyanceContractMutation,
    { startDate: '2027-01-01', companyId: 802, prevoyancePlanId: 1601 },
  ],
  'useCreateOrUpdatePrevoyanceContractMutation, which takes a date back': [
    useCreateOrUpdatePrevoyanceContractMutation,
    { id: 1501, startDate: null, companyId: 801 },
  ],
})

/** Odile's page, on which all of these hooks stand. */
function renderAsOdile<Hooks>(useHooks: () => Hooks) {
  const { result, sdk } = renderApiHook(server, useHooks, { as: 134 })
  // Reads the recorded actions anew on each call, so a test can run them through a reducer from
  // its initial state and see what that part of the store would hold by then.
  const dispatched = () => sdk.dispatch.mock.calls.map(([action]) => action as { type: string })
  return { result, sdk, dispatched }
}

/**
 * planId and participation are the names that are sent; the contract that comes back calls them
 * currentPlanId and currentParticipation.
 */
const newContract = {
  startDate: '2027-01-01',
  companyId: 802,
  planId: 601,
  participation: 50,
  coverPartner: false,
  coverChildren: true,
}

test('a new health contract counts as made and shows at once, though its plan cannot be read', async () => {
  const { result, dispatched } = renderAsOdile(() => ({
    contract: useHealthContractQuery(802),
    create: useCreateHealthContractMutation(),
  }))
  // Company 802 already has contract 502. Waiting for it makes sure that the new id seen later
  // replaces a loaded contract and is not just a first read.
  await waitFor(() => expect(result.current.contract.data?.id).toBe(502))
  const { health } = server.world.state(frCompanyContracts)
  // The length is kept as a number, because the same array is measured again after the create.
  const held = health.length

  // The create needs this plan only after the contract exists, so the 404 must not make
  // mutateAsync reject.
  server.fault({ path: '/plans/601', status: 404 })
  const id = await act(() => result.current.create.mutateAsync({ data: newContract }))
  expect(health).toHaveLength(held + 1)
  // Checked without waitFor: the query has to hold the new contract by the time the mutation
  // resolves.
  expect(result.current.contract.data).toMatchObject({ id, currentPlanId: 601, currentParticipation: 50 })
  expect(dispatched().reduce(CompanyContractReducer, undefined)).toMatchObject({ id, currentPlanId: 601 })
})

test('a change sends only what it names, and reads the plan only when that is part of it', async () => {
  const { result, dispatched } = renderAsOdile(() => useUpdateHealthContractMutation())
  await act(() => result.current.mutateAsync({ contractId: 502, data: { participation: 70 } }))
  // The whole list is compared, so this also shows that a new participation alone reads no plan.
  expect(server.requests).toEqual(['PATCH /contracts/502'])

  await act(() => result.current.mutateAsync({ contractId: 502, data: { planId: 601 } }))
  // The 70 comes from the first call and has to stand after the second, which names only the plan.
  expect(dispatched().reduce(CompanyContractReducer, undefined)).toMatchObject({
    currentParticipation: 70,
    currentPlanId: 601,
  })
  expect(dispatched().reduce(CompanyHealthPlanReducer, undefined)).toMatchObject({ displayName: 'Kivo Vert' })

  // The change is made, and its plan only feeds the store.
  server.fault({ path: '/plans/602', status: 404 })
  await act(() => result.current.mutateAsync({ contractId: 502, data: { planId: 602 } }))
})

test('a prevoyance contract without anything to change is not sent', async () => {
  const { result } = renderAsOdile(() => useCreateOrUpdatePrevoyanceContractMutation())
  // An id and a company leave no field to change. The call has to reject before anything reaches
  // the server, as the empty list of requests shows.
  const change = result.current.mutateAsync({ id: 1501, companyId: 801 })
  await act(() => expect(change).rejects.toThrow('Missing fields to update'))
  expect(server.requests).toEqual([])
})

test.each([
  ['health', CompanyLegacyHealthContractReducer],
  ['prevoyance', LegacyPrevoyanceContractReducer],
] as const)('a former %s contract is made, changed and deleted, in the store too', async (kind, reducer) => {
  // kind serves both as the contractType that is sent and as the key under which the query returns
  // the contract, while reducer is the part of the store that has to follow.
  const { result, dispatched } = renderAsOdile(() => ({
    contracts: useLegacyContractsQuery(801),
    create: useCreateLegacyContractMutation(),
    update: useUpdateLegacyContractMutation(),
    remove: useDeleteLegacyContractMutation(),
  }))
  // The cast lets a single reduce call take either reducer of the table.
  const stored = () => dispatched().reduce(reducer as typeof CompanyLegacyHealthContractReducer, undefined)
  await waitFor(() => expect(result.current.contracts.data).toEqual({}))

  // The mutations are taken out once, but contracts is read through result.current each time,
  // since its data changes from render to render.
  const { create, update, remove } = result.current
  const contract = { companyId: 801, contractType: kind, renewalDate: '2027-01-01' }
  const id = await act(() => create.mutateAsync({ ...contract, insuranceCompanyName: '' }))
  await waitFor(() => expect(result.current.contracts.data).toMatchObject({ [kind]: { id } }))

  // As after a lost answer: the server has it already.
  server.fault({ path: '/legacy_contracts', method: 'POST', status: 409, times: 1 })
  // The create has to succeed in spite of the 409 and end with the same id, now with insurer 13:
  // the contract that exists takes the new values.
  await act(() => create.mutateAsync({ ...contract, insuranceCompanyId: 13 }))
  await waitFor(() =>
    expect(result.current.contracts.data).toMatchObject({ [kind]: { id, insuranceCompanyId: 13 } }),
  )

  await act(() => update.mutateAsync({ id, companyId: 801, contractReference: 'K-7' }))
  expect(result.current.contracts.data).toMatchObject({ [kind]: { contractReference: 'K-7' } })
  // The update names only contractReference, so renewalDate has to survive from the create.
  expect(stored()).toMatchObject({ id, renewalDate: '2027-01-01', contractReference: 'K-7' })

  await act(() => remove.mutateAsync({ legacyContractId: id, contractType: kind }))
  await waitFor(() => expect(result.current.contracts.data).toEqual({}))
  // Once deleted, the contract is missing from the query's answer, whereas the store keeps an
  // entry whose id is null.
  expect(stored()).toMatchObject({ id: null })
})

test('a payroll acknowledgement and its withdrawal show at once, and an older answer never after them', async () => {
  const { result, sdk, dispatched } = renderAsOdile(() => ({
    create: useCreateHealthDsnAcknowledgementMutation(),
    remove: useDeleteHealthDsnAcknowledgementMutation(),
  }))
  const key = getAdminedCompanyCacheKey(801)
  const cached = () => sdk.queryClient.getQueryData(key)
  // The write merges its answer only into a contract that is already cached, so contract 501 has
  // to be there first.
  sdk.queryClient.setQueryData(key, { id: 801, currentContract: { id: 501 } })

  let answerOlder = (_company: object) => {}
  // With staleTime 0 the company just put in the cache counts as stale, so a read really starts
  // instead of returning it.
  const older = sdk.queryClient.fetchQuery({
    queryKey: key,
    staleTime: 0,
    // The promise hands its resolver to answerOlder, which lets the test choose when the older
    // read answers.
    queryFn: () => new Promise<object>((resolve) => (answerOlder = resolve)),
  })
  // The id is a string here and a number in the key above; both have to lead to the same cache
  // entry.
  await act(() => result.current.create.mutateAsync({ ...acknowledgement, companyId: '801' }))
  // This answer has no contract at all. If it still reached the cache, it would wipe out the
  // acknowledgement written just before.
  answerOlder({ id: 801 })
  await older
  const given = { dsnRenewalAcknowledgeUserFullname: 'Odile Barre' }
  // The id 501 stands beside the new name, because the answer is merged into the contract and does
  // not replace it.
  expect(cached()).toMatchObject({ id: 801, currentContract: { id: 501, ...given } })
  expect(dispatched().reduce(CompanyContractReducer, undefined)).toMatchObject(given)

  await act(() => result.current.remove.mutateAsync(acknowledgement))
  // The name goes away because the answer holds it as null; a field left out would have kept the
  // old name.
  expect(cached()).toMatchObject({ currentContract: { id: 501, dsnRenewalAcknowledgeUserFullname: null } })
})

test('a contract is signed, by somebody else if need be', async () => {
  const { result } = renderAsOdile(() => ({
    create: useCreateSignedDocumentMutation(),
    mark: useMarkSignedDocumentAsSignedFromClientMutation(),
  }))
  // signerId is the user of the page, while actualSigner names the other person who signs.
  const actualSigner = { email: 'ana@example.test', firstName: 'Ana', lastName: 'Roy' }
  const document = { contractId: 501, signerId: 134, hellosignClient: 'admin', actualSigner }
  const { id, signUrl } = await act(() => result.current.create.mutateAsync(document))
  expect(signUrl).toContain('https://')
  await act(() => result.current.mark.mutateAsync({ signatureId: id }))

  // The document is read on a second render, since its id is known only after the create.
  const { result: info } = renderAsOdile(() => useSignedDocumentQuery(id))
  await waitFor(() => expect(info.current.data).toMatchObject({ isSigned: true }))
})

test('two proofs reach the policy of a former employee, whatever their names hold', async () => {
  const { result } = renderAsOdile(() => useUploadAniDocumentMutation())
  const fileUri = await files.write('cache', 'proof.pdf', new TextEncoder().encode('%PDF-1'))
  // Put as it is into a form's header, the quote in the second name would end the file name early,
  // and the rest would read as a field name of its own.
  const papers = ['a.pdf', 'b"; name="type.pdf'].map((fileName) => ({ fileUri, fileName }))
  const proofs = { files: papers, policyId: 458, month: '2026-03-15', type: 'last_payslip' } as const
  await act(() => result.current.mutateAsync(proofs))
  const fields = { policy_id: '458', month_date: '2026-03', type: 'last_payslip' }
  // Both files carry the same fields. The month loses its day, from 2026-03-15 to 2026-03, and
  // each run of special characters in the second name has become one underscore.
  expect(server.world.state(arrivals)).toMatchObject([
    { fileName: 'a.pdf', fields },
    { fileName: 'b_name_type.pdf', fields },
  ])
})
