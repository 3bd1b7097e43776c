import { Hono, type Context } from 'hono'
import { prehashPassword } from '../src/api-sdk/core/http/prehash'
import { randomToken, refuse } from './http'
import { PASSWORD, people, type Person } from './people'

export interface Account extends Person {
  prehashedPassword: string
}

/** What an outside service has received from the app. */
export interface OutsideCall {
  service: string
  kind: string
  body: unknown
}

export interface Mail {
  to: string
  subject: string
  link: string
  country: Person['country']
}

const SESSION_SECONDS = 3600
// A build without settings pre-hashes with a key of zeros.
const samplePassword = prehashPassword(PASSWORD, new Uint8Array(64), 54)

/** One run of the local server: its routers, and what all areas share. */
export class World {
  /** The insurer's API, under /api. */
  readonly api = new Hono()
  /** The outside services, under /outside. */
  readonly outside = new Hono()
  /** Controls for tests and for people, under /local. */
  readonly local = new Hono()

  readonly accounts: Account[] = people.map((person) => ({ ...person, prehashedPassword: samplePassword }))
  readonly sessions = new Map<string, { account: Account; expires: number }>()
  readonly refreshTokens = new Map<string, Account>()
  readonly outsideCalls: OutsideCall[] = []
  readonly mailbox: Mail[] = []
  private readonly states = new Map<unknown, unknown>()

  /** State that several areas share: made by `create` on first use, once in each world. */
  state<State>(create: (world: World) => State): State {
    if (!this.states.has(create)) this.states.set(create, create(this))
    return this.states.get(create) as State
  }

  accountOf(email: string) {
    return this.accounts.find((account) => account.email === email.trim().toLowerCase())
  }

  /** The answer of a sign-in. */
  openSession(account: Account) {
    const exp = Math.floor(Date.now() / 1000) + SESSION_SECONDS
    const token = `${btoa(JSON.stringify({ exp }))}.${randomToken()}`
    const refreshToken = randomToken()
    this.sessions.set(token, { account, expires: exp * 1000 })
    this.refreshTokens.set(refreshToken, account)
    return { token, refresh_token: refreshToken, token_payload: { id: account.id } }
  }

  /** Who sent the request; refuses one without a valid token. */
  member(c: Context): Account {
    const session = this.sessions.get(c.req.header('Authorization')?.replace(/^Bearer /, '') ?? '')
    if (!session || session.expires < Date.now()) return refuse(401, 201, 'TOKEN_VERIFICATION_ERROR')
    return session.account
  }

  /** Like `member`, for a path with ":userId": refuses another member's. */
  self(c: Context): Account {
    const account = this.member(c)
    return String(account.id) === c.req.param('userId') ? account : forbidden()
  }
}

export const forbidden = () => refuse(403, 202, 'UNAUTHORIZED')

/** An area keeps its state inside and adds its routes to the world's routers. */
export type Area = (world: World) => void
