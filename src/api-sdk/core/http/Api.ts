import type { AuthHelpers } from '../auth/AuthHelpers'
import { hasExpired, renewOnce, reportSessionRefused, saveSession, type SessionAnswer } from '../auth/session'
import { toSnakeCase } from '../caseConversion'
import {
  EmptyAnswerError,
  isAboutSignIn,
  isApiError,
  isLost,
  isRateLimited,
  SessionEndedError,
} from '../errors'
import { search, toPath, url, type QueryParams, type Target } from '../url'
import { decodeRead, executeHttpRequest, mergeHeaders } from './executeHttpRequest'
import { createForm, saveDownload, type FormFields, type FilePart } from './files'
import { apiRootOf } from './hosts'
import { prehashPassword } from './prehash'
import type { HttpRequest, Reader } from './transport'

export interface ApiOptions {
  config: { PASSWORD_PREHASH_KEY: Uint8Array; PASSWORD_PREHASH_LEN: number }
  apiHost: string
  authHelpers: AuthHelpers
  getHeaders?: () => Record<string, string | undefined>
}

export interface WriteOptions extends Pick<HttpRequest, 'headers' | 'signal' | 'onText'> {
  /** For a form: how much of it has left, from 0 to 1. */
  onUploadProgress?: (ratio: number) => void
}

export type UploadOptions = Pick<HttpRequest, 'signal' | 'onUploadProgress'>

export interface DownloadOptions extends Partial<Pick<HttpRequest, 'method' | 'headers' | 'signal'>> {
  queryParams?: QueryParams
  /** Asks the server, whatever the HTTP cache holds. */
  bustCache?: boolean
  body?: unknown
}

interface Call extends Omit<HttpRequest, 'body'> {
  /** A form is sent as it is, anything else as JSON. */
  body?: unknown
  read?: Reader
  renews?: boolean
}

type AuthCall = { data: unknown; headers?: Record<string, string> }

/** Each server has a code of its own for a spent token. */
const isTokenRefused = (error: unknown) =>
  isApiError(error) && error.status === 401 && !isAboutSignIn(error) && !isRateLimited(error)

/** The HTTP client. Answers keep the server's keys: `createCamelCaseApi` converts them. */
export class Api {
  readonly apiHost: string
  readonly authHelpers: AuthHelpers

  constructor(
    private readonly options: ApiOptions,
    private readonly pinnedSessionEnded?: () => boolean,
  ) {
    this.apiHost = apiRootOf(options.apiHost)
    this.authHelpers = options.authHelpers
  }

  /** A client that stops with the current session, for work in several steps that must not go on as the next member. */
  pinToSession() {
    return new Api(this.options, this.authHelpers.watchSession())
  }

  /** `expands` names the relations to embed, in either case: "insuranceProfile.currentPolicy". */
  async get<Answer = unknown>(path: Target<Answer>, expands: readonly string[] = []) {
    const expand = expands.map((relation) => relation.replace(/\w*[A-Z]\w*/g, toSnakeCase))
    const answer = await this.call(search(path, { expand }), { method: 'GET', read: decodeRead })
    // Somebody's list or keys would read as "there are none".
    if (answer === '') throw new EmptyAnswerError()
    return answer
  }

  post<Answer = unknown>(path: Target<Answer>, body?: unknown, options?: WriteOptions) {
    return this.write('POST', path, body, options)
  }

  patch<Answer = unknown>(path: Target<Answer>, body?: unknown, options?: WriteOptions) {
    return this.write('PATCH', path, body, options)
  }

  del<Answer = unknown>(path: Target<Answer>, body?: unknown) {
    return this.write('DELETE', path, body)
  }

  async postAndSaveTokens<Answer = unknown>(path: Target<Answer>, body?: unknown) {
    return (await this.receiveSession(this.post(path, body))).answer
  }

  /** Gives the address of a local file. `name` is a file name or a bare extension. */
  async fileDownload(path: Target, { queryParams, bustCache, ...call }: DownloadOptions = {}, name?: string) {
    const ended = this.watchSession()
    const headers = mergeHeaders(bustCache ? { 'Cache-Control': 'no-cache' } : {}, call.headers)
    return (await this.call(search(path, queryParams ?? {}), {
      method: 'GET',
      ...call,
      headers,
      read: saveDownload(name, ended),
    })) as string
  }

  uploadFile<Answer = unknown>(
    path: Target<Answer>,
    file: FilePart,
    fields?: FormFields,
    options?: UploadOptions,
  ) {
    return this.uploadFiles(path, [file], fields, options)
  }

  async uploadFiles<Answer = unknown>(
    path: Target<Answer>,
    files: FilePart[],
    fields?: FormFields,
    options?: UploadOptions,
  ) {
    const client = new Api(this.options, this.watchSession()) // reading the files takes time
    return client.call(path, { ...options, method: 'POST', body: await createForm([...files, fields ?? {}]) })
  }

  prehashPassword(password: string) {
    const { PASSWORD_PREHASH_KEY, PASSWORD_PREHASH_LEN } = this.options.config
    return prehashPassword(password, PASSWORD_PREHASH_KEY, PASSWORD_PREHASH_LEN)
  }

  /** The sign-in and password routes, where a refusal is about the credentials given: nothing is renewed. */
  readonly auth = {
    post: <Answer = unknown>(path: Target<Answer>, { data, headers }: AuthCall) =>
      this.call(path, { method: 'POST', body: data, headers, renews: false }),

    queryAndSaveTokens: async (path: Target<SessionAnswer>, call: AuthCall) => {
      const { answer, isSaved } = await this.receiveSession(this.auth.post(path, call))
      if (!isSaved) throw new Error('The sign-in brought no token')
      return answer
    },

    /** The tokens go even when the request fails. */
    deleteAndRemoveTokens: async (path: Target) => {
      const ended = this.watchSession()
      try {
        await this.del(path)
      } finally {
        if (!ended()) this.authHelpers.logout()
      }
    },
  }

  /** Requests see to this and the next by themselves. They are for what carries the token elsewhere, such as a picture. */
  mustRenew() {
    const auth = this.authHelpers
    return !auth.superview && Boolean(auth.get('refreshToken')) && hasExpired(auth)
  }

  renewSession() {
    const headers = mergeHeaders(
      this.options.getHeaders?.(),
      this.authHelpers.getAuthorizationHeader('refresh'),
    )
    return renewOnce(this.authHelpers, () =>
      executeHttpRequest(`${this.apiHost}/refresh`, { method: 'POST', headers }),
    )
  }

  private watchSession() {
    return this.pinnedSessionEnded ?? this.authHelpers.watchSession()
  }

  /**
   * Whoever has signed in while the answer to an earlier sign-in was on its way stays signed in. A page can't keep them:
   * its cookie has changed already.
   */
  async receiveSession<Answer>(request: Promise<Answer>) {
    const auth = this.authHelpers
    const wasSignedOut = !auth.loggedIn()
    const answer = await request
    if (wasSignedOut && auth.loggedIn() && !auth.usesCookie) throw new SessionEndedError()
    return { answer, isSaved: saveSession(auth, answer) }
  }

  private write<Answer>(method: string, path: Target<Answer>, body: unknown, options: WriteOptions = {}) {
    return this.call(path, {
      ...options,
      method,
      body,
      onUploadProgress: ({ loaded, total }) => options.onUploadProgress?.(total ? loaded / total : 0),
    })
  }

  /** Where nothing can be renewed, this tells the end of the session from one record that isn't for its member. */
  private isAccountRefused() {
    return this.call('/users/{USER_ID}', { method: 'GET', renews: false }).then(
      () => false,
      // Any refusal counts: not each country has this address, and sessions end there too.
      (error) => !isLost(error) && !isRateLimited(error),
    )
  }

  private resolve(target: Target) {
    const { text, ready } = toPath(target)
    const member = text.includes('{USER_ID}') ? url`${this.authHelpers.currentUserID()}` : toPath('')
    if (!ready || !member.ready) throw new Error('A value of the path is missing')
    return text.replaceAll('{USER_ID}', member.text)
  }

  private async call<Answer>(path: Target<Answer>, { body, read, renews = true, ...call }: Call) {
    const auth = this.authHelpers
    const address = this.apiHost + this.resolve(path)
    const ended = this.watchSession()
    const isJson = body !== undefined && !(body instanceof FormData)
    const request = { ...call, body: isJson ? JSON.stringify(body) : body }

    const checkSession = () => {
      if (ended()) throw new SessionEndedError()
    }
    const attempt = () => {
      checkSession()
      const headers = mergeHeaders(
        isJson ? { 'Content-Type': 'application/json' } : {},
        this.options.getHeaders?.(),
        auth.getAuthorizationHeader('bearer'),
        call.headers,
      )
      return executeHttpRequest(address, { ...request, headers }, read) as Promise<Answer>
    }
    const attemptAndRenew = async () => {
      checkSession()
      const token = auth.credential()
      if (!renews || !token) return attempt()
      if (!this.mustRenew()) {
        try {
          return await attempt()
        } catch (error) {
          if (!isTokenRefused(error) || ended()) throw error
          if (auth.superview || !auth.get('refreshToken')) {
            if ((await this.isAccountRefused()) && !ended()) reportSessionRefused()
            throw error
          }
        }
      }
      // Another request may have renewed it in the meantime.
      if (auth.get('token') === token) await this.renewSession()
      return attempt()
    }

    // It leaves after this tick: what a sign-out sets off on its way is never sent.
    return Promise.resolve().then(attemptAndRenew).finally(checkSession)
  }
}
