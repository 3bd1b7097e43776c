/*
 * Sends one attachment through the real hook, store and encryption to a local server that keeps
 * what it receives. The first attempt is made before any keys exist and must fail; the second
 * follows the creation of keys, and its upload is decrypted and compared with the original bytes.
 */
import { act, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import type { Area } from '@local-server/world'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { decryptData, EncryptionProvider, useEncryptionKeys, useEncryptionPasswordHash } from '@/encryption'
import { files } from '@/platform/files'
import { createStore } from '@/shared/common-mobile/store/createStore'
import { frStore } from '@/fr-mobile/store/frStore'
import { useTypedDispatch } from '@/fr-mobile/store/hooks'
import { useMedicalChatAttachmentUploadStartAction } from './medicalAttachments'

/**
 * Filled by the /echo route and read at the end of the test, as pairs of form field and value.
 */
let echoed: [string, string | File][] = []
const echo: Area = (world) => {
  world.api.post('/echo', async (c) => {
    echoed = Object.entries(await c.req.parseBody()) as typeof echoed
    return c.json({ part_id: 1 })
  })
}
const server = withLocalServer(echo)

test('an attachment for the doctors leaves only in its envelope, and no readable copy stays', async () => {
  const store = createStore(frStore)
  const provider = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <EncryptionProvider>{children}</EncryptionProvider>
    </Provider>
  )
  // All the hooks run in one component, so they share the store and the encryption provider, and
  // result.current shows the keys as soon as they are there.
  const useHooks = () => ({
    dispatch: useTypedDispatch(),
    ...useMedicalChatAttachmentUploadStartAction(),
    ...useEncryptionPasswordHash(),
    ...useEncryptionKeys(),
  })
  const { result } = renderApiHook(server, useHooks, { as: 101, provider })
  const onComplete = jest.fn()
  const bytes = new TextEncoder().encode('%PDF-1.7')
  const attachment = {
    fileUri: await files.write('downloads', 'Reçu.pdf', bytes),
    fileName: 'Reçu.pdf',
    postUrl: '/echo',
    postData: { part: 1 },
    onComplete,
  }
  const send = () =>
    act(() => result.current.dispatch(result.current.medicalChatAttachmentUploadStartAction(attachment)))

  // Must come before computeAndSavePasswordHash, since it shows that without keys the upload ends
  // in an error.
  await send()
  expect(onComplete.mock.lastCall).toMatchObject([{ error: { name: 'MissingKeyError' } }])

  await act(() => result.current.computeAndSavePasswordHash('first', 'phrase'))
  // The keys arrive some time after the password hash is saved; sending earlier would repeat the
  // first failure.
  await waitFor(() => expect(result.current.hasKeys).toBe(true))
  await send()
  await waitFor(() => expect(onComplete.mock.lastCall).toMatchObject([{ postResponse: { partId: 1 } }]))
  // Relies on the file being the first field of the form.
  const envelope = await (echoed[0]![1] as File).text()
  const keys = await result.current.getEncryptionKeys()
  expect([...(await decryptData(envelope, keys!.privateKey))]).toEqual([...bytes])
  // The envelope names a user key first and then a group key.
  expect(envelope).toMatch(/"kid":"user:.*"kid":"group:/)
  expect([await files.list('uploads'), await files.list('cache')]).toEqual([[], []])
})
