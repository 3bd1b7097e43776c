import { Asset } from 'expo-asset'
import type { Sounds } from './sounds'

export const sounds: Sounds = {
  async load(file) {
    const audio = new Audio(Asset.fromModule(file).uri)
    // A browser refuses to play on a page that hasn't been touched yet.
    return { play: () => void audio.play().catch(() => {}), release: () => audio.pause() }
  },
}
