import {
  createClient,
  FlushPolicyBase,
  Plugin,
  PluginType,
  type SegmentEvent,
} from '@segment/analytics-react-native'
import { AmplitudeSessionPlugin } from '@segment/analytics-react-native-plugin-amplitude-session'
import { appState } from './appState'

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

export async function startSegment(writeKey: string, integrations: SegmentEvent['integrations']) {
  const client = createClient({ writeKey, flushInterval: 5, trackAppLifecycleEvents: true, debug: false })
  client.addFlushPolicy(new FlushOnBackgroundPolicy())
  client.add({ plugin: new AmplitudeSessionPlugin() })
  client.add({ plugin: new DefaultIntegrationsPlugin(integrations) })
  // Until it runs, the client holds events back but not a reset, which would overtake the identify before it.
  await new Promise((resolve) => client.isReady.onChange(resolve))
  await client.running.set(true)
  return client
}
