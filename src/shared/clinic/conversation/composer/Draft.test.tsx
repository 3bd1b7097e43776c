import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { storage } from '@/foundation/storage'
import { startTexts } from '@/foundation/texts'
import { DRAFTS_KEY } from '@/shared/common-mobile/session/keptAtSignOut'
import { conversation } from '../feature'
import { Draft } from './Draft'
import { draftOf } from './drafts'

const page = { isSending: false, whenAllowed() {}, onTyping() {}, onCameraPress() {}, onSend() {} }

test('a pill replaces the text and sends nothing; two presses that waited send it once', async () => {
  await startTexts('en-FR', [conversation.texts!])
  const waiting: (() => void)[] = []
  const onSend = jest.fn()
  render(
    <Draft
      unsentRef={{ current: 'Hello' }}
      suggestions={[{ title: 'Sleep', message: 'I sleep badly. ' }]}
      isSending={false}
      whenAllowed={(write) => waiting.push(write)}
      onTyping={jest.fn()}
      onCameraPress={jest.fn()}
      onSend={onSend}
    />,
    { wrapper: SafeAreaProvider },
  )
  for (const name of ['Sleep', 'Sleep', 'Send', 'Send']) fireEvent.press(screen.getByRole('button', { name }))
  expect(screen.getByDisplayValue('I sleep badly. ')).toBeTruthy()
  expect(onSend).not.toHaveBeenCalled()

  act(() => waiting.forEach((write) => write()))
  expect(onSend.mock.calls).toEqual([['I sleep badly.']])
  expect(screen.getByLabelText('Write your message').props.value).toBe('')
})

test('what is half written is known to a sign-out, also once the page is left, until it is taken back', async () => {
  await startTexts('en-FR', [conversation.texts!])
  for (const text of ['It hurts', '']) {
    render(<Draft {...page} suggestions={[]} unsentRef={draftOf('mc-1')} />, { wrapper: SafeAreaProvider })
    fireEvent.changeText(screen.getByLabelText('Write your message'), text)
    const isKnown = () => storage.getString(DRAFTS_KEY) !== null
    expect(isKnown()).toBe(text !== '')
    screen.unmount()
    expect(isKnown()).toBe(text !== '')
  }
})
