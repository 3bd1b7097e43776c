import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { storage } from '@/foundation/storage'
import { startTexts } from '@/foundation/texts'
import { notifications } from '@/platform/notifications'
import { conversation } from '../feature'
import { MedicalConversationActivateNotificationsBottomSheet as Sheet } from './MedicalConversationActivateNotificationsBottomSheet'

const KEY = 'LAST_SEEN_MEDICAL_CONVERSATION_ACTIVATE_NOTIFICATION'
const DAY = 24 * 60 * 60 * 1000
const invitation = () => screen.queryByText('Turn notifications on')
beforeAll(() => startTexts('en-FR', [conversation.texts!]))

async function show(hasSentMessage: boolean) {
  render(<Sheet hasSentMessage={hasSentMessage} />)
  await act(async () => {})
}

// The first, since the screens share what the phone last said.
test('who is notified without a sound is asked, too', async () => {
  const permission = jest.spyOn(notifications, 'permission').mockResolvedValue('provisional')
  await show(true)
  permission.mockRestore()
  expect(invitation()).not.toBeNull()
})

test.each([
  [false, undefined, false],
  [true, undefined, true],
  [true, 6.9, false],
  [true, 7.1, true],
])('having written: %s, closed %s days ago, the member is asked: %s', async (hasSent, days, isAsked) => {
  if (days) storage.setString(KEY, new Date(Date.now() - days * DAY).toISOString())
  await show(hasSent)
  expect(Boolean(invitation())).toBe(isAsked)
})

test('closing it is remembered', async () => {
  await show(true)
  fireEvent.press(screen.getByTestId('back_button'))
  await waitFor(() => expect(invitation()).toBeNull())
  expect(Date.parse(storage.getString(KEY) ?? '')).toBeGreaterThan(Date.now() - DAY)
})
