import {
  createClient,
  FlushPolicyBase,
  Plugin,
  PluginType,
  type SegmentEvent,
} from '@segment/analytics-react-native'
import { AmplitudeSessionPlugin } from '@segment/analytics-react-native-plugin-amplitude-session'
import { appState } from './appState'
import { keyValueStore } from './keyValueStore'

class FlushOnBackgroundPolicy extends FlushPolicyBase {
  private stopListening?: () => void

  start() {
    const flush = () => (this.shouldFlush.value = true)
    this.stopListening = appState.onChange((state) => {
      if (state !== 'background' && state !== 'inactive') return
      flush()
      // The second one takes along what leaving the app itself caused.
      setTimeout(flush, 1000)
    })
  }

  onEvent() {}

  override end() {
    this.stopListening?.()
  }
}

class DefaultIntegrationsPlugin extends Plugin {
  override type = PluginType.before

  constructor(private readonly integrations: SegmentEvent['integrations']) {
    super()
  }

  override execute(event: SegmentEvent) {
    return { ...event, integrations: { ...this.integrations, ...event.integrations } }
  }
}

const keyOf = (name: string) => `analytics:${name}`

/**
 * Left to itself, the kit would write in the clear. Here the member's id and traits are encrypted, and go at a sign-out.
 * Events wait in memory alone, since they may hold answers on the member's health.
 */
const storePersistor = {
  async get<State>(name: string): Promise<State | undefined> {
    try {
      return JSON.parse(keyValueStore.get(keyOf(name)) ?? 'null') ?? undefined
    } catch {
      return undefined
    }
  },
  async set(name: string, state: unknown) {
    if (!/events$/i.test(name)) keyValueStore.set(keyOf(name), JSON.stringify(state))
  },
}

export async function startSegment(writeKey: string, integrations: SegmentEvent['integrations']) {
  const client = createClient({
    writeKey,
    flushInterval: 5,
    trackAppLifecycleEvents: true,
    debug: false,
    storePersistor,
    storePersistorSaveDelay: 0, // nothing may be written late, after a sign-out
  })
  client.addFlushPolicy(new FlushOnBackgroundPolicy())
  client.add({ plugin: new AmplitudeSessionPlugin() })
  client.add({ plugin: new DefaultIntegrationsPlugin(integrations) })
  // Until it runs, the client holds events back but not a reset, which would overtake the identify before it.
  await new Promise((resolve) => client.isReady.onChange(resolve))
  await client.running.set(true)
  return client
}
