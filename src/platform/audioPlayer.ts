/** Times are in seconds. */
export interface LoadedAudio {
  duration: number
  position(): number
  play(): Promise<void>
  pause(): void
  seek(position: number): void
  release(): void
}

export interface AudioOptions {
  /** 0 to 1. */
  volume?: number
  /** It has played to its end, and is back at its start. */
  onEnd?(): void
  /** It broke off, such as when the line to a stream is lost. */
  onFailure?(error: unknown): void
}

export interface AudioPlayer {
  /**
   * Loads a local recording, a track by its web address, or a sound that ships with the app by its `require`. It
   * plays on a silenced phone too, and fails when it can't be read. `onPlaying` also tells of what the system does:
   * a call that comes in, or the end.
   */
  load(
    source: string | number,
    onPlaying: (isPlaying: boolean) => void,
    options?: AudioOptions,
  ): Promise<LoadedAudio>
}

const POLL_MS = 50
/** The kit doesn't report every sound that it fails to read. A stream may have a slow line. */
const loadTimeout = (source: string | number) => (String(source).startsWith('http') ? 30_000 : 10_000)

export const audioPlayer: AudioPlayer = {
  async load(source, onPlaying, { volume = 1, onEnd, onFailure } = {}) {
    const { createAudioPlayer, setAudioModeAsync } = await import('expo-audio')
    const player = createAudioPlayer(source)
    player.volume = volume
    const seek = (position: number) => void player.seekTo(position).catch(() => {})
    let failure: string | null = null
    let isOn = false
    let isWanted = false

    const subscription = player.addListener(
      'playbackStatusUpdate',
      ({ playing, isBuffering, didJustFinish, error }) => {
        // Back in the app, the kit resumes all that played when it was left, also what was stopped since.
        if (playing && !isWanted) return player.pause()
        if (error && !failure) onFailure?.(error)
        failure ??= error
        if (didJustFinish) {
          isWanted = false
          player.pause()
          seek(0)
        }
        // A stream that waits for its line still plays.
        isOn = (playing || (isOn && isBuffering)) && !didJustFinish
        onPlaying(isOn)
        if (didJustFinish) onEnd?.()
      },
    )
    function release() {
      isWanted = false
      subscription.remove()
      player.pause()
      player.release()
    }

    for (let waited = 0; !player.isLoaded; waited += POLL_MS) {
      if (failure || waited >= loadTimeout(source)) {
        release()
        throw new Error(failure ?? 'The sound did not load')
      }
      await new Promise((resolve) => setTimeout(resolve, POLL_MS))
    }

    return {
      duration: player.duration || 0,
      position: () => player.currentTime,
      async play() {
        isWanted = true
        // Each time, since the app's short sounds choose another mode.
        await setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'doNotMix' })
        if (isWanted) player.play()
      },
      pause() {
        isWanted = false
        isOn = false
        player.pause()
      },
      seek,
      release,
    }
  },
}
