import { AuthHelpers } from '@/api-sdk/core'
import { getImpersonationState, showsAnotherAccount } from './impersonation'

const PREFIX = '@KivoWeb'

/** Stored while somebody is signed in, for every tab of this browser. */
export const SESSION_KEY = `${PREFIX}:tokenPayload`

/** A cookie that no script can read holds the session: the page stores only whose it is. */
export class PageAuthHelpers extends AuthHelpers {
  override readonly usesCookie = true

  constructor() {
    super(false, null, PREFIX)
  }

  override credential() {
    return this.get('tokenPayload')
  }

  override currentUserID() {
    const ownId = super.currentUserID()
    return ownId === null ? null : (getImpersonationState().impersonatedUserId ?? ownId)
  }

  override watchSession() {
    const hasEnded = super.watchSession()
    return () => hasEnded() || showsAnotherAccount()
  }
}
