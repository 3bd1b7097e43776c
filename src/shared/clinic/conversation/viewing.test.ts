import { act } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import { useConversationInView, useTrackConversationViews, useUpdateLastViewedByUser } from './viewing'

const mockTracking = { trackEvent: jest.fn() }
jest.mock('@/shared/common-mobile/tracking/TrackingProvider', () => ({ useTracking: () => mockTracking }))
const server = withLocalServer()

const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString()

const writtenAt = (createdAt: string, lastViewedByUser: string): MedicalConversationData => ({
  id: 'mc-1',
  specialty: 'general_medicine',
  lastMessageTime: createdAt,
  lastViewedByUser,
  medicalConversationParts: [{ id: createdAt, createdAt, authorType: 'medical_admin', attachments: [] }],
})

/** Shows each answer of the server in turn. */
async function view(useViewing: typeof useTrackConversationViews, answers: MedicalConversationData[]) {
  let shown: MedicalConversationData | undefined
  const { rerender, sdk } = renderApiHook(server, () => useViewing(shown), { as: 101 })
  for (shown of answers) await act(async () => rerender({}))
  return sdk.queryClient.getMutationCache().getAll()
}

const [earlier, lately, ahead] = [inMinutes(-60), inMinutes(-2.5), inMinutes(10)]

test.each([
  ['one that was read', [writtenAt(earlier, lately)], 0],
  ['an unread one, fetched twice', [writtenAt(lately, earlier), writtenAt(lately, earlier)], 1],
  ['a phone whose clock is behind', [writtenAt(ahead, earlier), writtenAt(ahead, inMinutes(0))], 1],
  ['an answer that arrives meanwhile', [writtenAt(lately, earlier), writtenAt(ahead, earlier)], 2],
])('marking as viewed: %s', async (_, answers, requests) => {
  expect(await view(useUpdateLastViewedByUser, answers)).toHaveLength(requests)
})

test('a view is tracked once for each newest message', async () => {
  const fresh = writtenAt(inMinutes(0), earlier)
  await view(useTrackConversationViews, [writtenAt(inMinutes(-2.1), earlier), fresh, { ...fresh }])
  expect(mockTracking.trackEvent.mock.calls.map(([event]) => event.properties)).toEqual([
    { latest_message_age_minutes: 2, tracking_ref: null, is_coaching: true },
    { latest_message_age_minutes: 0, tracking_ref: null, is_coaching: true },
  ])
})

test('what staff see in a member’s account stays unread', () => {
  const conversation = writtenAt(lately, earlier)
  const user = { _id: 'ma-1', authorType: MedicalConversationAuthor.MedicalAdmin }
  const storedMessages = [{ _id: lately, text: 'Bonjour', createdAt: new Date(lately), user }]
  const { result, rerender, sdk } = renderApiHook(server, () =>
    useConversationInView({ conversation, storedMessages }),
  )
  expect(result.current).toBe(conversation)
  jest.replaceProperty(sdk.rawApi.authHelpers, 'superview', true)
  rerender({})
  expect(result.current).toBeUndefined()
})

test('an answer that can’t be decrypted yet stays unread, also above the card that asks for a rating', () => {
  const conversation = writtenAt(lately, earlier)
  const user = { _id: 'ma-1', authorType: MedicalConversationAuthor.MedicalAdmin }
  const rating = {
    _id: lately,
    text: 'How did it go?',
    createdAt: new Date(lately),
    user,
    activateRatingLink: true,
  }
  const answer = { _id: 'answer', text: 'Bonjour', createdAt: new Date(earlier), user }
  const attachment = { id: 'f1', filename: 'prescription.pdf', isInternallyEncrypted: true }
  const view = (change: object) =>
    renderApiHook(server, () =>
      useConversationInView({ conversation, storedMessages: [rating, { ...answer, ...change }] }),
    ).result.current
  expect([view({}), view({ isUnreadable: true }), view({ attachment })]).toEqual([
    conversation,
    undefined,
    undefined,
  ])
})
