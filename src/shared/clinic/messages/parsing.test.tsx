import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import type { MedicalConversationPartData } from '@/api-sdk/clinic/records'
import { EncryptionContext, encryptForMultipleRecipients } from '@/encryption'
import { createKeyring, type Keyring } from '@/encryption/keyring'
import { generateKeysAsPKCS8PEM, importKeyPair } from '@/encryption/keyPairs'
import { startTexts } from '@/foundation/texts'
import { toMessagesForAi } from '../assistant/encryptForAi'
import { chatFeatures } from '../chat/features'
import { usePreviewText } from '../conversation-list/preview'
import { clinicFeatures } from '../features'
import { useParsePartsToKivoMessages } from './useParsePartsToKivoMessages'

// The keys are whatever the test puts into the keyring.
jest.mock('@/encryption/memberKeys/useEncryptionKeys', () => ({
  useEncryptionKeys() {
    const { use, useCallback, useSyncExternalStore } = jest.requireActual<typeof import('react')>('react')
    const keyring = use<Keyring>(jest.requireActual('@/encryption/EncryptionProvider').EncryptionContext)
    return {
      hasKeys: Boolean(useSyncExternalStore(keyring.subscribe, keyring.get).memberKeys),
      getEncryptionKeys: useCallback(async () => keyring.get().memberKeys, [keyring]),
    }
  },
}))
jest.mock('@/encryption/useEncryptionDoctorGroupPublicKey', () => ({
  useEncryptionDoctorGroupPublicKey: () => ({}),
}))

type Part = MedicalConversationPartData
const UNREADABLE = { text: 'This message can’t be decrypted at the moment.', isUnreadable: true }
let memberKeys: CryptoKeyPair

beforeAll(async () => {
  const { publicKeyAsPEM, privateKeyAsPEM } = await generateKeysAsPKCS8PEM()
  memberKeys = await importKeyPair(publicKeyAsPEM, privateKeyAsPEM)
  await startTexts(
    'en',
    [...clinicFeatures, ...chatFeatures].map(({ texts }) => texts ?? {}),
  )
})

const part = (id: string, more: Partial<Part> = {}): Part => ({
  id,
  createdAt: '2026-03-07T10:00:00',
  authorType: 'medical_admin',
  authorId: 'ma-1',
  authorFirstName: 'Léa',
  authorLastName: 'Roy',
  attachments: [],
  ...more,
})

async function sealed(id: string) {
  const envelope = await encryptForMultipleRecipients(`Text ${id}`, [
    { principalType: 'user', publicKey: memberKeys.publicKey },
  ])
  return part(id, { body: 'Loses', internalEncryptedBody: JSON.stringify(envelope) })
}

async function parse(parts: Part[], length = parts.length, keyring = createKeyring()) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <EncryptionContext value={keyring}>{children}</EncryptionContext>
  )
  const hook = renderHook((given: Part[]) => useParsePartsToKivoMessages(given), {
    wrapper,
    initialProps: parts,
  })
  await waitFor(() => expect(hook.result.current).toHaveLength(length))
  return hook
}

const file = { id: 'f1', filename: 'a.png', isInternallyEncrypted: true }
const cases: [string, Partial<Part>, object][] = [
  [
    'clear',
    { body: 'Hi' },
    { text: 'Hi', user: { _id: 'ma-1', name: 'Léa Roy' }, createdAt: new Date('2026-03-07T10:00Z') },
  ],
  ['own', { body: 'Hi', authorType: 'user' }, { received: true }],
  ['empty', {}, UNREADABLE],
  ['broken', { internalEncryptedBody: '{' }, UNREADABLE],
  [
    'file',
    { attachments: [file] },
    { attachment: file, text: '[attachment]f1::internally_encrypted::a.png' },
  ],
  [
    'deleted',
    { deleted: true, body: 'Secret', attachments: [file] },
    { deleted: true, text: 'Message deleted' },
  ],
  [
    'erased',
    { deletedByMedicalAdmin: { firstName: 'Léa' } },
    { deleted: true, text: 'Message deleted by Léa' },
  ],
  ['rating', { partType: 'rating' }, { activateRatingLink: true, text: 'How did this conversation go?' }],
  [
    'card',
    { partType: 'suggestion', suggestionType: 'therapist' },
    { text: '', suggestionType: 'therapist' },
  ],
  ['unknown', { partType: 'a_new_kind' as Part['partType'] }, { text: '', suggestionType: 'a_new_kind' }],
  [
    'verified',
    { partType: 'ai_verified', authorType: 'ai' },
    { system: true, verifiedByMedicalAdminId: 'ma-1', user: { name: 'Léa Roy' } },
  ],
  ['nuo', { body: 'Hi', authorType: 'ai' }, { displayNuoPresentation: true }],
  ['nuo again', { body: 'Hi', authorType: 'ai' }, { displayNuoPresentation: false }],
]

test('each kind of part becomes its message, a malformed one costs only itself, and the assistant gets only words', async () => {
  const messages = (await parse(cases.map(([id, fields]) => part(id, fields)))).result.current!
  expect(messages).toMatchObject(cases.map(([_id, , expected]) => ({ _id, ...expected })).reverse())
  expect(messages.filter(({ attachment }) => attachment)).toHaveLength(1)
  const forAi = toMessagesForAi(messages).map((message) => message.medicalConversationPartId)
  expect(forAi).toEqual(['clear', 'own', 'nuo', 'nuo again'])
})

test('of several files that came at once, each has a message', async () => {
  const files = ['f1', 'f2'].map((id) => ({ ...file, id }))
  const { result } = await parse([part('one', { attachments: files }), part('two', { body: 'Hi' })], 3)
  expect(result.current?.map(({ _id, attachment }) => [_id, attachment?.id])).toEqual([
    ['two', undefined],
    ['one', 'f2'],
    ['one-f1', 'f1'],
  ])
})

test.each([
  ['medical_admin', 'letter.pdf'],
  ['user', 'Your document'],
] as const)('the list of conversations names the file of a %s: %s', (authorType, name) => {
  const attachments = [{ ...file, filename: 'letter.pdf' }]
  const wrapper = ({ children }: { children: ReactNode }) => (
    <EncryptionContext value={createKeyring()}>{children}</EncryptionContext>
  )
  const { result } = renderHook(() => usePreviewText(part('one', { authorType, attachments })), { wrapper })
  expect(result.current).toBe(name)
})

test('words that come with a file stand below it', async () => {
  const keyring = createKeyring()
  keyring.update({ memberKeys })
  const { result } = await parse([{ ...(await sealed('one')), attachments: [file] }], 2, keyring)
  expect(result.current).toMatchObject([
    { _id: 'one', text: 'Text one' },
    { _id: 'one-f1', attachment: file },
  ])
})

test('late keys make the texts readable, and a refresh decrypts only what is new', async () => {
  const parts = await Promise.all(Array.from({ length: 61 }, (_, index) => sealed(`${index}`)))
  const keyring = createKeyring()
  const { result, rerender } = await parse(parts.slice(0, 60), 60, keyring)
  expect(result.current?.[0]).toMatchObject(UNREADABLE)

  act(() => keyring.update({ memberKeys }))
  await waitFor(() => expect(result.current?.at(-1)).toMatchObject({ text: 'Text 0', isUnreadable: false }), {
    timeout: 10_000,
  })

  const decrypt = jest.spyOn(crypto.subtle, 'decrypt')
  rerender(parts.map((one) => ({ ...one })))
  expect(result.current).toHaveLength(60)
  await waitFor(() => expect(result.current?.[0]?.text).toBe('Text 60'))
  expect(decrypt.mock.calls.filter(([algorithm]) => JSON.stringify(algorithm).includes('GCM'))).toHaveLength(
    1,
  )

  act(() => keyring.clear())
  await waitFor(() => expect(result.current?.filter(({ isUnreadable }) => !isUnreadable)).toEqual([]))
})
