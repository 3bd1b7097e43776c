import { act } from '@testing-library/react-native'
import { useState } from 'react'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { MEDICAL_CHAT_QUERIES_KEY } from '@/api-sdk/clinic/keys'
import { SUBSCRIBED, type LiveClient } from '@/platform/liveChannels'
import { useMedicalConversationPusher } from './useMedicalConversationPusher'

const server = withLocalServer()
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

function start(firstId?: string) {
  const channels = new Map<string, (event: string, data: unknown) => void>()
  const sent: object[] = []
  const line = { isUp: true, isRefused: false, onChange() {} }
  const pusher: LiveClient = {
    isConnected: () => line.isUp,
    onStateChange(listener) {
      line.onChange = listener
      return () => {}
    },
    subscribe(name, onEvent) {
      channels.set(name, onEvent)
      return {
        isSubscribed: () => !line.isRefused,
        trigger: (_, data) => sent.push(data),
        leave: () => channels.delete(name),
      }
    },
    disconnect() {},
  }
  const useLive = () => {
    const [medicalConversationId, open] = useState(firstId)
    return { open, ...useMedicalConversationPusher({ pusher, medicalConversationId }) }
  }
  const { result, sdk, unmount } = renderApiHook(server, useLive, { as: 101 })
  const invalidate = jest.spyOn(sdk.queryClient, 'invalidateQueries')
  const emit = (event: string, data?: object) =>
    act(() => channels.forEach((onEvent) => onEvent(event, data)))
  return {
    result,
    unmount,
    channels,
    sent,
    emit,
    typing: (id: string, is_typing: boolean) =>
      emit('client-typing-updated', { source_user_id: id, is_typing }),
    line,
    setLine: (isUp: boolean) => act(() => Object.assign(line, { isUp }).onChange()),
    refreshes: () =>
      invalidate.mock.calls.filter(([what]) => what?.queryKey?.[0] === MEDICAL_CHAT_QUERIES_KEY).length,
  }
}

test('a burst of events brings one refresh after a quiet second, and one every five while it lasts', () => {
  const { emit, refreshes } = start('mc-1')
  for (const data of [undefined, {}, { source_user_id: 101 }, { source_user_id: '101' }]) emit('news', data)
  wait(5000)
  expect(refreshes()).toBe(0)

  const seen = Array.from({ length: 12 }, () => {
    emit('news', { source_user_id: 'ma-1' })
    wait(500)
    return refreshes()
  })
  expect(seen).toEqual([0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1])
  wait(500)
  expect(refreshes()).toBe(2)
  wait(10_000)
  expect(refreshes()).toBe(2)
})

test('the last to start typing shows, for thirty seconds at most, and in that conversation only', () => {
  const { result, typing } = start('mc-1')
  typing('ma-1', true)
  typing('ma-2', true)
  typing('ma-1', false)
  wait(29_999)
  expect(result.current.typingRemoteUserId).toBe('ma-2')
  wait(1)
  expect(result.current.typingRemoteUserId).toBeUndefined()

  typing('ma-1', true)
  act(() => result.current.open('mc-2'))
  expect(result.current.typingRemoteUserId).toBeUndefined()
})

test('keystrokes send one notice and its end, and none without a channel', () => {
  const { result, sent, unmount } = start()
  result.current.localUserIsTyping()
  expect(sent).toEqual([])

  act(() => result.current.open('mc-1'))
  for (const pause of [4000, 4000, 5000]) {
    result.current.localUserIsTyping()
    wait(pause)
  }
  result.current.localUserIsTyping()
  unmount()
  wait(5000)
  expect(sent).toEqual([true, false, true].map((is_typing) => ({ source_user_id: 101, is_typing })))
})

test('nothing is missed across a lost connection, or by leaving right after an event', () => {
  const { channels, emit, setLine, refreshes, unmount } = start('mc-1')
  setLine(false)
  expect(channels.size).toBe(0)
  setLine(true)
  expect([...channels.keys()]).toEqual(['private-medical-chat-conversation-mc-1'])
  emit(SUBSCRIBED)
  wait(1000)
  expect(refreshes()).toBe(1)

  emit('news', { source_user_id: 'ma-1' })
  unmount()
  expect(refreshes()).toBe(2)
})

test('an open page that no channel reaches looks for an answer every minute', () => {
  const { line, setLine, refreshes } = start('mc-1')
  wait(60_000)
  expect(refreshes()).toBe(0)
  line.isRefused = true
  wait(60_000)
  expect(refreshes()).toBe(1)
  setLine(false)
  wait(60_000)
  expect(refreshes()).toBe(2)
})
