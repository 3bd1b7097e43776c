import type { Options } from 'pusher-js'

export interface LiveChannel {
  isSubscribed(): boolean
  /** Tells the channel's other subscribers. The name begins with "client-". */
  trigger(event: string, data: object): void
  leave(): void
}

export interface LiveClient {
  isConnected(): boolean
  /** Gives the function that stops listening. */
  onStateChange(listener: () => void): () => void
  subscribe(name: string, onEvent: (event: string, data: unknown) => void): LiveChannel
  disconnect(): void
}

export interface LiveService {
  key: string
  /** With its scheme, and its port and path if it has them. Without it, the service's own cluster answers. */
  host?: string
  /** Gives the signature with which a private channel lets this connection in. */
  authorize(request: { socketId: string; channelName: string }): Promise<{ auth: string }>
  onError(error: unknown): void
  onState(state: string): void
  onConnected(socketId: string): void
}

/** The event that a channel gets each time the service lets it in. */
export const SUBSCRIBED = 'pusher:subscription_succeeded'

// The kit's other transports fetch a script from its maker.
function transport(host = ''): Partial<Options> {
  const [, scheme, wsHost, port, wsPath] = /^(\w+):\/\/([^:/]+)(?::(\d+))?(.*)$/.exec(host) ?? []
  const wsPort = port ? Number(port) : undefined
  const forceTLS = scheme !== 'http'
  return {
    wsHost,
    wsPath,
    wsPort,
    wssPort: wsPort,
    forceTLS,
    enabledTransports: forceTLS ? ['ws', 'wss'] : ['ws'],
  }
}

/** Whatever its types say, the kit's build for phones exports the class by name only. */
async function loadKit() {
  const kit = await import('pusher-js')
  return (kit as { Pusher?: typeof kit.default }).Pusher ?? kit.default
}

/** In a browser the kit remembers how fast it last connected, and gives up a try that takes a second longer. */
function forgetLastConnection() {
  for (const key of ['pusherTransportTLS', 'pusherTransportNonTLS']) globalThis.localStorage?.removeItem(key)
}

/** The kit is the same on phones and in the browser. It comes back by itself after a lost connection. */
export async function connectLive(service: LiveService): Promise<LiveClient> {
  const Pusher = await loadKit()
  forgetLastConnection()
  const pusher = new Pusher(service.key, {
    ...transport(service.host),
    cluster: 'eu',
    channelAuthorization: {
      customHandler: (request, complete) =>
        void service.authorize(request).then(
          ({ auth }) => complete(null, { auth }),
          (error) => complete(error, null),
        ),
    },
  })
  const { connection } = pusher
  connection.bind('error', service.onError)
  connection.bind('state_change', ({ current }: { current: string }) => service.onState(current))
  connection.bind('connected', ({ socket_id }: { socket_id: string }) => service.onConnected(socket_id))

  return {
    isConnected: () => connection.state === 'connected',
    onStateChange(listener) {
      connection.bind('state_change', listener)
      return () => void connection.unbind('state_change', listener)
    },
    subscribe(name, onEvent) {
      const channel = pusher.subscribe(name).bind_global(onEvent)
      return {
        isSubscribed: () => channel.subscribed,
        trigger: (event, data) => void channel.trigger(event, data),
        leave() {
          channel.unbind_all()
          pusher.unsubscribe(name)
        },
      }
    },
    disconnect() {
      // The kit would still answer a signature or a subscription that arrives before the socket is closed.
      pusher.send_event = () => false
      // A browser complains of a socket that is closed while it opens.
      if (connection.state === 'connecting') connection.bind('state_change', () => pusher.disconnect())
      // The kit sends a tick late, and the farewell of a channel just left would meet a closed socket.
      else setTimeout(() => pusher.disconnect())
    },
  }
}
