/*
 * Exercises the declaration of work stoppages, deaths and permanent disabilities against a local
 * server, from the first request to papers, refresh and cancellation. A table first runs the plain
 * queries and mutations one by one. The later tests follow whole sequences, in which the id from a
 * declaration is used to send papers, read the event and cancel it. The work stoppage tests share
 * renderDeclaration, which records the page's callbacks in order, so they can check what was told
 * as well as what was sent.
 */
import { act, waitFor } from '@testing-library/react-native'
import { arrivals } from '@local-server/common/uploads'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { files } from '@/platform/files'
import * as deaths from './deaths'
import * as disabilities from './permanentDisabilities'
import { useUpdatePrevoyanceDocumentMutation } from './prevoyanceEvents'
import * as stoppages from './workStoppages'

const server = withLocalServer()

/** Two papers, one with a name that would add a field. */
const papers = ['note.pdf', 'b"; name="type.pdf'].map((fileName) => ({
  fileUri: files.uriOf('cache', 'paper.pdf'),
  fileName,
}))
// Both papers point to this one cached file, so it has to exist before each test that sends them.
beforeEach(() => files.write('cache', 'paper.pdf', new TextEncoder().encode('%PDF-1')))

const [date, birthDate] = ['2026-03-02', '1992-04-18']
const death = { companyId: 801, employeeId: 140, date, birthDate }
const disability = { ...death, professionalCategory: 'cadres' }
/**
 * Shared by a new work stoppage and by the extension of one, so both cover the same days.
 */
const period = { startDate: date, endDate: '2026-03-20', therapeuticPartTimePercentage: null }
const stoppage = {
  ...period,
  companyId: 801,
  reason: 'sickness',
  employmentContractStartDate: '2020-01-01',
  ssn: '192046938401292',
  birthDate,
  professionalCategory: 'cadres',
}

// A query stands as a function already bound to its arguments, a mutation as its hook followed by
// the input to send.
runServices(server, 134, {
  useWorkStoppageQuery: [() => stoppages.useWorkStoppageQuery(9501)],
  useDeathsQuery: [() => deaths.useDeathsQuery([801, 802])],
  usePermanentDisabilitiesQuery: [() => disabilities.usePermanentDisabilitiesQuery([801, 802])],
  useExtendWorkStoppageMutation: [
    stoppages.useExtendWorkStoppageMutation,
    { ...period, previousWorkStoppageId: 9501, extensionType: 'extension' },
  ],
  useCancelWorkStoppageMutation: [stoppages.useCancelWorkStoppageMutation, { workStoppageId: 9501 }],
  useUpdateWorkStoppageRelapseMutation: [
    stoppages.useUpdateWorkStoppageRelapseMutation,
    { id: 9501, isNotRelapse: true },
  ],
  useUpdateWorkStoppageWorkRestartInfoMutation: [
    stoppages.useUpdateWorkStoppageWorkRestartInfoMutation,
    { workStoppageId: 9501, workRestartStatus: 'full_time', workRestartDate: date },
  ],
  useUpdatePrevoyanceDocumentMutation: [
    useUpdatePrevoyanceDocumentMutation,
    { prevoyanceDocumentId: 9601, isTombstoned: true },
  ],
})

const documentType = 'work_stoppage_justification_document'

/** The page on which a work stoppage is declared. `told` is what it has been told, in order. */
function renderDeclaration(withFiles = papers) {
  // A creation is recorded as 'created' and the id, a failure as the bare arguments of onError, so
  // one array shows both the kind and the order of the calls.
  const told: unknown[][] = []
  const request = {
    data: { ...stoppage, employee: { userId: 140 }, files: withFiles },
    onWorkStoppageCreation: (id: unknown) => void told.push(['created', id]),
    onError: (...failure: unknown[]) => void told.push(failure),
  }
  // The list is mounted beside the writes, so a test can see it change after a declaration.
  const { result, sdk } = renderApiHook(
    server,
    () => ({
      list: stoppages.useWorkStoppagesQuery([801, 802]),
      declare: stoppages.useCreateWorkStoppage(),
      create: stoppages.useCreateWorkStoppageMutation(),
      send: stoppages.useUploadWorkStoppageDocumentsMutation(),
    }),
    { as: 134 },
  )
  return { result, sdk, told, declare: () => act(() => result.current.declare(request)) }
}

test('a work stoppage counts as declared though its papers fail, and they can be sent again', async () => {
  const { result, told, declare } = renderDeclaration()
  // The star stands for an id that isn't known yet. The fault occurs once, so the later sending
  // can succeed.
  server.fault({ path: '/admin/work_stoppages/*/documents', status: 500, times: 1 })
  await declare()
  // The papers' failure is told first and the creation second, hence index 1 for the entry and 1
  // again for the id within it.
  const id = told[1]?.[1] as number
  expect(told).toEqual([['Cannot upload document: FAULT'], ['created', expect.any(Number)]])
  // The refreshed list holds the work stoppage with no documents, so the failed papers haven't
  // undone it.
  await waitFor(() =>
    expect(result.current.list.data).toContainEqual(expect.objectContaining({ id, documents: [] })),
  )

  await act(() => result.current.send.mutateAsync({ workStoppageId: id, documentType, files: papers }))
  const fields = { document_type: documentType }
  // Exactly two arrivals, so the failed try left none behind. In the second name each run of
  // special characters has become one underscore, and document_type is still the only field
  // checked for.
  expect(server.world.state(arrivals)).toMatchObject([
    { fileName: 'note.pdf', fields },
    { fileName: 'b_name_type.pdf', fields },
  ])
})

test('a refused work stoppage is told with its code, and its papers stay here', async () => {
  const { told, declare } = renderDeclaration()
  server.fault({ path: '/admin/work_stoppages', method: 'POST', status: 400, kivocode: 431 })
  await declare()
  // The code is passed to onError as a second argument, beside the message.
  expect(told).toEqual([['Cannot create work stoppage: FAULT', 431]])
  // The one post is the refused declaration; a second would mean that papers were sent for a work
  // stoppage that doesn't exist.
  expect(server.requests.filter((request) => request.startsWith('POST'))).toHaveLength(1)
})

test('everything is refreshed once a work stoppage is declared, unless another write follows', async () => {
  // Without papers, the declaration is the only write that declare makes.
  const { result, sdk, told, declare } = renderDeclaration([])
  const refresh = jest.spyOn(sdk.queryClient, 'invalidateQueries')
  // The mutation takes a flat employeeId, while the page's request nests the same 140 as
  // employee.userId.
  const declared = { ...stoppage, employeeId: 140 }
  await act(() => result.current.create.mutateAsync({ ...declared, invalidateQueries: false }))
  expect(refresh).not.toHaveBeenCalled()
  await act(() => result.current.create.mutateAsync(declared))
  expect(refresh).toHaveBeenCalledTimes(1)
  await declare()
  // The count runs on through the test: none for the first creation, one for the second, and one
  // more for the page's declaration.
  expect(refresh).toHaveBeenCalledTimes(2)
  expect(told).toEqual([['created', expect.any(Number)]])
})

test('a death and a permanent disability are declared, proved and cancelled', async () => {
  const { result } = renderApiHook(
    server,
    () => ({
      lists: [deaths.useDeathsQuery([801, 802]), disabilities.usePermanentDisabilitiesQuery([801, 802])],
      declareDeath: deaths.useCreateDeathMutation(),
      proveDeath: deaths.useUploadDeathDocumentsMutation(),
      cancelDeath: deaths.useCancelDeathMutation(),
      declareDisability: disabilities.useCreatePermanentDisabilityMutation(),
      proveDisability: disabilities.useUploadPermanentDisabilityDocumentsMutation(),
      cancelDisability: disabilities.useCancelPermanentDisabilityMutation(),
    }),
    { as: 134 },
  )
  // Reads result.current at each call, because the lists change with every refresh, whereas the
  // mutations can be taken once from the first render.
  const listed = () => result.current.lists.map(({ data }) => data)
  const page = result.current

  const { id: deathId } = await act(() => page.declareDeath.mutateAsync(death))
  const { id: permanentDisabilityId } = await act(() => page.declareDisability.mutateAsync(disability))
  await act(() => page.proveDeath.mutateAsync({ deathId, files: papers }))
  await act(() => page.proveDisability.mutateAsync({ permanentDisabilityId, files: papers }))
  // Two papers for each of two events make four arrivals. Their fields are empty, so the name that
  // contains name="type has added none.
  expect(server.world.state(arrivals).map(({ fields }) => fields)).toEqual([{}, {}, {}, {}])

  // Rendered only now, because the queries need the ids that the declarations gave.
  const { result: events } = renderApiHook(
    server,
    () => [deaths.useDeathQuery(deathId), disabilities.usePermanentDisabilityQuery(permanentDisabilityId)],
    { as: 134 },
  )
  await waitFor(() => expect(events.current.every(({ data }) => data)).toBe(true))
  // Each list across both companies holds just the new event, equal to the one read by its id.
  expect(listed()).toEqual(events.current.map(({ data }) => [data]))

  await act(() => page.cancelDeath.mutateAsync({ deathId }))
  await act(() => page.cancelDisability.mutateAsync({ permanentDisabilityId }))
  await waitFor(() => expect(listed()).toEqual([[], []]))
})

// Company 801 can be read and 999 is refused. The result is the error without data, not a list
// that silently lacks a company.
test('a list fails when one of its companies can’t be read', async () => {
  const { result } = renderApiHook(server, () => stoppages.useWorkStoppagesQuery([801, 999]), { as: 134 })
  await waitFor(() => expect(result.current.error).toMatchObject({ status: 403 }))
  expect(result.current.data).toBeUndefined()
})

test('without an id, or switched off, nothing is sent', async () => {
  const { result } = renderApiHook(
    server,
    () => [
      deaths.useDeathQuery(''),
      stoppages.useWorkStoppageQuery(9501, { enabled: false }),
      disabilities.usePermanentDisabilitiesQuery([]),
      stoppages.useWorkStoppagesQuery([801], { enabled: false }),
    ],
    { as: 134 },
  )
  // Gives the effects of the first render a turn, so that a request sent by mistake would show up
  // below.
  await act(async () => {})
  // Four queries, four ways to stay idle: an empty id, no companies, and one single and one list
  // query switched off.
  expect(result.current.map(({ fetchStatus }) => fetchStatus)).toEqual(Array(4).fill('idle'))
  expect(server.requests).toEqual([])
})
