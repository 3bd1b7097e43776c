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
  /** Only phones tell: a call has come in, or the headphones are off. It stays silent until it is played again. */
  onSilenced?(): void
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
const LAST_SECOND = 1
/** The kit doesn't report every sound that it fails to read. A stream may have a slow line. */
const loadTimeout = (source: string | number) => (String(source).startsWith('http') ? 30_000 : 10_000)

/**
 * A tenth of a second after a sound has stopped, the kit would switch off all sound on an iPhone: the film that goes
 * on, and the microphone that has just opened.
 */
export const KEEPING_THE_SESSION = { keepAudioSessionActive: true }

export const audioPlayer: AudioPlayer = {
  async load(source, onPlaying, { volume = 1, onEnd, onFailure, onSilenced } = {}) {
    const { createAudioPlayer, setAudioModeAsync } = await import('expo-audio')
    const player = createAudioPlayer(source, KEEPING_THE_SESSION)
    player.volume = volume
    const seek = (position: number) => void player.seekTo(position).catch(() => {})
    let failure: string | null = null
    let isOn = false
    let isWanted = false

    const subscription = player.addListener(
      'playbackStatusUpdate',
      ({ playing, isBuffering, didJustFinish, error, currentTime, duration }) => {
        // After a call, or back in the app, the kit resumes whatever played before, also behind the lock.
        if (playing && !isWanted) return player.pause()
        if (error && !failure) onFailure?.(error)
        failure ??= error
        if (didJustFinish) {
          isWanted = false
          player.pause()
          seek(0)
        }
        const wasOn = isOn
        // A stream that waits for its line still plays.
        isOn = (playing || (isOn && isBuffering)) && !didJustFinish
        const isSilenced = wasOn && !isOn && isWanted
        if (isSilenced) isWanted = false
        onPlaying(isOn)
        // An iPhone stops at the end before it says that this was the end.
        if (isSilenced && !(currentTime > duration - LAST_SECOND)) onSilenced?.()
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
