import { device } from '@/platform/device'
import { getPlatform } from '@/platform/pageGlobals'
import { Logger } from '@/foundation/logger'
import {
  AbortError,
  ApiError,
  EmptyAnswerError,
  NetworkError,
  UnexpectedAnswerError,
  type RequestError,
} from '../errors'
import { transport, type HttpRequest, type Reader } from './transport'

const FILE_TYPES = [
  'text/csv',
  'text/csv; charset=utf-8',
  'text/csv; charset=Windows-1252',
  'application/pdf',
  'image/jpeg',
  'image/png',
  'application/zip',
  'audio/wav',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
]

/** JSON is parsed, a file is handed over as the unread response, anything else is text. */
export async function decodeAnswer(response: Response): Promise<unknown> {
  const type = response.headers.get('content-type') ?? ''
  if (response.ok && FILE_TYPES.includes(type)) return response
  const text = await response.text().catch(() => Promise.reject(new NetworkError()))
  // Nothing that we ask answers with a page: it comes from a gateway or a public network.
  if (response.ok && isPage(response) && /^\s*</.test(text)) throw new UnexpectedAnswerError(['page'])
  return type.includes('application/json') && response.status !== 204 ? parse(text) : text
}

/** "No content" is null, which only a shape that allows it lets pass. */
export const decodeRead: Reader = async (response) =>
  response.status === 204 ? null : decodeAnswer(response)

export const isPage = ({ headers }: Response) => headers.get('content-type')?.includes('text/html') ?? false

function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    // The parser's own message would quote the answer.
    throw text ? new UnexpectedAnswerError(['broken text']) : new EmptyAnswerError()
  }
}

/** Later records win, whatever the case of a name. */
export const mergeHeaders = (...records: (Record<string, string | undefined> | undefined)[]) =>
  Object.fromEntries(
    records
      .flatMap((record) => Object.entries(record ?? {}))
      .flatMap(([name, value]) => (value === undefined ? [] : [[name.toLowerCase(), value] as const])),
  )

/** Ids and tokens travel in queries and in paths, so a log gets only the plain words of the path. */
const routeOf = (address: string) =>
  address
    .replace(/^\w+:\/\/[^/]*|[?#].*/g, '')
    .replace(/[^/]+/g, (part) => (/^[a-z_-]+$/.test(part) ? part : '*'))

/** One request to any host. A failing status rejects with an `ApiError`; each failure is logged here, once. */
export async function send<Content>(address: string, read: Reader<Content>, request: HttpRequest) {
  try {
    return await transport(address, request, async (response, onSignOfLife) => {
      if (response.ok) return read(response, onSignOfLife)
      throw new ApiError(response.status, await decodeAnswer(response).catch(() => undefined))
    })
  } catch (error) {
    // Never the message: a server's or a parser's may quote what was sent or received.
    const { name, status, kivocode } = error as RequestError
    const line = `${request.method} ${routeOf(address)} failed`
    if (!(error instanceof AbortError)) Logger.warn(line, { error: name, status, kivocode })
    throw error
  }
}

/** One request to the insurer's API. */
export function executeHttpRequest(address: string, request: HttpRequest, read: Reader = decodeAnswer) {
  const platform = getPlatform() === 'web' ? 'web' : device.os
  const headers = mergeHeaders(request.headers, { 'X-KIVO-SUPERADMIN': '1', 'X-APP-PLATFORM': platform })
  return send(address, read, { ...request, headers, credentials: 'include' })
}
