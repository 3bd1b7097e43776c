import type { AudioPlayer } from './audioPlayer'
import { files } from './files'

export const audioPlayer: AudioPlayer = {
  async load(uri, onPlaying) {
    const audio = Object.assign(new Audio(await files.displayUri(uri)), { preload: 'metadata' })
    await new Promise((resolve, reject) => {
      audio.addEventListener('loadedmetadata', resolve)
      audio.addEventListener('error', () => reject(new Error(audio.error?.message)))
    })

    const listening = new AbortController()
    const on = (event: string, listener: () => void) =>
      audio.addEventListener(event, listener, { signal: listening.signal })
    on('play', () => onPlaying(true))
    on('pause', () => {
      if (audio.ended) audio.currentTime = 0
      onPlaying(false)
    })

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
        audio.pause()
      },
    }
  },
}
