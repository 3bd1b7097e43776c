import { Logger } from '@/foundation/logger'
import { storage } from '@/foundation/storage'
import type { Id } from '../url'

export type TokenName = 'token' | 'refreshToken' | 'adminToken' | 'tokenPayload' | 'passwordChangeToken'

const PREFIX = '@KivoMobile'

let signOuts = 0

/** Hears every instance, the pages' too, where an instance's own listener hears that one only. */
export const onTokensChange = (listener: () => void) =>
  storage.onChange((key) => /^@Kivo(Mobile|Web):/.test(key) && listener())

/** Reads and writes the stored tokens, which all instances share. In superview, staff see a member's account. */
export class AuthHelpers {
  private listener?: () => void
  /** A web page's session lies in a cookie: an answer that opens one names the member alone. */
  readonly usesCookie: boolean = false

  constructor(
    readonly superview: boolean,
    readonly superviewId: Id | null,
    /** Web pages have one of their own, so that the app in the same browser stays signed in as it was. */
    private readonly prefix = PREFIX,
  ) {}

  get(name: TokenName) {
    return storage.getString(`${this.prefix}:${name}`)
  }

  set(name: TokenName, value: string) {
    this.setAll({ [name]: value })
  }

  /** The listener is called once, when all are stored, so that it never sees half a session. */
  setAll(tokens: Partial<Record<TokenName, string>>, { quietly = false } = {}) {
    for (const [name, value] of Object.entries(tokens)) {
      if (typeof value === 'string') storage.setString(`${this.prefix}:${name}`, value)
    }
    if (!quietly) this.listener?.()
  }

  remove(name: TokenName) {
    storage.remove(`${this.prefix}:${name}`)
    this.listener?.()
  }

  setCurrentUserIdChangedListener(listener?: () => void) {
    this.listener = listener
  }

  /** In seconds since 1970. Our tokens carry it in their first segment. */
  getTokenExpiry(name: TokenName = 'token') {
    return this.readField<number>(name, 'exp', (token) => atob(token.split('.')[0] ?? ''))
  }

  getJsonAttribute<Value>(name: TokenName, field: string) {
    return this.readField<Value>(name, field, (text) => text)
  }

  getPasswordChangeToken() {
    return this.get('passwordChangeToken')
  }

  /** Sets the session token aside: until the password is changed, it serves that one call only. */
  setPasswordChangeToken() {
    const token = this.get('token')
    if (!token) return
    this.remove('token')
    this.set('passwordChangeToken', token)
  }

  removePasswordChangeToken() {
    this.remove('passwordChangeToken')
  }

  currentUserID() {
    return this.superview ? this.superviewId : this.getJsonAttribute<Id>('tokenPayload', 'id')
  }

  /** A payload that names nobody is no session. */
  loggedIn() {
    return this.superview ? Boolean(this.get('adminToken')) : this.currentUserID() !== null
  }

  logout() {
    for (const name of ['token', 'refreshToken', 'adminToken', 'tokenPayload'] as const) this.remove(name)
    signOuts++ // last, so that it also ends the requests that the listener has just started
  }

  /** What is stored while the server would still know the session. */
  credential() {
    return this.get(this.superview ? 'adminToken' : 'token')
  }

  /** Returns a function that tells whether the session of this moment has ended since. */
  watchSession() {
    // The token goes first: whoever asks while the others follow has nothing to show the server.
    const who = () => (this.superview ? this.credential() : this.credential() && this.currentUserID())
    const [member, signOutsBefore] = [who(), signOuts]
    return () => signOuts !== signOutsBefore || (member !== null && who() !== member)
  }

  getAuthorizationHeader(kind: 'bearer' | 'refresh'): { Authorization?: string } {
    const name = this.superview ? 'adminToken' : kind === 'refresh' ? 'refreshToken' : 'token'
    const token = this.get(name)
    return token ? { Authorization: `${name === 'refreshToken' ? 'Refresh' : 'Bearer'} ${token}` } : {}
  }

  private readField<Value>(name: TokenName, field: string, toJson: (stored: string) => string) {
    const stored = this.get(name)
    try {
      return stored ? ((JSON.parse(toJson(stored)) as Record<string, Value>)[field] ?? null) : null
    } catch {
      // The parser's message would quote the token.
      Logger.debug('Could not read a stored token', { name })
      return null
    }
  }
}

export const createAuthHelper = (superview = false, superviewId: Id | null = null) =>
  new AuthHelpers(superview, superviewId)

export const authHelpers = createAuthHelper()
