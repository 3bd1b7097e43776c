/*
 * Runs the insurance hooks against a local server and checks what the app shows after a write. A
 * test mounts a read beside a write with `render`, sends the write through `settle`, then looks at
 * the read again through `data()`. Server records are changed before `render`, so that the first
 * load carries them. Faults are set after it, so that they spare that load and hit only what
 * follows.
 */
import { act, waitFor } from '@testing-library/react-native'
import { frClaims } from '@local-server/fr/claims/claims'
import { day } from '@local-server/http'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { files } from '@/platform/files'
import { useCreateOrUpdateAddressBookEntryMutation, useHealthProfessionalQuery } from '../healthProfessionals'
import { useUploadMemberPrevoyanceDocumentsMutation } from '../prevoyance/documents'
import { useMemberWorkStoppageQuery } from '../prevoyance/events'
import {
  useCareEventPublicQuery,
  useCareEventsPublicQuery,
  useSetCareActNotPaidMutation,
  useSetCareActPaidMutation,
  useSetCareEventArchivedMutation,
} from './careEvents'
import { useRetrieveCategoryFromDocumentMutation } from './documentRecognition'
import { useDeleteInsuranceDocumentMutation, useVisibleInsuranceDocumentsQuery } from './documents'
import { useCreatePecRequestIntercomTicketMutation, useUserPecRequestsQuery } from './pecRequests'
import { useAniStatusQuery } from './portability'
import { useAddSurcoMutation, useSurcoClearSuspicionMutation } from './surco'

const server = withLocalServer()

/** A read that has loaded, beside a write. */
async function render<Read extends { data?: unknown }, Write>(
  useRead: () => Read,
  useWrite: () => Write,
  as = 101,
) {
  // Both hooks live in one component and share one query client, so what the write does to the
  // cache reaches the read.
  const { result, ...rest } = renderApiHook(server, () => ({ data: useRead().data, write: useWrite() }), {
    as,
  })
  // Only `undefined` counts as not loaded. A `null` answer passes, which the portability test
  // needs.
  await waitFor(() => expect(result.current.data).toBeDefined())
  return {
    // Functions, because `result.current` is replaced on each render: a value taken once would
    // stay as it was before the write.
    data: () => result.current.data as NonNullable<Read['data']>,
    write: () => result.current.write,
    ...rest,
  }
}
/**
 * A rejected write resolves to its error, so a test can go on after a refusal or compare the error
 * itself.
 */
const settle = (write: Promise<unknown>) => act(() => write.catch((error: unknown) => error))
const useClaims = () => useCareEventsPublicQuery(201)

/**
 * The content and the address follow the argument, while the name given to the upload is the same
 * each time. Two papers thus differ in everything but their name.
 */
async function paper(fileName: string) {
  const fileUri = await files.write('cache', fileName, new TextEncoder().encode(`%PDF-${fileName}`))
  return { fileUri, fileName: 'scan.pdf' }
}

// The second hook gets the query client of the first, where the list already holds claim 9003.
// There is no `waitFor`: the claim has to be there on the first render, with no fetch running.
test('a claim of a loaded list opens without a request', async () => {
  const { sdk } = await render(useClaims, () => null)
  const { result } = renderApiHook(server, () => useCareEventPublicQuery(9003), {
    queryClient: sdk.queryClient,
  })
  expect(result.current).toMatchObject({ data: { label: 'Soin dentaire' }, isFetching: false })
})

test.each([
  ['paid', useSetCareActPaidMutation],
  ['not paid', useSetCareActNotPaidMutation],
])('the answer "%s" about the partner’s claim shows in the member’s list', async (told, useAnswer) => {
  // Member 143 reads the list of profile 244, and claim 9008 is looked up in it anew at each call,
  // since an edit replaces the object.
  const { data, write } = await render(() => useCareEventsPublicQuery(244), useAnswer, 143)
  const claim = () => data().find(({ id }) => id === 9008)!
  await settle(write().mutateAsync(claim()))
  // `toMatchObject` compares the length of arrays, so the claim must have exactly one care act.
  // For "paid" the flag ends as false, for "not paid" as true, and the missing codes are emptied
  // both times.
  const act = { missingInfoArray: [], hasIndicationOfNonPayment: told === 'not paid' }
  await waitFor(() => expect(claim()).toMatchObject({ publicStatus: 'unknown_status', careActs: [act] }))
})

test('once answered, a claim that waited only for “another insurer?” asks no more', async () => {
  // The codes are dealt out by position: the first claim found waits for the insurer alone, the
  // second for a prescription too. `setOtherInsurerAnswered` takes a claim only if every code is
  // the suspicion, so the second has to keep its status.
  const claims = server.world.state(frClaims).all.filter(({ id }) => [9003, 9005].includes(id))
  const codes = [['surco_suspicion'], ['surco_suspicion', 'prescription']] as const
  claims.forEach((claim, index) => {
    Object.assign(claim, { publicStatus: 'missing_info_notification_sent', insuranceProfileId: 201 })
    for (const act of claim.careActs) act.missingInfoArray = [...codes[index]!]
  })
  const { data, write } = await render(useClaims, useSurcoClearSuspicionMutation)
  // The present cover has begun since.
  const answer = { insuranceProfileId: 201, kivoAlwaysPrimary: true, startDate: day() }
  // The spy lets calls through, so the server still answers. Set after `render`, it doesn't record
  // the first load.
  const sent = jest.spyOn(globalThis, 'fetch')
  await settle(write().mutateAsync(answer))
  const body = sent.mock.calls.find(([address]) => String(address).endsWith('/clear_suspicion'))![1]!.body
  // Days written year first sort as text in order of time, so the first is the earliest care. The
  // request must start there, although the answer itself starts today.
  const [firstCare] = claims.map(({ careDate }) => careDate.slice(0, 10)).sort()
  expect(JSON.parse(body as string)).toMatchObject({ start_date: firstCare })
  const statusOf = (id: number) => data().find((claim) => claim.id === id)!.publicStatus
  await waitFor(() =>
    expect(claims.map(({ id }) => statusOf(id))).toEqual([
      'unknown_status',
      'missing_info_notification_sent',
    ]),
  )
})

test('"Kivo pays first" isn’t told of the years for which another insurer was declared', async () => {
  const { write } = await render(useClaims, () => ({
    add: useAddSurcoMutation(),
    clear: useSurcoClearSuspicionMutation(),
  }))
  // Another insurer is declared from day -900 to day -400. The second write then claims the time
  // from day -900 with no end, and what is sent must start on day -399, the day after the declared
  // period.
  const period = { insuranceProfileId: 201, startDate: day(-900), endDate: day(-400) }
  await settle(write().add.mutateAsync({ ...period, commit: true }))
  const sent = jest.spyOn(globalThis, 'fetch')
  await settle(write().clear.mutateAsync({ ...period, endDate: null, kivoAlwaysPrimary: true }))
  const body = sent.mock.calls.find(([address]) => String(address).endsWith('/clear_suspicion'))![1]!.body
  expect(JSON.parse(body as string)).toMatchObject({ start_date: day(-399) })
})

// One answer is an error, the other a success whose body lists no periods. Neither may hold back
// the member's answer.
test.each([{ status: 404 }, { body: {} }])(
  '"Kivo pays first" arrives although the declared periods are answered by %j',
  async (answer) => {
    const { write } = await render(useClaims, useSurcoClearSuspicionMutation)
    server.fault({ path: '/insurance_profiles/201/surco', ...answer })
    const told = { insuranceProfileId: 201, kivoAlwaysPrimary: true, startDate: day(), endDate: null }
    await settle(write().mutateAsync(told))
    expect(server.requests).toContain('POST /insurance_profiles/201/surco/clear_suspicion')
  },
)

// With a start 30 days ago, the care falls within the period and its code becomes the request for
// a statement. With a start today, the care came earlier, so its codes are emptied; `undefined`
// stands for that empty list.
test.each([
  ['before the care', -30, 'surco_mutuelle_decompte'],
  ['after it', 0, undefined],
])('an insurer that pays first from a day %s: its statement is asked for next', async (_, start, next) => {
  const claim = server.world.state(frClaims).all.find(({ id }) => id === 9003)!
  for (const act of claim.careActs) act.missingInfoArray = ['surco_suspicion']
  const { data, write } = await render(useClaims, useAddSurcoMutation)
  await settle(write().mutateAsync({ insuranceProfileId: 201, startDate: day(start), commit: true }))
  const codes = () => data().find(({ id }) => id === 9003)!.careActs[0]!.missingInfoArray
  await waitFor(() => expect(codes()).toEqual(next ? [next] : []))
})

test.each([true, false])('a claim shows as archived only if the server agreed (%s)', async (agrees) => {
  const { sdk, write } = await render(useClaims, useSetCareEventArchivedMutation)
  if (!agrees) server.fault({ path: '*/archived', status: 500 })
  // The list can't be read again after the write, so the cache shows what the local edit did and
  // not a fresh answer.
  server.fault({ path: '*/care_events_public', status: 400 })
  const onSettled = jest.fn()
  await settle(write().mutateAsync({ careEventId: 9005, insuranceProfileId: 201, onSettled }))
  expect(sdk.queryClient.getQueryData(useCareEventsPublicQuery.getKey(201))).toContainEqual(
    expect.objectContaining({ id: 9005, isArchived: agrees }),
  )
  // Once in both cases, as the callback runs in a `finally`.
  expect(onSettled).toHaveBeenCalledTimes(1)
})

test('a deleted document leaves the list, and one that the server keeps stays', async () => {
  const { data, write } = await render(
    () => useVisibleInsuranceDocumentsQuery(101),
    useDeleteInsuranceDocumentMutation,
  )
  await settle(write().mutateAsync(1201))
  await settle(write().mutateAsync(1205))
  // The expected array has one entry and lengths must match, so this fails if 1205 is still there
  // as well as if 1201 is gone.
  await waitFor(() =>
    expect(data().filter(({ id }) => [1201, 1205].includes(id))).toMatchObject([{ id: 1201 }]),
  )
})

test('a hospital request shows in the next read', async () => {
  const { data, write } = await render(
    () => useUserPecRequestsQuery(101),
    useCreatePecRequestIntercomTicketMutation,
  )
  const stay = { establishment: 'Hôpital du Parc', careDate: '2030-01-10' }
  // The request is for user 103, yet it has to appear in the list read for user 101.
  await settle(write().mutateAsync({ policyId: 401, userId: 103, careType: 'surgery', ...stay }))
  await waitFor(() => expect(data()).toContainEqual(expect.objectContaining(stay)))
})

test('a policy outside portability has no status, which is no error', async () => {
  expect(
    (
      await render(
        () => useAniStatusQuery(401),
        () => null,
      )
    ).data(),
  ).toBeNull()
})

test('two payslips of one name both reach a work stoppage', async () => {
  const { data, write } = await render(
    () => useMemberWorkStoppageQuery(9501),
    useUploadMemberPrevoyanceDocumentsMutation,
  )
  const sent = [await paper('a.pdf'), await paper('b.pdf')]
  await settle(
    write().mutateAsync({ files: sent, documentType: 'payslip', eventType: 'work_stoppage', eventId: 9501 }),
  )
  // The empty patterns check only the number of documents. Were one payslip to replace the other
  // because of the shared name, there would be two.
  await waitFor(() =>
    expect(data()).toMatchObject({ missingDocuments: ['identity_document'], documents: [{}, {}, {}] }),
  )
})

test('a slow recognition fails with the text "timeout"', async () => {
  const { write } = await render(useClaims, useRetrieveCategoryFromDocumentMutation)
  const fileUpload = await paper('a.pdf')
  // A timeout of 0 must not count as already run out: the recognition still answers.
  expect(await settle(write().mutateAsync({ fileUpload, timeout: 0 }))).toMatchObject({ category: 'other' })
  server.fault({ path: '/doc_upload_flow/*', delay: 200 })
  // The rejection is the bare string and not an `Error`, hence `toBe`.
  expect(await settle(write().mutateAsync({ fileUpload, timeout: 0.01 }))).toBe('timeout')
})

test('a favourite shows at once, and is taken back when the server refuses', async () => {
  const { data, write } = await render(
    () => useHealthProfessionalQuery(6002),
    () => useCreateOrUpdateAddressBookEntryMutation({ insuranceProfileId: 201 }),
  )
  server.fault({ path: '/health_professionals/*', status: 400, delay: 300 })
  // `mutate` isn't awaited, because the favourite must be seen while the request is still running.
  // The delay of the refusal leaves time for that.
  act(() => write().mutate({ healthProfessionalId: 6002, isFavorite: true }))
  await waitFor(() => expect(data().isFavorite).toBe(true))
  await waitFor(() => expect(data().isFavorite).toBe(false))
})
