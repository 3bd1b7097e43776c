import { useEffect, useState } from 'react'
import { useInterval, useOnLock } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { audioPlayer, type LoadedAudio } from '@/platform/audioPlayer'

const TICK_MS = 100

/** Two voices never speak at once. */
let lastPlayed: LoadedAudio | undefined

function playAlone(audio: LoadedAudio) {
  if (lastPlayed !== audio) lastPlayed?.pause()
  lastPlayed = audio
  return audio.play()
}

function release(audio: LoadedAudio | undefined) {
  if (lastPlayed === audio) lastPlayed = undefined
  audio?.release()
}

/** Holds one recording for as long as it is shown. Times are in seconds. */
export function usePlayback(audioPath: string) {
  const [audio, setAudio] = useState<LoadedAudio>()
  const [error, setError] = useState<unknown>()
  const [isPlaying, setIsPlaying] = useState(false)
  const [position, setPosition] = useState(0)

  useEffect(() => {
    let loaded: LoadedAudio | undefined
    let isWanted = true
    function onPlaying(playing: boolean) {
      setIsPlaying(playing)
      setPosition(loaded?.position() ?? 0)
    }
    audioPlayer.load(audioPath, onPlaying).then(
      (result) => (isWanted ? setAudio((loaded = result)) : release(result)),
      (failure) => isWanted && setError(failure),
    )
    return () => {
      isWanted = false
      release(loaded)
      setAudio(undefined)
      setError(undefined)
      setIsPlaying(false)
      setPosition(0)
    }
  }, [audioPath])

  useEffect(() => {
    if (error) Logger.error('Error to load the clinic audio', { error, audioPath })
  }, [error, audioPath])

  useInterval(() => setPosition(audio?.position() ?? 0), isPlaying ? TICK_MS : null)
  useOnLock(() => audio?.pause())

  return {
    isLoading: !audio && !error,
    hasFailed: !!error,
    isPlaying,
    position,
    duration: audio?.duration ?? 0,
    toggle() {
      if (!audio) return
      setError(undefined)
      if (isPlaying) audio.pause()
      else playAlone(audio).catch(setError)
    },
    seek(to: number) {
      audio?.seek(to)
      setPosition(to)
    },
  }
}
