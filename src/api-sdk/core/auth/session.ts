import { onSignOut } from '@/foundation/signOut'
import { isRecord } from '../caseConversion'
import { isApiError, isRateLimited } from '../errors'
import type { Id } from '../url'
import type { AuthHelpers } from './AuthHelpers'

/** How the server answers a sign-in or a renewal. */
export interface SessionAnswer {
  token: string
  refresh_token: string
  token_payload: { id: Id }
}

const hasToken = (answer: unknown): answer is Partial<SessionAnswer> =>
  isRecord(answer) && typeof answer.token === 'string'

/** Stores the session that an answer opens, and tells whether it opens one. */
export function saveSession(auth: AuthHelpers, answer: unknown) {
  if (!isRecord(answer) || !answer.token_payload) return false
  const tokenPayload = JSON.stringify(answer.token_payload)
  if (auth.usesCookie) auth.setAll({ tokenPayload })
  // An earlier member's refresh token must not outlast this sign-in.
  else if (hasToken(answer))
    auth.setAll({ token: answer.token, refreshToken: answer.refresh_token ?? '', tokenPayload })
  else return false
  return true
}

// Shared by all clients, as the tokens are.
let renewal: { refreshToken: string; done: Promise<void> } | undefined
let clockIsAhead = false

onSignOut(() => (renewal = undefined))

/** On a phone whose clock is ahead every token looks expired: there, only the server's refusal counts. */
export const hasExpired = (auth: AuthHelpers) =>
  !clockIsAhead && (auth.getTokenExpiry() ?? Infinity) * 1000 <= Date.now()

const refusalListeners = new Set<() => void>()

/** The server has ended the session, and no request can succeed any more. */
export function onSessionRefused(listener: () => void) {
  refusalListeners.add(listener)
  return () => void refusalListeners.delete(listener)
}

export const reportSessionRefused = () => refusalListeners.forEach((listener) => listener())

/**
 * A busy server says nothing of the session. Neither does an answer without a code, as a gateway or a public network gives
 * it, unless it is a 401.
 */
const endsSession = (error: unknown) =>
  isApiError(error) &&
  (error.status === 401 || (error.status < 500 && error.kivocode !== undefined)) &&
  !isRateLimited(error)

/** All callers share one renewal. A refusal is kept and given to later callers; other failures may be tried again. */
export function renewOnce(auth: AuthHelpers, ask: () => Promise<unknown>) {
  const refreshToken = auth.get('refreshToken') ?? ''
  const isCurrent = () => auth.get('refreshToken') === refreshToken

  async function renew() {
    try {
      const answer = await ask()
      if (!isCurrent()) return
      if (!hasToken(answer)) throw new Error('The renewal brought no token')
      // The member is the same, so the listener isn't told: it would restart the queries that are waiting.
      auth.setAll({ token: answer.token, refreshToken: answer.refresh_token }, { quietly: true })
      clockIsAhead ||= hasExpired(auth)
      renewal = undefined
    } catch (error) {
      if (!isCurrent()) return
      if (!endsSession(error)) renewal = undefined
      throw error
    }
  }

  if (renewal?.refreshToken !== refreshToken) renewal = { refreshToken, done: renew() }
  // Each caller reports it until the session is gone: the first may have come before anybody listened.
  return renewal.done.catch((error: unknown) => {
    if (endsSession(error) && isCurrent()) reportSessionRefused()
    throw error
  })
}
