/*
 * Takes `getDeviceId` through one page's life: no key for the host, a failed load, two calls at
 * once, a wait that runs out, and a late answer. The steps build on each other, because the
 * pending request is kept on the global object between them.
 */
import { getDeviceId } from './getDeviceId'

jest.mock('expo-constants', () => ({
  expoConfig: {
    extra: {
      settings: {
        KIVO_DEVICE_SCRIPT_KEYS: 'pages.example=k1',
        KIVO_DEVICE_SCRIPT_HOST: 'https://script.example',
      },
    },
  },
}))

/**
 * This small document records each script's address and keeps its error handler, so that the test
 * can make a load fail when it likes.
 */
const scripts: string[] = []
let failToLoad: () => void
const document = {
  createElement: () => ({}),
  head: {
    append({ src, onerror }: { src: string; onerror: () => void }) {
      scripts.push(src)
      failToLoad = onerror
    },
  },
}

test('a known page loads the script until it has it, and waits for it six seconds at most', async () => {
  jest.useFakeTimers()
  Object.assign(globalThis, { document, location: { hostname: 'other.example' } })
  await expect(getDeviceId()).resolves.toBeUndefined()
  expect(scripts).toEqual([])

  Object.assign(globalThis, { location: { hostname: 'pages.example' } })
  const offline = getDeviceId()
  failToLoad()
  await expect(offline).resolves.toBeNull()
  // `splice(0)` also empties the list, so the next check sees only the later load.
  expect(scripts.splice(0)).toHaveLength(1)

  // Two calls load one script, since the second gets the promise that the first has stored.
  const [first, second] = [getDeviceId(), getDeviceId()]
  expect(scripts).toEqual(['https://script.example/api/pages.example/k1/device.js'])
  await jest.advanceTimersByTimeAsync(6000)
  await expect(Promise.all([first, second])).resolves.toEqual([null, null])

  // It answers late: the next upload has the id at once.
  const { IPQ } = globalThis as unknown as { IPQ: { Callback(): void } }
  const Startup = {
    Store: jest.fn(),
    AfterResult: (listener: (result: object) => void) => listener({ device_id: 'd1' }),
    Init: jest.fn(),
  }
  Object.assign(globalThis, { Startup })
  // Running out of time ended only the race. The stored promise is still open, and this call
  // resolves it.
  IPQ.Callback()
  expect(Startup.Store).toHaveBeenCalledWith('platform', 'web')
  await expect(getDeviceId()).resolves.toBe('d1')
})
