/** Times are in seconds. */
export interface LoadedAudio {
  duration: number
  position(): number
  play(): Promise<void>
  pause(): void
  seek(position: number): void
  release(): void
}

export interface AudioPlayer {
  /**
   * Loads a local recording, which plays on a silenced phone too, and fails when it can't be read. `onPlaying`
   * also tells of what the system does: a call that comes in, or the end, after which it is back at its start.
   */
  load(uri: string, onPlaying: (isPlaying: boolean) => void): Promise<LoadedAudio>
}

const POLL_MS = 50
/** The kit doesn't report every file that it fails to read. */
const LOAD_TIMEOUT_MS = 10_000

export const audioPlayer: AudioPlayer = {
  async load(uri, onPlaying) {
    const { createAudioPlayer, setAudioModeAsync } = await import('expo-audio')
    const player = createAudioPlayer(uri)
    const seek = (position: number) => void player.seekTo(position).catch(() => {})
    let failure: string | null = null

    const subscription = player.addListener('playbackStatusUpdate', ({ playing, didJustFinish, error }) => {
      failure ??= error
      if (didJustFinish) {
        player.pause()
        seek(0)
      }
      onPlaying(playing && !didJustFinish)
    })
    function release() {
      subscription.remove()
      player.pause()
      player.release()
    }

    for (let waited = 0; !player.isLoaded; waited += POLL_MS) {
      if (failure || waited >= LOAD_TIMEOUT_MS) {
        release()
        throw new Error(failure ?? 'The recording did not load')
      }
      await new Promise((resolve) => setTimeout(resolve, POLL_MS))
    }

    return {
      duration: player.duration || 0,
      position: () => player.currentTime,
      async play() {
        // Each time, since the app's short sounds choose another mode.
        await setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'doNotMix' })
        player.play()
      },
      pause: () => player.pause(),
      seek,
      release,
    }
  },
}
