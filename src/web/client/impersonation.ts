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

const timeLeft = () => Number.parseInt(storage.getString(IMPERSONATION_EXPIRY) ?? '', 10) - Date.now()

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
/** The member whom this page shows to staff, for as long as it lasts. */
let shown: Id | undefined

/** Staff come by an address that names the member. It is read once, and doesn't stay in the history. */
export function setupImpersonation() {
  isSetUp = true
  const asked = new URLSearchParams(location.search)
  const userId = asked.get('impersonatedUserId')
  if (userId) enableImpersonation(userId, modeOf(asked.get('impersonationMode')))
  shown = getImpersonationState().impersonatedUserId
}

export function getImpersonationState(): Impersonation {
  if (!isSetUp) setupImpersonation()
  const [userId, mode] = parameters.map(storage.getString)
  const isOver = !userId || !mode || !(timeLeft() >= 0)
  return isOver
    ? { impersonationMode: 'read-only' }
    : { impersonatedUserId: userId, impersonationMode: modeOf(mode) }
}

/**
 * By now a request would go in somebody else's name than the page shows: the time is over, or staff have turned to
 * another account. Such a page is about to load anew.
 */
export const showsAnotherAccount = () => getImpersonationState().impersonatedUserId !== shown

/** The page would go on showing the member. Gives the function that stops the clock. */
export function reloadWhenImpersonationEnds() {
  setupImpersonation()
  if (shown === undefined) return undefined
  const timer = setTimeout(() => showsAnotherAccount() && reload(), timeLeft() + 1)
  return () => clearTimeout(timer)
}

export function forgetImpersonation() {
  for (const name of [...parameters, IMPERSONATION_EXPIRY]) storage.remove(name)
  shown = undefined
}
