import { useEffect, useState } from 'react'
import type { HealthProgramExerciseRecord } from '@/api-sdk/content/programExercises'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { audioPlayer, type LoadedAudio } from '@/platform/audioPlayer'

/**
 * The music under an exercise, over and over, and whether there is any: without it, the session goes on. Beside it
 * Android tells the film of no call, so `onSilenced` is the only sign of one.
 */
export function useMusic(
  { musicTrack, musicTrackVolume }: Pick<HealthProgramExerciseRecord, 'musicTrack' | 'musicTrackVolume'>,
  isOn: boolean,
  onSilenced: () => void,
) {
  const url = musicTrack?.url
  const [audio, setAudio] = useState<LoadedAudio>()
  const latest = useLatest({ isOn, onSilenced })

  useEffect(() => {
    if (!url) return
    let loaded: LoadedAudio | undefined
    let isNeeded = true
    const onEnd = () => latest.current.isOn && loaded?.play().catch(() => {})
    audioPlayer
      .load(url, () => {}, {
        volume: musicTrackVolume,
        onEnd,
        onSilenced: () => latest.current.onSilenced(),
      })
      .then(
        (result) => {
          if (!isNeeded) return result.release()
          setAudio((loaded = result))
        },
        (error) => Logger.warn('The music of an exercise could not be played', { error }),
      )
    return () => {
      isNeeded = false
      loaded?.release()
      setAudio(undefined)
    }
  }, [url, musicTrackVolume, latest])

  useEffect(() => {
    // Where a page may not sound by itself, the film is refused too, and both start with the member's press.
    if (isOn) audio?.play().catch(() => {})
    else audio?.pause()
  }, [audio, isOn])
  return Boolean(audio)
}
