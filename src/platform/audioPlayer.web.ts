import type { AudioPlayer } from './audioPlayer'
import { files } from './files'

/** A browser waits for a silent server for minutes. */
const LOAD_TIMEOUT_MS = 30_000

export const audioPlayer: AudioPlayer = {
  async load(uri, onPlaying, { volume = 1, onEnd, onFailure } = {}) {
    const audio = Object.assign(new Audio(await files.displayUri(uri)), { preload: 'metadata', volume })
    function stop() {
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
