import { authHelpers, clearPersistedQueryClientStorage, type Id } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { forgetMember } from '@/foundation/signOut'
import { storage } from '@/foundation/storage'
import type { CountryApp } from '../app/CountryApp'
import { LAST_COUNTRY_KEY } from '../country/countries'
import { stopShakeBugs } from '../monitoring/shakeBugs'
import { giveUpFormerPushToken, releasePushRegistration } from '../notifications/pushRegistration'
import { resetSnapshot } from '../store/createStore'
import { logoutFromIntercom } from '../support-chat/intercomUser'
import { DATA_OWNER_KEY, isKeptAtSignOut, UNFINISHED_SIGN_IN_KEY } from './keptAtSignOut'
import { unsentPapers } from './unsentPapers'

export function noteDataOwner(userId: Id | null) {
  if (userId === null) storage.remove(DATA_OWNER_KEY)
  else storage.setString(DATA_OWNER_KEY, String(userId))
}

/**
 * Leaves nothing of the member but the tokens, the store that is mounted, and unsent papers that still have their
 * owner, with what that owner has signed or may have paid. Tells whether it left those.
 */
export function clearMemberData() {
  const keepsUnsent = unsentPapers.mayStay()
  storage.setString(DATA_OWNER_KEY, '')
  releasePushRegistration({ askServer: false })
  clearPersistedQueryClientStorage()
  stopShakeBugs()
  // Files and secrets take a moment. If that fails, or the app is ended first, the next start does it again.
  void forgetMember({ keepsUnsent }).then((isComplete) => {
    if (isComplete && storage.getString(DATA_OWNER_KEY) === '') noteDataOwner(authHelpers.currentUserID())
  })
  for (const key of storage.keys())
    if (!isKeptAtSignOut(key, keepsUnsent) && !resetSnapshot(key, keepsUnsent)) storage.remove(key)
  return { keepsUnsent }
}

/**
 * Every ending of a sign-in comes here. It waits for no request, so it can't fail. One that the member didn't ask
 * for leaves their unsent papers, and what they have signed or may have paid.
 */
export function endSession({ isAsked, hasUnsent }: { isAsked: boolean; hasUnsent?: boolean }) {
  if (isAsked) unsentPapers.giveUp()
  else unsentPapers.keep(hasUnsent)
  releasePushRegistration({ askServer: true })
  authHelpers.logout()
  return clearMemberData()
}

/** Before a country's app exists: ends a session that it must not use, and finishes an ending that was cut short. */
export function settleSession(app: CountryApp) {
  const { country } = app
  const isOtherCountry = (storage.getString(LAST_COUNTRY_KEY) ?? country) !== country
  const hasTokens = (['token', 'tokenPayload', 'adminToken'] as const).some((name) => authHelpers.get(name))
  const isUnreadable = authHelpers.get('tokenPayload') !== null && !authHelpers.loggedIn()
  // The app was closed before the member's keys could be opened, which takes their password.
  const isUnfinished = storage.getString(UNFINISHED_SIGN_IN_KEY) !== null
  const owner = storage.getString(DATA_OWNER_KEY)
  const mustEnd = isUnreadable || ((isOtherCountry || isUnfinished) && hasTokens)
  const hasLeftovers = owner !== null && owner !== String(authHelpers.currentUserID())

  // Another country can't send them.
  if (mustEnd) endSession({ isAsked: isOtherCountry })
  else if (hasLeftovers || unsentPapers.mustGo()) clearMemberData()
  // The messenger hears of a sign-out only while its country's app is mounted.
  if ((mustEnd || hasLeftovers) && app.supportChat)
    logoutFromIntercom(app).catch((error) => Logger.warn('Could not leave the support chat', { error }))
  // This also drops the answer to a sign-in that the other country has under way.
  if (isOtherCountry) authHelpers.logout()

  storage.remove(UNFINISHED_SIGN_IN_KEY)
  storage.setString(LAST_COUNTRY_KEY, country)
  void giveUpFormerPushToken()
}
