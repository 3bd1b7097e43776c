import { AbortError, NetworkError } from '../errors'

export interface UploadProgress {
  loaded: number
  total: number
}

export interface HttpRequest {
  method: string
  headers?: Record<string, string>
  body?: string | FormData
  credentials?: 'include' | 'omit'
  signal?: AbortSignal
  onUploadProgress?: (progress: UploadProgress) => void
  /** For a form that is answered bit by bit: each piece of the answer, as soon as it is there. */
  onText?: (piece: string) => void
  /** How long the line may stay silent, in milliseconds, where that isn't as usual. */
  patience?: number
}

/** How long a line may stay silent. A write gets longer: once given up, nobody knows whether it was done. */
function patienceFor({ method, onText, patience }: Omit<HttpRequest, 'signal'>) {
  if (patience) return patience
  if (onText) return 60_000
  return method === 'GET' ? 30_000 : 90_000
}

/** Takes from an answer what is wanted of it, and says so each time that a piece of a long one has come. */
export type Reader<Content = unknown> = (response: Response, onSignOfLife: () => void) => Promise<Content>

/**
 * Gives what `read` takes from the answer, whatever its status. `fetch` hands an answer over once it has begun, so
 * the line is watched until the reader is done. One that falls silent rejects with a `NetworkError`, one that the
 * caller has stopped with an `AbortError`.
 */
export async function transport<Content>(
  address: string,
  { signal, ...request }: HttpRequest,
  read: Reader<Content>,
) {
  if (signal?.aborted) throw new AbortError()
  const line = new AbortController()
  const hangUp = () => line.abort()
  let timer = setTimeout(hangUp, patienceFor(request))
  const waitAnew = () => {
    clearTimeout(timer)
    timer = setTimeout(hangUp, patienceFor(request))
  }
  signal?.addEventListener('abort', hangUp)
  // Not every platform tells whoever reads a body that the line was hung up.
  const hungUp = new Promise<never>((_, reject) => {
    line.signal.addEventListener('abort', () =>
      reject(signal?.aborted ? new AbortError() : new NetworkError({ timedOut: true })),
    )
  })
  try {
    return await Promise.race([
      hungUp,
      exchange(address, { ...request, signal: line.signal }, read, waitAnew),
    ])
  } finally {
    clearTimeout(timer)
    signal?.removeEventListener('abort', hangUp)
  }
}

async function exchange<Content>(
  address: string,
  request: HttpRequest,
  read: Reader<Content>,
  onSignOfLife: () => void,
) {
  const answer =
    request.body instanceof FormData ? sendForm(address, request, onSignOfLife) : fetch(address, request)
  // Each platform words its failure differently, and some quote the address with its query.
  const response = await answer.catch(() => Promise.reject(new NetworkError()))
  onSignOfLife()
  return read(response, onSignOfLife)
}

/** `fetch` reports no progress, and on a phone it can't send a file by its address. */
async function sendForm(address: string, request: HttpRequest, onSignOfLife: () => void) {
  const { method, headers = {}, body, credentials, signal, onUploadProgress, onText } = request
  const xhr = new XMLHttpRequest()
  await new Promise((resolve, reject) => {
    xhr.open(method, address)
    xhr.withCredentials = credentials === 'include'
    for (const [name, value] of Object.entries(headers)) {
      // The platform writes the content type, with its boundary.
      if (name.toLowerCase() !== 'content-type') xhr.setRequestHeader(name, value)
    }
    xhr.upload.onprogress = ({ loaded, total }) => {
      onSignOfLife()
      onUploadProgress?.({ loaded, total })
    }
    if (onText) {
      let received = 0
      xhr.onprogress = () => {
        onSignOfLife()
        const { status, responseText } = xhr
        // What a refusal says isn't part of the answer.
        if (status === 200) onText(responseText.slice(received))
        received = responseText.length
      }
    }
    xhr.onload = resolve
    xhr.onerror = xhr.onabort = xhr.ontimeout = reject
    signal?.addEventListener('abort', () => {
      xhr.abort()
      // Chrome tells of no abort that comes with the last piece of an answer.
      reject(new AbortError())
    })
    xhr.send(body)
  })
  return new Response(xhr.responseText || null, {
    status: xhr.status,
    headers: { 'content-type': xhr.getResponseHeader('content-type') ?? '' },
  })
}
