import { PASSWORD } from '@local-server/people'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { clearPersistedQueryClientStorage } from '@/api-sdk/core'
import { keyValueStore } from '@/platform/keyValueStore'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { storage } from '@/foundation/storage'
import CaApp from './CaApp'

withLocalServer()

const disk = { ...keyValueStore }

/** Makes the n-th call to the disk throw, and counts them all. */
function failAt(n: number) {
  const seen = { calls: 0, failedKey: undefined as string | undefined }
  for (const method of ['get', 'set', 'remove', 'keys'] as const) {
    const call = (key: string, value: string) => {
      if (++seen.calls !== n) return disk[method](key, value)
      seen.failedKey = key
      throw new Error('Disk failure')
    }
    Object.assign(keyValueStore, { [method]: call })
  }
  return seen
}

async function startAndSignIn() {
  const app = await renderApp(CaApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true), { interval: 1 })
  act(() => rootNavigation.navigate('Login', { email: 'sarah.tremblay@example.test', password: PASSWORD }))
  fireEvent(await screen.findByDisplayValue(PASSWORD, {}, { interval: 1 }), 'submitEditing')
  await screen.findByText(/Hello sarah/, {}, { interval: 1, timeout: 3000 })
  app.unmount()
}

function wipe() {
  Object.assign(keyValueStore, disk)
  clearPersistedQueryClientStorage()
  for (const key of storage.keys()) storage.remove(key)
}

afterEach(wipe)

test('whichever call to the storage fails, the app starts, signs in and loses at most that entry', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  await startAndSignIn()
  // Answers are saved a second after they came, so whether they are there depends on the machine.
  const entries = disk.keys().filter((key) => !key.startsWith('@KivoQuery:'))

  for (let n = 1, isReached = true; isReached; n++) {
    wipe()
    const seen = failAt(n)
    await startAndSignIn().catch((error) => {
      throw new Error(`Call ${n} failed, for "${seen.failedKey}"`, { cause: error })
    })
    expect(disk.keys()).toEqual(expect.arrayContaining(entries.filter((key) => key !== seen.failedKey)))
    isReached = seen.calls >= n
  }
}, 120_000)
