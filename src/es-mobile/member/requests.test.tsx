import { configureStore } from '@reduxjs/toolkit'
import { act } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useApiSdk } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { toAttachment } from '@/api-sdk/es/attachments'
import { Logger } from '@/foundation/logger'
import { files } from '@/platform/files'
import { heldRequestsReducer } from '@/shared/common-mobile/papers/sending/queue/heldRequest'
import type { NewRequest } from '@/shared/common-mobile/papers/sending/queue/requests'
import { useRequests } from '@/shared/common-mobile/papers/sending/queue/useRequests'
import { requestQueue } from './requests'

const server = withLocalServer()

const paper = async (words: string) =>
  toAttachment({
    fileUri: await files.write('cache', `${words}.pdf`, new TextEncoder().encode(`%PDF-1.4 ${words}`)),
    fileName: `${words}.pdf`,
    mimeType: 'application/pdf',
  })

const claim = async (month: string): Promise<NewRequest> => ({
  kind: 'claim',
  subject: 'Leo',
  slot: month,
  path: '/reimbursement_requests',
  fields: { specialty_name: 'Dental', dependent_id: 6103 },
  papers: [await paper(month)],
})

const authorisation = async (service: string): Promise<NewRequest> => ({
  kind: 'authorisation',
  subject: service,
  slot: service,
  path: '/users/6101/authorizations',
  fields: { dependent_id: 6303, service_id: service },
  papers: [await paper('two tests on one sheet')],
})

test.each([
  ['claim', claim, 'january', 'february', true],
  // The API tells only whether the member has ever asked for one.
  ['authorisation', authorisation, '12000-101', '21000-305', false],
] as const)(
  'a %s that never arrived isn’t taken for the next one, whose answer is lost or names no id',
  async (_, create, first, second, isFound) => {
    jest.spyOn(Logger, 'info').mockImplementation(() => {})
    const store = configureStore({
      reducer: { fileUploads: heldRequestsReducer },
      middleware: (defaults) => defaults({ serializableCheck: false }),
    })
    const provider = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
    const { result } = renderApiHook(server, () => ({ ...useRequests(requestQueue), sdk: useApiSdk() }), {
      as: 6101,
      provider,
    })
    const send = async (request: NewRequest) => act(async () => result.current.send(request).catch(() => {}))
    const settle = () =>
      act(
        () => store.dispatch(requestQueue.settle(createTools(result.current.sdk)) as never) as Promise<void>,
      )
    const outcomes = () => store.getState().fileUploads.map(({ slot, status }) => `${slot} ${status}`)
    const { path } = await create(first)

    server.fault({ path, method: 'POST', status: 500, times: 1 })
    await send(await create(first))
    server.fault({ path, method: 'POST', cut: 'after', times: 1 })
    await send(await create(second))
    await settle()
    expect(outcomes()).toEqual([`${first} failed`, `${second} ${isFound ? 'succeed' : 'failed'}`])

    server.fault({ path, method: 'POST', body: {}, times: 1 })
    await send({ ...(await create(second)), slot: 'another' })
    await settle()
    expect(outcomes()[0]).toBe(`${first} failed`)
  },
)
