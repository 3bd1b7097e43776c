import { forgetMember } from '@/foundation/signOut'
import { storage } from '@/foundation/storage'
import { UNSENT_MESSAGES_KEY } from '@/shared/common-mobile/session/keptAtSignOut'
import { outbox } from './outbox'

afterEach(() => forgetMember())

const target = { medicalConversationId: 'mc-1' }
const written = (text: string) => ({
  _id: text,
  text,
  createdAt: new Date(),
  pending: true,
  user: { _id: 'camille', authorType: 'user' as const },
})

/** The next run of the app has only what lies on the phone. */
async function restart(onPhone = storage.getString(UNSENT_MESSAGES_KEY) ?? '') {
  jest.resetModules()
  const next = await import('@/foundation/storage')
  next.storage.setString(UNSENT_MESSAGES_KEY, onPhone)
  return (await import('./outbox')).outbox
}

test('what the end of the app has cut off can be sent again', async () => {
  for (const text of ['It hurts', 'Thank you']) outbox.add(written(text), target)
  outbox.note('Thank you', { pending: false, received: true })
  expect((await restart()).read('mc-1')).toMatchObject([
    { text: 'It hurts', createdAt: expect.any(Date), pending: false, error: true },
  ])
})

test('a row of another version costs neither the others nor the chat', async () => {
  const rows = [{ text: 'Of another version' }, { target, message: written('It hurts') }]
  expect((await restart(JSON.stringify(rows))).read('mc-1')).toMatchObject([{ text: 'It hurts' }])
})

test('only an ending that the member didn’t ask for leaves their words for them', async () => {
  outbox.add(written('It hurts'), target)
  await forgetMember({ keepsUnsent: true })
  const unsent = [{ text: 'It hurts', pending: false, error: true }]
  expect(outbox.read('mc-1')).toMatchObject(unsent)
  expect((await restart()).read('mc-1')).toMatchObject(unsent)
  await forgetMember({ keepsUnsent: false })
  expect([outbox.read('mc-1'), storage.getString(UNSENT_MESSAGES_KEY)]).toEqual([[], null])
})
