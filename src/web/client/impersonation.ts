import type { Id } from '@/api-sdk/core'
import { storage } from '@/foundation/storage'

export interface Impersonation {
  /** The member whose account a member of staff looks at. */
  impersonatedUserId?: Id
  impersonationMode: 'read-only' | 'read-write'
}

const parameters = ['impersonatedUserId', 'impersonationMode'] as const
/** The last entry to be written, whenever staff turn to an account or leave it. */
export const IMPERSONATION_EXPIRY = 'impersonationExpiresAt'
const LIFETIME_MS = 30 * 60_000

const modeOf = (text: string | null) => (text === 'read-write' ? text : 'read-only')

function reload() {
  const address = new URL(location.href)
  for (const name of parameters) address.searchParams.delete(name)
  history.replaceState(history.state, '', address)
  location.reload()
}

export function enableImpersonation(userId: Id, mode: Impersonation['impersonationMode']) {
  storage.setString('impersonatedUserId', String(userId))
  storage.setString('impersonationMode', mode)
  storage.setString(IMPERSONATION_EXPIRY, String(Date.now() + LIFETIME_MS))
  reload()
}

export function disableImpersonation() {
  storage.setString(IMPERSONATION_EXPIRY, String(Date.now() - 1))
  reload()
}

let isSetUp = false

/** Staff come by an address that names the member. It is read once, and doesn't stay in the history. */
export function setupImpersonation() {
  isSetUp = true
  const asked = new URLSearchParams(location.search)
  const userId = asked.get('impersonatedUserId')
  if (userId) enableImpersonation(userId, modeOf(asked.get('impersonationMode')))
}

export function getImpersonationState(): Impersonation {
  if (!isSetUp) setupImpersonation()
  const [userId, mode, expiry] = [...parameters, IMPERSONATION_EXPIRY].map(storage.getString)
  const isOver = !userId || !mode || !(Number.parseInt(expiry ?? '', 10) >= Date.now())
  return isOver
    ? { impersonationMode: 'read-only' }
    : { impersonatedUserId: userId, impersonationMode: modeOf(mode) }
}

export const forgetImpersonation = () => [...parameters, IMPERSONATION_EXPIRY].forEach(storage.remove)
