/*
 * Connects the app's own live client to the local live service through a real HTTP port, and
 * checks who hears what. `start` opens the port and `join` adds a client to it. What they open is
 * put in `ends`, which is emptied after each test.
 */
import { once } from 'node:events'
import { createServer as createPort } from 'node:http'
import type { AddressInfo } from 'node:net'
import { waitFor } from '@testing-library/react-native'
import WebSocket from 'ws'
import type * as LiveChannels from '../src/platform/liveChannels'
import { liveService } from './outside/liveService'
import { answerSockets } from './sockets'

// The kit's real build for phones runs here, over a real port.
jest.mock('pusher-js', () => jest.requireActual('pusher-js/dist/react-native/pusher'))
jest.mock('@react-native-community/netinfo', () => ({
  fetch: async () => ({ type: 'wifi' }),
  addEventListener() {},
}))
// Node gets the `ws` client as its global WebSocket, before the app's module is loaded.
Object.assign(globalThis, { WebSocket })
const { connectLive, SUBSCRIBED } = jest.requireActual<typeof LiveChannels>('../src/platform/liveChannels')

const CHANNEL = 'private-talk'
const ends: (() => unknown)[] = []
afterEach(() => ends.splice(0).forEach((end) => end()))

async function start() {
  const live = liveService()
  // Closes what it gets, as Metro does. It must be on the port before `answerSockets`, which takes
  // over the listeners it finds.
  const earlierListener = jest.fn((_request, line) => line.destroy())
  const port = createPort().on('upgrade', earlierListener)
  answerSockets(port, () => live.connect)
  await once(port.listen(0, '127.0.0.1'), 'listening')
  // Port 0 lets the system choose a free one, known once it listens.
  const address = `127.0.0.1:${(port.address() as AddressInfo).port}`
  ends.push(() => port.close())

  async function join(sign = live.sign) {
    const [onEvent, onError] = [jest.fn(), jest.fn()]
    const client = await connectLive({
      key: 'local',
      host: `http://${address}/outside/pusher`,
      authorize: async ({ socketId, channelName }) => ({ auth: sign(socketId, channelName) }),
      onError,
      onState() {},
      onConnected() {},
    })
    ends.push(client.disconnect)
    return { channel: client.subscribe(CHANNEL, onEvent), onEvent, onError }
  }
  return { live, join, address, earlierListener }
}

test('a channel carries events among those whose signature fits, also after a cut', async () => {
  const { live, join } = await start()
  const [member, doctor] = [await join(), await join()]
  // Signs for another channel than the one it joins, so the signature doesn't fit.
  const stranger = await join((socketId) => live.sign(socketId, 'private-other'))
  await waitFor(() => expect(stranger.onError).toHaveBeenCalled())
  await waitFor(() => expect(member.channel.isSubscribed() && doctor.channel.isSubscribed()).toBe(true))

  member.channel.trigger('client-typing', { is_typing: true })
  await waitFor(() => expect(doctor.onEvent).toHaveBeenLastCalledWith('client-typing', { is_typing: true }))

  live.drop()
  // Two and not three: the members come back by themselves, and the stranger stays out.
  await waitFor(() => expect(live.listeners(CHANNEL)).toBe(2))
  live.trigger(CHANNEL, 'news', { id: 1 })
  // Subscribed once at first and again after the cut. The member's own typing isn't sent back to
  // it.
  await waitFor(() =>
    expect(member.onEvent.mock.calls.map(([event]) => event)).toEqual([SUBSCRIBED, SUBSCRIBED, 'news']),
  )
  expect(stranger.onEvent).not.toHaveBeenCalled()
})

test('other sockets still reach the port’s earlier listener', async () => {
  const { address, earlierListener } = await start()
  // The earlier listener destroys the line, which the client sees as an error.
  await once(new WebSocket(`ws://${address}/hot`), 'error')
  expect(earlierListener).toHaveBeenCalledTimes(1)
})
