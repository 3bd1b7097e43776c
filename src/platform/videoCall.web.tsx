// A browser has no call: it shows its own camera, and the local server plays the other side.
import { createContext, use, useEffect, useEffectEvent, useRef, useState } from 'react'
import { localOrigin } from './settings'
import type { CallProps, CallStream, PublisherProps, SubscriberProps } from './videoCall'

const POLL_MS = 400

interface PlayedStream extends CallStream {
  isInterrupted: boolean
  picture?: string
}

interface OtherSide {
  isConnected: boolean
  stream?: PlayedStream
}

async function ask<Answer>(path: string, method = 'GET', body?: object): Promise<Answer> {
  const request = { method, body: JSON.stringify(body), keepalive: true }
  const response = await fetch(`${localOrigin}/outside/video/${path}`, request)
  if (!response.ok) throw new Error(`The video service answered ${response.status}`)
  return response.json()
}

const Line = createContext<{ connectionId?: string; stream?: PlayedStream }>({})

export function Call({ apiKey, sessionId, token, children, ...events }: CallProps) {
  const [connectionId, setConnectionId] = useState<string>()
  const [stream, setStream] = useState<PlayedStream>()

  const follow = useEffectEvent(async (signal: AbortSignal) => {
    try {
      const { id } = await ask<{ id: string }>('connections', 'POST', { apiKey, sessionId, token })
      const hangUp = () => void ask(`connections/${id}`, 'DELETE').catch(() => {})
      if (signal.aborted) return hangUp()
      signal.addEventListener('abort', hangUp)
      setConnectionId(id)
      events.onConnected(id)

      let known: PlayedStream | undefined
      while (!signal.aborted) {
        const { isConnected, stream: next } = await ask<OtherSide>(`connections/${id}/stream`)
        if (signal.aborted) return
        if (!isConnected) throw new Error('The session was disconnected')
        if (JSON.stringify(next) !== JSON.stringify(known)) {
          if (known && known.streamId !== next?.streamId) events.onStreamEnded(known.streamId)
          if (next) events.onStream(next)
          setStream((known = next))
        }
        await new Promise((resolve) => setTimeout(resolve, POLL_MS))
      }
    } catch (error) {
      if (!signal.aborted) events.onLost(error)
    }
  })
  useEffect(() => {
    const leaving = new AbortController()
    // The state changes only once the server has answered.
    // oxlint-disable-next-line react/set-state-in-effect
    void follow(leaving.signal)
    const awake = navigator.wakeLock?.request().catch(() => undefined)
    return () => {
      leaving.abort()
      void awake?.then((lock) => lock?.release())
    }
  }, [])

  return <Line value={{ connectionId, stream }}>{children}</Line>
}

const filling = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const

export function Publisher({ name, hasAudio, hasVideo, ...events }: PublisherProps) {
  const { connectionId } = use(Line)
  const video = useRef<HTMLVideoElement>(null)
  const fail = useEffectEvent(events.onError)
  const created = useEffectEvent(events.onStreamCreated)
  const destroyed = useEffectEvent(events.onStreamDestroyed)

  useEffect(() => {
    created(name)
    return () => destroyed(name)
  }, [name])

  // One after the other, so that the server ends up with the last choice.
  const lastSent = useRef<Promise<unknown>>(Promise.resolve())
  useEffect(() => {
    lastSent.current = lastSent.current
      .then(() => ask(`connections/${connectionId}/stream`, 'PUT', { name, hasAudio, hasVideo }))
      .catch((error) => fail(error))
  }, [connectionId, name, hasAudio, hasVideo])

  useEffect(() => {
    if (!hasVideo) return undefined
    const opening = navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user' } })
    opening.then(
      (camera) => video.current && (video.current.srcObject = camera),
      (error) => fail(error),
    )
    return () =>
      void opening.then(
        (camera) => camera.getTracks().forEach((track) => track.stop()),
        () => {},
      )
  }, [hasVideo])

  return (
    hasVideo && (
      <video ref={video} aria-hidden autoPlay muted playsInline style={{ ...filling, scale: '-1 1' }} />
    )
  )
}

export function Subscriber({ onConnected, onDisconnected }: SubscriberProps) {
  const { stream } = use(Line)
  const isInterrupted = stream?.isInterrupted
  const report = useEffectEvent(() => (isInterrupted ? onDisconnected() : onConnected()))
  useEffect(() => {
    if (isInterrupted !== undefined) report()
  }, [isInterrupted])

  return stream?.picture ? <img alt="" src={stream.picture} style={filling} /> : null
}
