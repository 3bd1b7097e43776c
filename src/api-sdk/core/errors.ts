import { isRecord } from './caseConversion'

// Values of `kivocode`.
/** Wrong e-mail address or password. */
export const USER_LOGIN_ERROR_CODE = 205
/** Another account has this e-mail address. */
export const EMAIL_TAKEN_ERROR_CODE = 208
/** The sign-in waits for the member to confirm it. */
export const MFA_PENDING_ERROR_CODE = 217
export const MFA_REQUIRED_ERROR_CODE = 218
const RATE_LIMITING_ERROR_CODE = 301

/** An answer with a failing status. It carries every field of a JSON body, named as the server names it. */
export class ApiError extends Error {
  [field: string]: unknown
  status: number
  kivocode?: number
  kivodesc?: string
  type?: string

  constructor(status: number, body?: unknown) {
    const { message, __proto__: _, ...fields } = isRecord(body) ? body : {}
    const text = typeof body === 'string' ? body : JSON.stringify(body)
    super(typeof message === 'string' ? message : text?.slice(0, 300) || `HTTP ${status}`)
    Object.assign(this, { name: 'ApiError' }, fields)
    this.status = status
  }
}

/** No answer came. A write may still have reached the server. */
export class NetworkError extends Error {
  name = 'NetworkError'
  timedOut: boolean

  constructor({ timedOut = false } = {}) {
    super(timedOut ? 'Network request failed: timed out' : 'Network request failed')
    this.timedOut = timedOut
  }
}

/** The caller stopped the request through its signal. */
export class AbortError extends Error {
  name = 'AbortError'
  message = 'The request was stopped'
}

/** The member who asked has signed out: the request is not sent, or its answer is dropped. */
export class SessionEndedError extends Error {
  name = 'SessionEndedError'
  message = 'The session has ended'
}

/** The server answered, but with something that can't be used. The connection is not to blame. */
export class UnexpectedAnswerError extends Error {
  name = 'UnexpectedAnswerError'

  constructor(faults: string[]) {
    super(`Unexpected ${faults.join(', ')}`)
  }
}

export class EmptyAnswerError extends UnexpectedAnswerError {
  constructor() {
    super(['empty answer'])
  }
}

/** No answer came, and the server's records can't tell whether the write was made: sent again, it could be made twice. */
export class UnconfirmedError extends Error {
  name = 'UnconfirmedError'
  message = 'Nobody knows whether it has arrived'
}

/** What a query or a mutation fails with. The server's fields are there when the server answered. */
export type RequestError = Error & Partial<Pick<ApiError, 'status' | 'kivocode' | 'kivodesc' | 'type'>>

export const isApiError = (error: unknown) => error instanceof ApiError
export const isNetworkError = (error: unknown) => error instanceof NetworkError
/** The password is wrong, or the sign-in has yet to be confirmed: another token can't help. */
export const isAboutSignIn = (error: unknown) =>
  isApiError(error) &&
  [USER_LOGIN_ERROR_CODE, MFA_PENDING_ERROR_CODE, MFA_REQUIRED_ERROR_CODE].includes(error.kivocode ?? 0)
/** The server has said no. */
export const isRefusal = (error: unknown) => isApiError(error) && error.status < 500
/** The member's phone has asked too often. The same request may succeed in a moment. */
export const isRateLimited = (error: unknown) =>
  isApiError(error) && (error.status === 429 || error.kivocode === RATE_LIMITING_ERROR_CODE)
/** What was asked for was never there, is deleted, or isn't for this member: asking again can't help. */
export const saysGone = (error: unknown) => isApiError(error) && [403, 404, 410].includes(error.status)
/** Only the answer is missing, so a write may have been made all the same. A gateway, too, can lose an answer. */
export const isLost = (error: unknown) =>
  isNetworkError(error) ||
  (isApiError(error) && !isRefusal(error)) ||
  error instanceof UnexpectedAnswerError ||
  error instanceof UnconfirmedError
