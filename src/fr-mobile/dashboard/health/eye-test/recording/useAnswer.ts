import { useEffect } from 'react'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { voiceRecorder, type Take } from '@/platform/voiceRecorder'
import { onInterruption } from './onInterruption'
import { discardRecording, discardUnlessTaken } from './sendRecording'

interface Options {
  seconds: number
  /** Hands the recording over: whoever takes it sends it with `useUpload` or `sendRecording`, which delete it. */
  onRecorded(uri: string): void
  /** The microphone is refused or taken, or the recording was interrupted. */
  onFailed(): void
}

/**
 * Records what the member says, from the moment that its step shows. Give each answer a component of its own, by a
 * `key`. Leaving the step frees the microphone and keeps nothing.
 */
export function useAnswer(options: Options) {
  const latest = useLatest(options)

  useEffect(() => {
    let isOver = false
    let take: Take | undefined
    let recorded: string | undefined
    let timer: ReturnType<typeof setTimeout> | undefined
    let stopWatching = () => {}

    function end() {
      isOver = true
      clearTimeout(timer)
      stopWatching()
      take?.cancel()
      take = undefined
    }
    function fail(error?: unknown) {
      if (isOver) return
      if (error) Logger.error('The answer could not be recorded', { error })
      end()
      latest.current.onFailed()
    }

    async function finish(finished: Take) {
      take = undefined
      const { uri, seconds } = await finished.stop()
      // A call can take the microphone without a word.
      const isWhole = seconds >= latest.current.seconds / 2
      if (isOver || !isWhole) void discardRecording(uri)
      if (isOver) return
      if (!isWhole) throw new Error('The recording broke off')
      end()
      recorded = uri
      latest.current.onRecorded(uri)
    }

    async function begin() {
      const started = await voiceRecorder.record({ orSilence: true })
      if (isOver) return started?.cancel()
      if (!started) return fail()
      take = started
      // Only now, since the phone's question about the microphone looks like an interruption.
      stopWatching = onInterruption(fail)
      timer = setTimeout(() => void finish(started).catch(fail), latest.current.seconds * 1000)
    }
    begin().catch(fail)

    return () => {
      end()
      if (recorded) discardUnlessTaken(recorded)
    }
  }, [latest])
}
