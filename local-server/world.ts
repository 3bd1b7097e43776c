import { Hono, type Context } from 'hono'
import { getCookie, setCookie } from 'hono/cookie'
import { prehashPassword } from '../src/api-sdk/core/http/prehash'
import { randomToken, refuse } from './http'
import { countries, PASSWORD, people, type Country, type Person } from './people'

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
  country: Country
}

/**
 * Longer than a journey sets its browser's clock ahead: with a token that looks spent, each request would ask for a new one,
 * and a reload could lose the answer and with it the session.
 */
const SESSION_SECONDS = 3 * 86_400
/** As the app does it: a build without settings takes a key of zeros. */
export const prehash = (password: string) => prehashPassword(password, new Uint8Array(64), 54)
const samplePassword = prehash(PASSWORD)

/** One run of the local server: its routers, and what all areas share. */
export class World {
  /** The insurer's API, under /api: the part of it that the areas now being run add to. */
  api = new Hono()
  /** What its host answers beside it. */
  readonly host = new Hono()
  /** The outside services, under /outside. */
  readonly outside = new Hono()
  /** Controls for tests and for people, under /local. */
  readonly local = new Hono()

  readonly accounts: Account[] = people.map((person) => ({ ...person, prehashedPassword: samplePassword }))
  readonly sessions = new Map<string, { account: Account; expires: number }>()
  readonly refreshTokens = new Map<string, Account>()
  /** The ids of those who work for the insurer: a web page may show them anybody's account. */
  readonly staff = new Set<number>()
  readonly outsideCalls: OutsideCall[] = []
  readonly mailbox: Mail[] = []
  private readonly states = new Map<unknown, unknown>()

  /** Runs areas, and gives the routes that they have added to the insurer's API. */
  run(areas: Area[]) {
    this.api = new Hono()
    for (const area of areas) area(this)
    return this.api.routes
  }

  /** State that several areas share: made by `create` on first use, once in each world. */
  state<State>(create: (world: World) => State): State {
    if (!this.states.has(create)) this.states.set(create, create(this))
    return this.states.get(create) as State
  }

  /**
   * The real API has a host for each country. Here the region of the app's locale ("en-CA") stands for the
   * host. A request without one, such as a picture's, goes to the country of its token.
   */
  private countryOf(c: Context) {
    const region = c.req.header('X-APP-LOCALE')?.split('-')[1]?.toLowerCase()
    return countries.find((country) => country === region) ?? this.sessionOf(c)?.account.country
  }

  /** Whether the request is one for that country. One that names none is for whichever has its path. */
  isFor(c: Context, country: Country) {
    return (this.countryOf(c) ?? country) === country
  }

  /** A country knows nothing of another's accounts. */
  known(c: Context, account: Account | undefined) {
    return account && this.isFor(c, account.country) ? account : undefined
  }

  accountOf(email: string) {
    return this.accounts.find((account) => account.email === email.trim().toLowerCase())
  }

  /** Answers whatever signs somebody in. A page learns only who it is: a cookie holds its session. */
  signIn(c: Context, account: Account, more = {}) {
    const session = this.openSession(account)
    if (!isFromPage(c)) return c.json({ ...session, ...more })
    setCookie(c, SESSION_COOKIE, session.token, { path: '/api', httpOnly: true, sameSite: 'Strict' })
    return c.json({ token_payload: session.token_payload, ...more })
  }

  openSession(account: Account) {
    const exp = Math.floor(Date.now() / 1000) + SESSION_SECONDS
    const token = `${btoa(JSON.stringify({ exp }))}.${randomToken()}`
    const refreshToken = randomToken()
    this.sessions.set(token, { account, expires: exp * 1000 })
    this.refreshTokens.set(refreshToken, account)
    return { token, refresh_token: refreshToken, token_payload: { id: account.id } }
  }

  /** The app shows a token. A web page asks for its cookie to count, which no link or foreign page can do. */
  tokenOf(c: Context) {
    if (isFromPage(c)) return getCookie(c, SESSION_COOKIE) ?? ''
    return c.req.header('Authorization')?.replace(/^Bearer /, '') ?? ''
  }

  private sessionOf(c: Context) {
    return this.sessions.get(this.tokenOf(c))
  }

  private shownTo(c: Context, sender: Account) {
    const asked = isFromPage(c) && c.req.header('X-APP-IMPERSONATED-USER')
    if (!asked) return sender
    const mayAct = c.req.method === 'GET' || c.req.header('X-APP-IMPERSONATION-MODE') === 'read-write'
    if (!this.staff.has(sender.id) || !mayAct) return forbidden()
    // Not as if the session had ended: the page would send them to sign in again, to no avail.
    return (
      this.known(
        c,
        this.accounts.find(({ id }) => String(id) === asked),
      ) ?? forbidden()
    )
  }

  /** Who sent the request; refuses one without a valid token of its country. */
  member(c: Context): Account {
    const session = this.sessionOf(c)
    const account = session && session.expires >= Date.now() ? this.shownTo(c, session.account) : undefined
    return this.known(c, account) ?? refuse(401, 201, 'TOKEN_VERIFICATION_ERROR')
  }

  /** Like `member`, for a path with ":userId": refuses another member's. */
  self(c: Context): Account {
    const account = this.member(c)
    return String(account.id) === c.req.param('userId') ? account : forbidden()
  }
}

export const SESSION_COOKIE = 'session'
export const isFromPage = (c: Context) => c.req.header('X-APP-AUTH') === 'cookie'

export const forbidden = () => refuse(403, 202, 'UNAUTHORIZED')

/** An area keeps its state inside and adds its routes to the world's routers. */
export type Area = (world: World) => void
