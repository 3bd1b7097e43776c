import { Asset } from 'expo-asset'
import type { AudioPlayer } from './audioPlayer'
import { files } from './files'
import { followLevel } from './volume.web'

/** A browser waits for a silent server for minutes. */
const LOAD_TIMEOUT_MS = 30_000

export const audioPlayer: AudioPlayer = {
  async load(source, onPlaying, { volume = 1, onEnd, onFailure } = {}) {
    const isOurs = typeof source === 'number'
    const audio = new Audio(isOurs ? Asset.fromModule(source).uri : await files.displayUri(source))
    // Our own sounds are short, and have to start at once.
    audio.preload = isOurs ? 'auto' : 'metadata'
    const unfollow = followLevel(audio, volume)
    function stop() {
      unfollow()
      audio.pause()
      // Without this a stream would go on loading.
      audio.removeAttribute('src')
      audio.load()
    }

    let timer
    try {
      await new Promise((resolve, reject) => {
        timer = setTimeout(() => reject(new Error('The sound did not load')), LOAD_TIMEOUT_MS)
        audio.addEventListener('loadedmetadata', resolve)
        audio.addEventListener('error', () => reject(new Error(audio.error?.message)))
      })
    } catch (error) {
      stop()
      throw error
    } finally {
      clearTimeout(timer)
    }

    const listening = new AbortController()
    const on = (event: string, listener: () => void) =>
      audio.addEventListener(event, listener, { signal: listening.signal })
    on('play', () => onPlaying(true))
    on('pause', () => {
      if (audio.ended) audio.currentTime = 0
      onPlaying(false)
    })
    on('ended', () => onEnd?.())
    on('error', () => onFailure?.(new Error(audio.error?.message)))

    return {
      // A recording that was streamed into its file doesn't tell its length.
      duration: Number.isFinite(audio.duration) ? audio.duration : 0,
      position: () => audio.currentTime,
      // A pause that comes before the first sound aborts the start, and is no failure.
      play: () =>
        audio.play().catch((error) => (error.name === 'AbortError' ? undefined : Promise.reject(error))),
      pause: () => audio.pause(),
      seek: (position) => void (audio.currentTime = position),
      release() {
        listening.abort()
        stop()
      },
    }
  },
}
