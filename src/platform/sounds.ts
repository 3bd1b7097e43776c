import { KEEPING_THE_SESSION } from './audioPlayer'

export interface Sound {
  play(): void
  release(): void
}

export interface Sounds {
  /** `file` is the `require` of a short sound. It plays over the member's music, and not on a silenced phone. */
  load(file: number): Promise<Sound>
}

export const sounds: Sounds = {
  async load(file) {
    const { createAudioPlayer, setAudioModeAsync } = await import('expo-audio')
    const player = createAudioPlayer(file, KEEPING_THE_SESSION)
    return {
      play: () =>
        // Each time, since a film or a recording chooses another mode.
        void setAudioModeAsync({ playsInSilentMode: false, interruptionMode: 'mixWithOthers' })
          .then(() => player.seekTo(0))
          .then(() => player.play())
          .catch(() => {}),
      release: () => player.release(),
    }
  },
}
