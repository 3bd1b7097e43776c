export interface Volume {
  /** Of music and instructions, from 0 to 1. */
  read(): Promise<number>
  /** Sets music and the phone's own sounds alike. */
  set(level: number): Promise<void>
}

const loadKit = () => import('react-native-volume-manager')

export const volume: Volume = {
  read: async () => (await (await loadKit()).getVolume()).volume,

  async set(level) {
    const { setVolume } = await loadKit()
    await setVolume(level, { type: 'music' })
    await setVolume(level, { type: 'system' })
    // As it loads, the kit makes a silenced iPhone play nothing at all.
    const { setAudioModeAsync } = await import('expo-audio')
    await setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'doNotMix' })
  },
}
