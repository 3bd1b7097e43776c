import { configureStore } from '@reduxjs/toolkit'
import { act } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { arrivals } from '@local-server/common/uploads'
import { beFamilies } from '@local-server/be/families'
import { hospitals } from '@local-server/outside/hospitalIndex'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { ApiError, isLost, NetworkError } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { files } from '@/platform/files'
import { heldRequestsReducer } from '@/shared/common-mobile/papers/sending/queue/heldRequest'
import { useRequests } from '@/shared/common-mobile/papers/sending/queue/useRequests'
import { usePendingFileUploadsSelector } from './pendingUploads'
import { requestQueue, subjectOfStay, toPart } from './queue'
import { useUploadSlots } from './useUploadSlots'

const server = withLocalServer()
const [LOTTE, NOOR, ELIAS] = [2101, 2103, 2104]
const CLAIMS = `/users/${LOTTE}/reimbursement_request_with_documents`
const STAYS = `/users/${LOTTE}/hospitalization_declarations`

beforeEach(() => {
  jest.spyOn(Logger, 'info').mockImplementation(() => {})
  jest.spyOn(Logger, 'error').mockImplementation(() => {})
})

const scan = async (words: string) => ({
  fileUri: await files.write('cache', `${words}.pdf`, new TextEncoder().encode(`%PDF-1.4 ${words}`)),
  mimeType: 'application/pdf',
})

function render<Result>(useHook: () => Result) {
  const store = configureStore({
    reducer: { fileUploads: heldRequestsReducer },
    middleware: (defaults) => defaults({ serializableCheck: false }),
  })
  const provider = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = renderApiHook(server, useHook, { as: LOTTE, provider })
  return { result, store, rows: () => store.getState().fileUploads }
}

const claim = async (person: number, reason: string, words: string) => ({
  kind: 'claim',
  subject: `${person} claim ${reason}`,
  slot: `flow ${person} ${reason}`,
  path: CLAIMS,
  fields: {
    beneficiary_id: person,
    declared_care_act_type: reason,
    existing_documents_ids: '[]',
    platform: 'ios',
    request_type: 'claim',
  },
  papers: [toPart('insurance_document', await scan(words))],
})

const stay = async (hospital = hospitals[0]!) => ({
  kind: 'stay',
  subject: subjectOfStay('Noor', hospital.site_name),
  slot: 'flow',
  path: STAYS,
  fields: {
    dependent_id: NOOR,
    hospital_id: hospital.hopital_id,
    hospitalization_declaration_type: 'disease',
    description: 'Amandelen',
    planned_date: '2027-02-01',
    room_type: 'multi',
  },
  papers: [],
})

test('one statement for two children: what waits for the one is left alone by the other’s, and arrives later', async () => {
  const { result, rows } = render(() => useRequests(requestQueue))
  const forWhom = () => server.world.state(arrivals).map(({ fields }) => fields)
  server.offline = true
  await act(async () =>
    result.current.send(await claim(NOOR, 'mutuality_listing', 'listing')).catch(() => {}),
  )
  server.offline = false
  await act(async () => void (await result.current.send(await claim(ELIAS, 'mutuality_listing', 'listing'))))
  expect(rows().map(({ status }) => status)).toEqual(['failed', 'succeed'])
  expect(forWhom()).toMatchObject([{ beneficiary_id: ELIAS }])

  await act(() => result.current.retry(rows()[0]!))
  expect(forWhom()).toMatchObject([{ beneficiary_id: ELIAS }, { beneficiary_id: NOOR }])
})

describe('after a lost answer', () => {
  const made = () => {
    const { requests, declarations } = server.world.state(beFamilies)
    return [...requests, ...declarations].length
  }

  test.each([
    ['claim', () => claim(NOOR, 'osteopathy', 'invoice'), CLAIMS, '/user_documents'],
    ['stay', stay, STAYS, '/journal/hospitalization_declarations'],
  ])(
    'a %s that is sent again as it was is found, and a corrected one is made',
    async (_, create, path, list) => {
      const { result, rows } = render(() => useRequests(requestQueue))
      const send = async (request: Awaited<ReturnType<typeof claim | typeof stay>>) =>
        act(async () => result.current.send(request).catch(() => {}))
      const before = made()
      function loseAnswer() {
        server.fault({ path: list, status: 503, times: 1 })
        // Before a claim leaves, the insurer is asked what it holds.
        if (path === CLAIMS) server.fault({ path: list, delay: 1, times: 1 })
        server.fault({ path, cut: 'after', times: 1 })
      }
      loseAnswer()
      await send(await create())
      expect([rows()[0]?.status, made() - before]).toEqual(['failed', 1])
      await send(await create())
      expect([rows().map(({ status }) => status), made() - before]).toEqual([['succeed'], 1])

      loseAnswer()
      const first = await create()
      await send({ ...first, slot: 'another flow' })
      const corrected = path === STAYS ? await stay(hospitals[1]) : await claim(NOOR, 'osteopathy', 'sharper')
      await send({ ...corrected, slot: 'another flow' })
      expect([rows().every(({ response }) => response), made() - before]).toEqual([true, 3])
    },
  )

  test.each([500, 503])(
    'while the list of stays answers %s, the same stay waits, and a corrected one leaves',
    async (status) => {
      const { result, rows } = render(() => useRequests(requestQueue))
      const send = async (hospital = hospitals[0]) =>
        act(async () => result.current.send(await stay(hospital)).catch((error) => error))
      const before = made()
      server.fault({ path: '/journal/hospitalization_declarations', status })
      server.fault({ path: STAYS, cut: 'after', times: 1 })
      await send()
      expect(isLost(await send())).toBe(true)
      expect([rows().map((row) => row.status), made() - before]).toEqual([['failed'], 1])
      await send(hospitals[1])
      expect([rows().map((row) => row.status), made() - before]).toEqual([['succeed'], 2])
    },
  )
})

describe('the papers that complete a request', () => {
  const isUnblocked = async () => server.world.state(beFamilies).requests[0]?.status !== 'blocked'
  const useForm = (owner: `request ${number}` = 'request 3501', isCompleted = isUnblocked) => ({
    ...useUploadSlots({
      types: ['claim', 'mutuality_document'],
      beneficiaryId: NOOR,
      owner,
      isCompleted,
    }),
    listed: usePendingFileUploadsSelector(),
  })
  const UPLOAD = '*/upload_document'

  test('one scan fills two slots, and one that failed is listed until it is taken out', async () => {
    const { result, rows } = render(() => useForm())
    const both = await scan('both papers')
    act(() => result.current.pick('claim', both))
    act(() => result.current.pick('mutuality_document', both))
    server.fault({ path: UPLOAD, status: 502, times: 1 })
    const sent: object[] = []
    const press = () =>
      act(() => result.current.sendWith(async (ids) => void sent.push(ids)).catch((error) => error))
    expect(await press()).toBeInstanceOf(Error)
    expect(result.current.listed).toMatchObject([
      { status: 'upload_failed', type: 'claim', completes: { kind: 'request', id: 3501 } },
    ])
    await press()
    expect(sent).toEqual([{ claim: expect.any(Number), mutuality_document: expect.any(Number) }])

    act(() => result.current.pick('claim', both))
    server.fault({ path: UPLOAD, status: 400, times: 1 })
    await press()
    act(() => result.current.remove('claim'))
    expect([result.current.hasFile, result.current.listed, rows()]).toEqual([false, [], []])
    await press()
    expect(sent).toHaveLength(2)
  })

  test('the same scan for two requests: the paper that one waits to send again stays its own', async () => {
    const { result, rows } = render(() => [useForm('request 3501'), useForm('request 3502')] as const)
    const bill = await scan('bill')
    server.fault({ path: UPLOAD, status: 400, times: 1 })
    for (const index of [0, 1] as const) {
      act(() => result.current[index].pick('claim', bill))
      await act(() => result.current[index].sendWith(async () => {}).catch(() => {}))
    }
    expect(rows()[0]).toMatchObject({ slot: 'request 3501 claim', status: 'failed' })
  })

  test('a paper that is added after a lost answer arrives, but isn’t said to have gone along', async () => {
    const isCompleted = jest.fn().mockRejectedValueOnce(new NetworkError()).mockResolvedValue(true)
    const { result } = render(() => useForm('request 3501', isCompleted))
    const request = jest.fn().mockRejectedValue(new NetworkError())
    const press = () => act(() => result.current.sendWith(request).catch((error) => error))
    expect(await press()).toBeInstanceOf(NetworkError)
    const late = await scan('late')
    act(() => result.current.pick('claim', late))
    expect(await press()).toBe('settled')
    expect([request.mock.calls.length, server.world.state(arrivals).length]).toEqual([1, 1])
  })

  test('a request that the insurer settles meanwhile isn’t reported as completed', async () => {
    const { result } = render(() => useForm())
    const request = jest.fn(async () => {
      server.world.state(beFamilies).requests[0]!.status = 'in_progress'
      throw new ApiError(409)
    })
    const press = () => act(() => result.current.sendWith(request))
    expect([await press(), await press()]).toEqual(['settled', 'settled'])
  })
})
