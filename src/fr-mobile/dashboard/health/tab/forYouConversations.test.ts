import type { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import { conversationsForYou } from './forYouConversations'

const ago = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString()

const part = (days: number, authorType: MedicalConversationAuthor) => ({
  id: 'p',
  createdAt: ago(days),
  authorType,
  attachments: [],
})

const conversation = (
  days: number,
  authorType: MedicalConversationAuthor,
  more: Partial<MedicalConversationData> = {},
): MedicalConversationData => ({
  id: 'c',
  specialty: 'general_medicine',
  lastMessageTime: ago(days),
  medicalConversationParts: [part(days, authorType)],
  ...more,
})

const closed = { hasBeenClosedByMedicalAdmin: true }

test.each([
  ['younger than a week', conversation(6.9, 'user'), true],
  ['a week old', conversation(7, 'user'), false],
  ['old, with an answer never seen', conversation(30, 'medical_admin'), true],
  [
    'old, answered after the last visit',
    conversation(30, 'medical_admin', { lastViewedByUser: ago(31) }),
    true,
  ],
  [
    'old, answered before the member wrote again without a visit',
    conversation(29, 'user', {
      lastViewedByUser: ago(31),
      medicalConversationParts: [part(30, 'medical_admin'), part(29, 'user')],
    }),
    true,
  ],
  ['old and read', conversation(30, 'medical_admin', { lastViewedByUser: ago(29) }), false],
  ['old, with a question of the assistant never seen', conversation(30, 'ai'), true],
  ['closed', conversation(1, 'medical_admin', { ...closed, lastViewedByUser: ago(0) }), false],
  ['closed, and the member wrote last', conversation(1, 'user', closed), true],
  ['closed, with an answer never seen', conversation(1, 'medical_admin', closed), true],
  ['closed, waiting for its rating', conversation(1, 'bot', { ...closed, hasPendingRating: true }), true],
  [
    'without a message',
    conversation(30, 'user', { lastMessageTime: null, medicalConversationParts: [] }),
    true,
  ],
])('on the tab or not: %s', (_case, one, isShown) => {
  expect(conversationsForYou([one])).toHaveLength(Number(isShown))
})

test('newest first, equal times reversed, and one without a time disturbs no other', () => {
  const times = { a: ago(2), b: null, c: ago(1), d: '', e: ago(3) }
  const all = Object.entries({ ...times, d: times.a }).map(([id, lastMessageTime]) =>
    conversation(0, 'user', { id, lastMessageTime }),
  )
  expect(conversationsForYou(all).map(({ id }) => id)).toEqual(['c', 'd', 'a', 'e', 'b'])
})
