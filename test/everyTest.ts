import { configure } from '@testing-library/react-native'
import { keyValueStore } from '@/platform/keyValueStore'

// A screen that loads on first use is compiled while findBy… waits.
configure({ asyncUtilTimeout: 20000 })

beforeEach(() => {
  for (const key of keyValueStore.keys()) keyValueStore.remove(key)
  jest.requireMock<{ kept: Map<string, string> }>('expo-secure-store').kept.clear()
})
