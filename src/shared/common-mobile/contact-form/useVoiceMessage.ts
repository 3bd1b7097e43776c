import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { showToast } from '@/design-system'
import { files } from '@/platform/files'
import { voiceRecorder, type Take, type VoiceRecording } from '@/platform/voiceRecorder'
import { useInterval, useOnLock } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useTracking } from '../tracking/TrackingProvider'
import { useT } from './typed'

const MIN_SECONDS = 1
export const MAX_SECONDS = 120

const remove = (uri: string) => void files.remove(uri).catch(() => {})

/** Leaving the form frees the microphone, and deletes the recording once nothing sends it any more. */
export function useVoiceMessage(whenSent: () => Promise<unknown>) {
  const t = useT()
  const { trackEvent } = useTracking()
  const [state, setState] = useState<'idle' | 'preparing' | 'recording' | 'playing'>('idle')
  const [recording, setRecording] = useState<VoiceRecording>()
  const [elapsed, setElapsed] = useState(0)
  const [problem, setProblem] = useState<'refused' | 'failed'>()
  const running = useRef<{ take?: Take; stopReplay?: () => void; isGone?: boolean }>({})

  function release() {
    const { take, stopReplay, isGone } = running.current
    running.current = { isGone }
    take?.cancel()
    stopReplay?.()
    setState('idle')
  }

  useEffect(() => {
    running.current.isGone = false
    return () => {
      running.current.isGone = true
      release()
    }
  }, [])
  useEffect(() => {
    if (!recording) return undefined
    return () => void whenSent().then(() => remove(recording.uri))
  }, [recording, whenSent])

  /** A step waits for the system, and the member may leave in the meantime. */
  async function attempt(name: string, step: () => Promise<typeof state>) {
    setState('preparing')
    setProblem(undefined)
    try {
      setState(await step())
    } catch (error) {
      Logger.error(`VoiceMessageRecorder: error on ${name}`, { error })
      setProblem('failed')
      setState('idle')
    }
    if (running.current.isGone) release()
  }

  const record = () =>
    attempt('startRecording', async () => {
      const take = await voiceRecorder.record()
      running.current.take = take
      setElapsed(0)
      if (!take) setProblem('refused')
      return take ? 'recording' : 'idle'
    })

  const play = ({ uri }: VoiceRecording) =>
    attempt('set PlaybackHelper', async () => {
      const stopReplay = await voiceRecorder.play(uri, release)
      running.current.stopReplay = stopReplay
      return 'playing'
    })

  async function stopAudio({ isTimeout = false } = {}) {
    const { take } = running.current
    if (!take) return release()
    running.current.take = undefined
    await attempt('stopAudio', async () => {
      const recorded = await take.stop()
      if (running.current.isGone) remove(recorded.uri)
      else if (recorded.seconds < MIN_SECONDS && !isTimeout) {
        remove(recorded.uri)
        showToast({
          variant: 'negative',
          message: t('commonMobile:asyncContactForm.voiceMessageRecorder.messageTooShort'),
        })
      } else {
        setRecording(recorded)
        if (isTimeout)
          showToast({ message: t('commonMobile:asyncContactForm.voiceMessageRecorder.messageTimeOut') })
        trackEvent({
          name: 'button_clicked',
          properties: { name: 'voice_message_recorder', content: 'stop_recording' },
        })
      }
      return 'idle'
    })
  }

  useInterval(
    () => (elapsed + 1 < MAX_SECONDS ? setElapsed(elapsed + 1) : void stopAudio({ isTimeout: true })),
    state === 'recording' ? 1000 : null,
  )
  const isActive = state === 'recording' || state === 'playing'
  useOnLock(() => isActive && void stopAudio())
  // A notification can open another page above the form.
  const isCovered = !useIsFocused()
  const interrupt = useEffectEvent(() => void stopAudio())
  useEffect(() => {
    if (isCovered && isActive) interrupt()
  }, [isCovered, isActive])

  function discard() {
    release()
    setProblem(undefined)
    setRecording(undefined)
  }

  return { state, recording, elapsed, problem, record, play, stopAudio, discard }
}

export type VoiceMessage = ReturnType<typeof useVoiceMessage>
