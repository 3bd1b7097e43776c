import { hmac } from '@noble/hashes/hmac.js'
import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import { z } from 'zod'
import { randomToken } from '../http'

/** The server's end of a WebSocket. */
export interface Socket {
  send(text: string): void
  close(code: number): void
}

const APP_KEY = 'local'
/** The close code after which a client tries again a second later. */
const GOING_AWAY = 1001

const frame = z.object({ event: z.string(), channel: z.string().optional(), data: z.unknown() })
const subscription = z.object({ channel: z.string(), auth: z.string().optional() })

/** The service sends `data` as JSON text inside the JSON. */
const send = (socket: Socket, event: string, data: unknown, channel?: string) =>
  socket.send(JSON.stringify({ event, channel, data: JSON.stringify(data ?? {}) }))

/** Private channels in Pusher's protocol, for `world.state`. */
export function liveService() {
  const secret = utf8ToBytes(randomToken())
  const clients = new Map<Socket, Set<string>>()
  /** What the apps have said on their channels, oldest first. */
  const heard: { channel: string; event: string; data: unknown }[] = []
  const greetingsDue: (() => void)[] = []
  let lastId = 0
  let isDown = false

  const sign = (socketId: string, channel: string) =>
    `${APP_KEY}:${bytesToHex(hmac(sha256, secret, utf8ToBytes(`${socketId}:${channel}`)))}`

  function trigger(channel: string, event: string, data: unknown, sender?: Socket) {
    for (const [socket, channels] of clients)
      if (socket !== sender && channels.has(channel)) send(socket, event, data, channel)
  }

  function receive(socket: Socket, socketId: string, { event, channel = '', data }: z.infer<typeof frame>) {
    const channels = clients.get(socket)
    if (event === 'pusher:ping') send(socket, 'pusher:pong', {})
    else if (event === 'pusher:unsubscribe') channels?.delete(subscription.parse(data).channel)
    else if (event === 'pusher:subscribe') {
      const asked = subscription.parse(data)
      if (asked.auth !== sign(socketId, asked.channel)) throw new Error('Invalid signature')
      channels?.add(asked.channel)
      send(socket, 'pusher_internal:subscription_succeeded', {}, asked.channel)
    } else if (event.startsWith('client-') && channels?.has(channel)) {
      heard.push({ channel, event, data })
      trigger(channel, event, data, socket)
    } else throw new Error('Event rejected')
  }

  /** Gives what the socket's owner calls when a text arrives, and when the line has closed. */
  function connect(socket: Socket) {
    const socketId = `${++lastId}.${Date.now()}`
    const greet = () =>
      send(socket, 'pusher:connection_established', { socket_id: socketId, activity_timeout: 120 })
    clients.set(socket, new Set())
    if (isDown) greetingsDue.push(greet)
    else greet()
    return {
      onText(text: string) {
        try {
          receive(socket, socketId, frame.parse(JSON.parse(text)))
        } catch (error) {
          send(socket, 'pusher:error', { code: null, message: String(error) })
        }
      },
      onClose: () => void clients.delete(socket),
    }
  }

  /** A service that is down keeps whoever comes waiting. */
  function setDown(down: boolean) {
    isDown = down
    if (!down) for (const greet of greetingsDue.splice(0)) greet()
  }

  /** Cuts every connection. */
  function drop() {
    for (const socket of clients.keys()) socket.close(GOING_AWAY)
    clients.clear()
  }

  const listeners = (channel: string) => [...clients.values()].filter((one) => one.has(channel)).length

  return { sign, trigger, connect, setDown, drop, listeners, heard }
}

export type Connect = ReturnType<typeof liveService>['connect']
