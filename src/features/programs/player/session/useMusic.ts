import { useEffect, useState } from 'react'
import type { HealthProgramExerciseRecord } from '@/api-sdk/content/programExercises'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { audioPlayer, type LoadedAudio } from '@/platform/audioPlayer'

/** The music under an exercise, over and over. Without it, the session goes on. */
export function useMusic(
  { musicTrack, musicTrackVolume }: Pick<HealthProgramExerciseRecord, 'musicTrack' | 'musicTrackVolume'>,
  isOn: boolean,
) {
  const url = musicTrack?.url
  const [audio, setAudio] = useState<LoadedAudio>()
  const latestIsOn = useLatest(isOn)

  useEffect(() => {
    if (!url) return
    let loaded: LoadedAudio | undefined
    let isNeeded = true
    const onEnd = () => latestIsOn.current && loaded?.play().catch(() => {})
    audioPlayer
      .load(url, () => {}, { volume: musicTrackVolume, onEnd })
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
  }, [url, musicTrackVolume, latestIsOn])

  useEffect(() => {
    // Where a page may not sound by itself, the film is refused too, and both start with the member's press.
    if (isOn) audio?.play().catch(() => {})
    else audio?.pause()
  }, [audio, isOn])
}
