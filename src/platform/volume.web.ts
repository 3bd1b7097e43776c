import type { Volume } from './volume'

// A page can't turn up the machine: the level is that of the app's own sounds.
let level = 1
const sounds = new Map<HTMLAudioElement, number>()

/** Keeps a sound at its own volume within the app's level, until the function that it gives is called. */
export function followLevel(sound: HTMLAudioElement, ownVolume: number) {
  sounds.set(sound, ownVolume)
  sound.volume = ownVolume * level
  return () => void sounds.delete(sound)
}

export const volume: Volume = {
  read: async () => level,
  async set(newLevel) {
    level = newLevel
    for (const [sound, ownVolume] of sounds) sound.volume = ownVolume * level
  },
}
