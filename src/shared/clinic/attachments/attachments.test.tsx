import { CommonActions } from '@react-navigation/native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { clinicConversations } from '@local-server/common/clinic/conversations'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import type { MedicalConversationAttachment } from '@/api-sdk/clinic/records'
import { queryClient } from '@/api-sdk/core'
import { EncryptionProvider, useEncryptionKeys, useEncryptionPasswordHash } from '@/encryption'
import { decodeText, encodeText } from '@/encryption/bytes'
import { passwordHashes } from '@/encryption/passwordHashes'
import { addLogSink } from '@/foundation/logger'
import { audioPlayer } from '@/platform/audioPlayer'
import { files } from '@/platform/files'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { useHasUnsent } from '@/shared/common-mobile/papers/sending/useHasUnsent'
import { conversation } from '../conversation/feature'
import { outbox } from '../conversation/outbox'
import type { ConversationTarget } from '../routes'
import { AttachmentWithDecrypt } from './AttachmentWithDecrypt'
import { chatAttachments } from './feature'
import texts from './texts/en.json'

const local = withLocalServer()
beforeEach(() => passwordHashes.clear())

type Params = ConversationTarget & { shown?: MedicalConversationAttachment[] }
let hash: ReturnType<typeof useEncryptionPasswordHash>
let hasUnsent: ReturnType<typeof useHasUnsent>

let onCreated: (medicalConversationId: string) => void

function Conversation({ route: { key, params } }: { route: { key: string; params: Params } }) {
  // oxlint-disable-next-line react/globals
  onCreated = (medicalConversationId) =>
    rootNavigation.dispatch({ ...CommonActions.setParams({ medicalConversationId }), source: key })
  // oxlint-disable-next-line react/globals
  hash = useEncryptionPasswordHash()
  // oxlint-disable-next-line react/globals
  hasUnsent = useHasUnsent()
  return (
    <>
      <Text>{useEncryptionKeys().hasKeys ? 'Has keys' : 'No keys'}</Text>
      <Text>In {params.medicalConversationId}</Text>
      {params.shown?.map((one, index) => (
        <AttachmentWithDecrypt key={index} attachment={one} isOwn={false} />
      ))}
    </>
  )
}

const open = (name: string, params: object) => act(() => rootNavigation.navigate(name, params))
const say = (key: string) => texts[`medicalChat:${key}` as keyof typeof texts]
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))
const held = () => local.world.state(clinicConversations)
const heldFiles = () =>
  held()
    .all()
    .flatMap(({ parts }) => parts.flatMap((part) => part.attachments))
const downloads = () => local.requests.filter((request) => request.includes('_attachments/'))

async function start(params: Params = {}) {
  local.signIn(101)
  await local.control('/clinic/pace', { pace: 'still' })
  const features = [
    chatAttachments,
    conversation,
    { routes: { MedicalConversation: screenOf(Conversation) } },
  ]
  const app = await renderApp(testApp(features, { locales: ['en-FR'], Provider: EncryptionProvider }))
  await screen.findByText('Dashboard')
  await open('MedicalConversation', params)
  await screen.findByText(/keys$/)
  return app
}

async function getKeys() {
  await act(() => hash.computeAndSavePasswordHash('first', 'phrase'))
  await screen.findByText('Has keys', { includeHiddenElements: true }, { timeout: 20_000 })
}

async function preview(target: ConversationTarget, name = 'picked.jpg') {
  const fileUri = await files.write('cache', name, encodeText('a rash'))
  const callbacks = keepCallbacks({ onCreated })
  await open('MedicalConversationAttachmentUploadPreview', { ...target, fileUri, callbacks })
}

async function doctorsDocument() {
  await local.control('/clinic/conversations/mc-1/document')
  return held().byId('mc-1').parts.at(-1)!.attachments[0]!
}

describe.each([
  ['a reply', { medicalConversationId: 'mc-1' }, 0],
  ['a first message', { specialty: 'psychology' }, 1],
] as const)('a picture from the camera as %s', (_, target, newConversations) => {
  test.each(['before', 'after'] as const)(
    'arrives once when the line is cut %s the server has it',
    async (cut) => {
      await start(target)
      await getKeys()
      const [conversationsBefore, filesBefore] = [held().all().length, heldFiles()]
      await preview(target)
      local.fault({ path: '/clinic/member_conversations/*', method: 'POST', cut, times: 1 })
      await press('Send')
      await screen.findByText(/nothing will be done twice/)

      // While nobody can tell whether it arrived, it isn't sent again.
      local.fault({ path: '/clinic/member_conversations/*', method: 'GET', status: 500, times: 2 })
      await press('Try again')
      await screen.findByText(/nothing will be done twice/)
      await press('Try again')

      await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('MedicalConversation'))
      const added = heldFiles().filter((file) => !filesBefore.includes(file))
      expect(added).toMatchObject([
        { filename: expect.stringMatching(/^doc_.+\.jpg$/), contentType: 'image/jpeg' },
      ])
      expect(held().all()).toHaveLength(conversationsBefore + newConversations)
      const home = held().holding((part) => part.attachments.includes(added[0]!))
      expect(screen.getByText(`In ${home?.id}`)).toBeTruthy()
      expect(local.requests.filter((request) => request.startsWith('POST /clinic'))).toHaveLength(
        cut === 'after' ? 1 : 2,
      )
      expect([await files.list('cache'), await files.list('uploads')]).toEqual([[], []])
    },
  )
})

test('a first photo that arrives after the member has gone back belongs to that conversation', async () => {
  await start({ specialty: 'psychology' })
  await getKeys()
  await preview({ specialty: 'psychology' })
  local.fault({ path: '/clinic/member_conversations/*', method: 'POST', hold: 'photo' })
  await press('Send')
  await waitFor(() => expect(local.requests.some((one) => one.startsWith('POST /clinic/member'))).toBe(true))
  act(() => rootNavigation.goBack())
  const before = held().all().length
  await act(async () => void (await local.control('/release/photo')))
  await waitFor(() => expect(held().all()).toHaveLength(before + 1))
  await screen.findByText(`In ${held().all().at(-1)!.id}`)
})

test('a photo that fails after its preview was left waits among the messages, and a sign-out asks first', async () => {
  await start({ medicalConversationId: 'mc-1' })
  await getKeys()
  expect(hasUnsent()).toBe(false)
  await preview({ medicalConversationId: 'mc-1' })
  local.fault({ path: '/clinic/member_conversations/*', method: 'POST', status: 422, hold: 'photo' })
  await press('Send')
  await waitFor(() => expect(local.requests.some((one) => one.startsWith('POST /clinic/member'))).toBe(true))
  act(() => rootNavigation.goBack())
  expect(hasUnsent()).toBe(true)
  await act(async () => void (await local.control('/release/photo')))
  await waitFor(() => expect(outbox.read('mc-1')).toMatchObject([{ text: 'Your photo', error: true }]))
  expect(hasUnsent()).toBe(true)
  const [envelope, ...others] = await files.list('uploads')
  expect([JSON.parse(decodeText(await files.read(envelope!))), others]).toEqual([
    expect.objectContaining({ ciphertext: expect.any(String) }),
    [],
  ])

  // As when the conversation is deleted.
  act(() => outbox.forget(outbox.read('mc-1')))
  expect([hasUnsent(), await files.list('uploads')]).toEqual([false, []])
})

test('no link closes a photo that has yet to leave, and Back from its failure leaves it among the messages', async () => {
  await start({ medicalConversationId: 'mc-1' })
  await getKeys()
  await preview({ medicalConversationId: 'mc-1' })
  await act(async () => rootNavigation.navigate('Dashboard'))
  local.fault({ path: '/clinic/member_conversations/*', method: 'POST', status: 422 })
  await press('Send')
  await screen.findByText(say('documentUpload.errorMessage'))
  expect([hasUnsent(), await files.list('uploads')]).toEqual([true, [expect.any(String)]])
  act(() => rootNavigation.goBack())
  await waitFor(() => expect(screen.queryByText(say('documentUpload.errorMessage'))).toBeNull())
  expect(outbox.read('mc-1')).toMatchObject([{ text: 'Your photo', error: true }])
  expect(await files.list('uploads')).toHaveLength(1)
  act(outbox.clear)
})

test('a photo that is chosen while an earlier one’s failure lies below is sent as well', async () => {
  const target = { medicalConversationId: 'mc-1' }
  await start(target)
  await getKeys()
  const filesBefore = heldFiles().length
  await preview(target)
  local.fault({ path: '/clinic/member_conversations/*', method: 'POST', cut: 'after', times: 1 })
  await press('Send')
  await screen.findByText(/nothing will be done twice/)
  await open('MedicalConversation', target)
  await preview(target, 'closer.jpg')
  await press('Send')
  await waitFor(() => expect(heldFiles()).toHaveLength(filesBefore + 2))
  act(outbox.clear)
})

test('without keys nothing leaves, and the member is told why', async () => {
  await start()
  await preview({ medicalConversationId: 'mc-1' })
  await press('Send')
  await screen.findByText('Security check')
  expect(local.requests.filter((request) => request.startsWith('POST /clinic'))).toEqual([])
})

test('two messages with one attachment both show it, from one download that no refresh repeats', async () => {
  await start()
  await getKeys()
  const attachment = await doctorsDocument()
  await open('MedicalConversation', { shown: [attachment, attachment] })
  await waitFor(() => expect(screen.getAllByText(attachment.filename)).toHaveLength(2))
  await act(() => queryClient.invalidateQueries())
  expect(downloads()).toHaveLength(1)
  const [copy, ...others] = (await files.list('downloads')).filter((uri) => uri.endsWith('.pdf'))
  expect([String.fromCharCode(...(await files.read(copy!)).slice(0, 4)), others]).toEqual(['%PDF', []])
})

test('keys that come late open the attachment by themselves', async () => {
  const first = await start()
  await getKeys()
  const attachment = await doctorsDocument()
  first.unmount()
  await passwordHashes.clear()
  await start({ shown: [attachment] })
  await screen.findByText(say('attachment.failure.missingKeys'))
  await getKeys()
  await screen.findByText(attachment.filename)
})

test('a doctor’s file opens whatever its name and without a mark, and by its kind where the server tells that', async () => {
  await start()
  await getKeys()
  const attachment = await doctorsDocument()
  const other = { ...attachment, filename: 'Voix 12.03', contentType: null, isInternallyEncrypted: undefined }
  await open('MedicalConversation', { shown: [{ ...attachment, filename: 'Ordonnance' }, other] })
  await screen.findByText('Ordonnance')
  await screen.findByText('Voix 12.03')
  expect((await files.list('downloads')).filter((uri) => uri.endsWith('.pdf'))).toHaveLength(1)
})

test('a voice note that this phone can’t play opens as a file, which another app may play', async () => {
  const loading = jest.spyOn(audioPlayer, 'load').mockRejectedValue(new Error('Unknown format'))
  await start()
  await getKeys()
  const note = { ...(await doctorsDocument()), filename: 'voice.webm', contentType: 'audio/webm' }
  await open('MedicalConversation', { shown: [note] })
  await screen.findByText(say('audioPlayer.error'))
  await press('Open: voice.webm')
  await screen.findByRole('button', { name: /^Share/ })
  loading.mockRestore()
})

test('a file that is not encrypted is never shown, and its name is not logged', async () => {
  await start()
  await getKeys()
  const attachment = { ...(await doctorsDocument()), filename: 'biopsy.pdf', isInternallyEncrypted: false }
  const logged: string[] = []
  const stop = addLogSink((_level, message, context) => logged.push(`${message} ${JSON.stringify(context)}`))
  await open('MedicalConversation', { shown: [attachment] })
  await screen.findByText(say('attachment.failure.unreadable'))
  stop()
  expect(logged.join()).toContain(`Failed to decrypt medical chat attachment at ${attachment.id}`)
  expect(logged.join()).not.toContain('biopsy')
})

test('an id from a typed text reaches no other path', async () => {
  await start({ shown: ['../../users/101', '..', ''].map((id) => ({ id, filename: 'a.pdf' })) })
  await waitFor(() => expect(screen.getAllByText(say('attachment.failure.notLoaded'))).toHaveLength(3))
  expect(downloads()).toEqual(['GET /clinic/medical_conversation_attachments/..%2F..%2Fusers%2F101'])
})
