import { bytesToHex, hexToBytes } from '@noble/hashes/utils.js'
import { secureStorage, type SecureStorage } from '@/platform/secureStorage'
import { Logger } from '@/foundation/logger'
import { observable } from '@/foundation/observable'
import { onSignOut } from '@/foundation/signOut'
import { areUint8ArrayEquals } from './bytes'

export interface PasswordHashes {
  /** Of the password that was typed last. */
  current?: Uint8Array
  /** Of the same password, as earlier versions derived it. */
  legacy?: Uint8Array
  /** The one under which this installation last saw the device key wrapped. */
  used?: Uint8Array
  /** The fingerprint of the wrapped device key that the server held when it accepted that password. */
  seen?: Uint8Array
}

type SignInHashes = Required<Pick<PasswordHashes, 'current' | 'legacy'>> & Pick<PasswordHashes, 'seen'>

export type PasswordHashStore = ReturnType<typeof createPasswordHashStore>

// Written in this order, and no further after a failure: a new `used` beside an old `current` would
// wrap the device key under the old password again, and a new `seen` would replace it.
const names = ['current', 'legacy', 'used', 'seen'] as const
const entry = (name: keyof PasswordHashes) => `encryption.passwordHash.${name}` as const

export function createPasswordHashStore(storage: SecureStorage) {
  const hashes = observable<PasswordHashes>({})
  let isRead = false
  let timesCleared = 0
  let queue: Promise<unknown> = Promise.resolve()

  /** One task at a time, so that no slow write lands after the removal. */
  function enqueue(task: (keep: (more: PasswordHashes) => void) => Promise<unknown>) {
    const askedAt = timesCleared
    const done = queue.then(() =>
      task((more) => {
        if (askedAt === timesCleared) hashes.set({ ...hashes.get(), ...more })
      }),
    )
    queue = done.catch(() => {})
    return done
  }

  async function readStored() {
    const stored: PasswordHashes = {}
    for (const name of names) {
      const hex = await storage.get(entry(name))
      if (hex && /^[0-9a-f]{64}$/.test(hex)) stored[name] = hexToBytes(hex)
    }
    return stored
  }

  /** A failure is only logged: the hashes in memory serve until the app closes. */
  async function write() {
    const held = hashes.get()
    try {
      for (const name of names) if (held[name]) await storage.set(entry(name), bytesToHex(held[name]))
    } catch (error) {
      Logger.error('Could not store the password hashes', { error })
    }
  }

  /** Waits for hashes that are being derived. Rejects when the storage fails: unread doesn't mean absent. */
  async function load() {
    await enqueue(async (keep) => {
      if (isRead) return
      keep({ ...(await readStored()), ...hashes.get() })
      isRead = true
    })
    return hashes.get()
  }

  return {
    get: hashes.get,
    subscribe: hashes.subscribe,
    load,

    /** Changes nothing when there is nothing to derive them by. */
    async saveCurrent(derive: () => Promise<SignInHashes | undefined>) {
      await enqueue(async (keep) => {
        const derived = await derive()
        if (!derived) return
        const { current: former, used } = hashes.get()
        // When the password changes before the keys were ever opened here, only the former hash opens them.
        const needsFormer = isRead && !used && former && !areUint8ArrayEquals(former, derived.current)
        keep(needsFormer ? { ...derived, used: former } : derived)
        await write()
      })
    },

    async saveUsed(used: Uint8Array) {
      await enqueue(async (keep) => {
        keep({ used })
        await write()
      })
    },

    /**
     * With `keepsUsed`, the hash that opens the keys stays stored for the member's next sign-in. They may come back with a
     * new password, and without it only a doctor could open their messages again.
     */
    async clear({ keepsUsed = false } = {}) {
      timesCleared++
      isRead = true
      hashes.set({})
      await enqueue(async () => {
        const gone = names.filter((name) => !keepsUsed || name !== 'used')
        await Promise.all(gone.map((name) => storage.remove(entry(name))))
        if (keepsUsed) isRead = false
      })
    },
  }
}

export const passwordHashes = createPasswordHashStore(secureStorage)

onSignOut(({ keepsUnsent }) => passwordHashes.clear({ keepsUsed: keepsUnsent }))
