import { useEffect, useEffectEvent, useState } from 'react'
import type { CallStream } from '@/platform/videoCall'
import { isMemberStream } from './streamNames'

/** How long a professional who has left is waited for. */
const RETURN_WAIT_MS = 600_000

export interface Meeting {
  /** The member's own, once they are in the call. */
  connectionId?: string
  professional?: CallStream
  isReconnecting: boolean
  hasParticipantLeft: boolean
}

export interface MeetingEvents {
  /** The professional is there. */
  onMet(): void
  onOver(): void
}

const withStream = (streams: CallStream[], stream: CallStream) =>
  streams.some(({ streamId }) => streamId === stream.streamId)
    ? streams.map((known) => (known.streamId === stream.streamId ? stream : known))
    : [...streams, stream]

/** Who is in the call. */
export function useMeeting({ onMet, onOver }: MeetingEvents) {
  const [connectionId, setConnectionId] = useState<string>()
  const [streams, setStreams] = useState<CallStream[]>([])
  const [hasCome, setHasCome] = useState(false)
  const [interruptedId, setInterruptedId] = useState<string>()
  // Who comes back on a new line is there before the lost one has run out.
  const professional = streams.at(-1)
  const hasParticipantLeft = hasCome && !professional

  const end = useEffectEvent(onOver)
  useEffect(() => {
    if (!hasParticipantLeft) return undefined
    const timer = setTimeout(() => end(), RETURN_WAIT_MS)
    return () => clearTimeout(timer)
  }, [hasParticipantLeft])

  const isReconnecting = Boolean(professional) && interruptedId === professional?.streamId
  const meeting: Meeting = { connectionId, professional, isReconnecting, hasParticipantLeft }
  return {
    meeting,
    setIsReconnecting: (value: boolean) => setInterruptedId(value ? professional?.streamId : undefined),
    // The kit keeps the callbacks of the first render, so they read no state.
    callEvents: {
      onConnected: setConnectionId,
      onStream(stream: CallStream) {
        if (isMemberStream(stream)) return
        setStreams((known) => withStream(known, stream))
        setHasCome(true)
        onMet()
      },
      onStreamEnded: (id: string) => setStreams((known) => known.filter(({ streamId }) => streamId !== id)),
    },
  }
}
