import { requireOptionalNativeModule } from 'expo'
import { useKeepAwake } from 'expo-keep-awake'
import {
  OTPublisher,
  OTSession,
  OTSubscriber,
  type Stream,
  type StreamPropertyChangedEvent,
} from 'opentok-react-native'
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { StyleSheet, TurboModuleRegistry, type EventSubscription, type TurboModule } from 'react-native'

/** What somebody else in the call sends. */
export interface CallStream {
  streamId: string
  name: string
  hasAudio: boolean
  hasVideo: boolean
}

export interface CallProps {
  apiKey: string
  sessionId: string
  token: string
  /** What a phone shows while the call goes on behind another app. */
  notice: string
  onConnected(connectionId: string): void
  /** A stream has begun, or has switched its sound or its picture. */
  onStream(stream: CallStream): void
  onStreamEnded(streamId: string): void
  /** The call couldn't be joined, or its line is gone for good. */
  onLost(error: unknown): void
  children: ReactNode
}

interface Failures {
  onError(error: unknown): void
  onNativeError(error: unknown): void
}

export interface PublisherProps extends Failures {
  name: string
  hasAudio: boolean
  hasVideo: boolean
  /** Without it the camera is never opened. It is read once. */
  mayFilm: boolean
  onStreamCreated(streamId: string): void
  onStreamDestroyed(streamId: string): void
}

export interface SubscriberProps extends Failures {
  /** The one stream that is shown. All are heard. */
  streamId?: string
  isAudible: boolean
  onConnected(): void
  /** The other side's line has dropped, and may come back. */
  onDisconnected(): void
}

type Emitter<Event> = (listener: (event: Event) => void) => EventSubscription
interface NativeSession extends TurboModule {
  onSessionError: Emitter<unknown>
  onSessionDisconnected: Emitter<{ sessionId: string }>
  onStreamPropertyChanged: Emitter<StreamPropertyChangedEvent>
}

// Our own module, which only Android needs: see modules/ongoing-call.
const ongoingCall = requireOptionalNativeModule<{ begin(notice: string): void; end(): void }>('OngoingCall')

const toStream = ({ streamId, name, hasAudio, hasVideo }: Stream) => ({ streamId, name, hasAudio, hasVideo })

// Android would draw the pictures on surfaces of their own, which ignore rounded corners and what lies above.
const options = { useTextureViews: true }

/** Stays in the call, and keeps the screen awake, for as long as it is mounted. It keeps its first callbacks. */
export function Call({ notice, onConnected, onStream, onStreamEnded, onLost, ...session }: CallProps) {
  useKeepAwake(undefined, { suppressDeactivateWarnings: true })

  useEffect(() => {
    try {
      ongoingCall?.begin(notice)
    } catch {
      // The member has left the app just now. The call goes on once they are back.
    }
    return () => ongoingCall?.end()
  }, [notice])

  // The kit's component hands on none of these three: it looks for a session id that the events don't carry.
  const listen = useEffectEvent(() => {
    const native = TurboModuleRegistry.getEnforcing<NativeSession>('OpentokReactNative')
    return [
      native.onSessionError(onLost),
      native.onSessionDisconnected(
        ({ sessionId }) =>
          sessionId === session.sessionId && onLost(new Error('The session was disconnected')),
      ),
      native.onStreamPropertyChanged(({ stream, changedProperty, newValue }) => {
        if (changedProperty === 'hasAudio' || changedProperty === 'hasVideo')
          onStream({ ...toStream(stream), [changedProperty]: newValue })
      }),
    ]
  })
  useEffect(() => {
    const subscriptions = listen()
    return () => subscriptions.forEach((subscription) => subscription.remove())
  }, [])

  return (
    <OTSession
      {...session}
      options={options}
      eventHandlers={{
        sessionConnected: ({ connection }) => onConnected(connection.connectionId),
        streamCreated: (stream) => onStream(toStream(stream)),
        streamDestroyed: ({ streamId }) => onStreamEnded(streamId),
      }}
    />
  )
}

/** Sends the camera and the microphone, and fills its parent with the picture. */
export function Publisher({ name, hasAudio, hasVideo, mayFilm, ...events }: PublisherProps) {
  const [videoTrack] = useState(mayFilm)
  return (
    <OTPublisher
      style={StyleSheet.absoluteFill}
      properties={{ name, publishAudio: hasAudio, publishVideo: hasVideo, videoTrack }}
      eventHandlers={{
        streamCreated: ({ streamId }) => events.onStreamCreated(streamId),
        streamDestroyed: ({ streamId }) => events.onStreamDestroyed(streamId),
        error: events.onError,
        otrnError: events.onNativeError,
      }}
    />
  )
}

/** Android gives the figures themselves, iOS as a JSON text. */
const packetsOf = (stats: object): number =>
  ('jsonStats' in stats ? JSON.parse(String(stats.jsonStats || '{}')) : stats).audioPacketsReceived ?? 0

/** Fills its parent. Mount it with the `Call`: the kit only learns of the streams that begin afterwards. */
export function Subscriber({ streamId, isAudible, ...events }: SubscriberProps) {
  // The kit tells of a drop but not of the return, so that is read from sound arriving again.
  const drop = useRef<{ packets?: number }>(undefined)
  function count(packets: number) {
    if (!drop.current || packets <= (drop.current.packets ??= packets)) return
    drop.current = undefined
    events.onConnected()
  }

  const shown = { subscribeToAudio: isAudible, style: StyleSheet.absoluteFill }
  return (
    <OTSubscriber
      containerStyle={StyleSheet.absoluteFill}
      style={styles.unseen}
      properties={{ subscribeToAudio: isAudible }}
      streamProperties={streamId ? { [streamId]: shown } : {}}
      eventHandlers={{
        connected: events.onConnected,
        disconnected() {
          drop.current = {}
          events.onDisconnected()
        },
        audioNetworkStats: (stats) => count(packetsOf(stats)),
        error: events.onError,
        otrnError: events.onNativeError,
      }}
    />
  )
}

const styles = StyleSheet.create({ unseen: { width: 0, height: 0 } })
