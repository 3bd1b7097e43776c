import { AbortError, NetworkError } from '../errors'

export interface UploadProgress {
  loaded: number
  total: number
}

export interface HttpRequest {
  method: string
  headers?: Record<string, string>
  body?: string | FormData
  credentials?: 'include'
  signal?: AbortSignal
  onUploadProgress?: (progress: UploadProgress) => void
  /** For a form that is answered bit by bit: each piece of the answer, as soon as it is there. */
  onText?: (piece: string) => void
}

/** How long a line may stay silent. A write gets longer: once given up, nobody knows whether it was done. */
function patience({ method, onText }: Pick<HttpRequest, 'method' | 'onText'>) {
  if (onText) return 60_000
  return method === 'GET' ? 30_000 : 90_000
}

/** Gives the answer, whatever its status. Rejects with a `NetworkError` or an `AbortError`. */
export async function transport(address: string, { signal, ...request }: HttpRequest) {
  if (signal?.aborted) throw new AbortError()
  const line = new AbortController()
  const hangUp = () => line.abort()
  let timer = setTimeout(hangUp, patience(request))
  const waitAnew = () => {
    clearTimeout(timer)
    timer = setTimeout(hangUp, patience(request))
  }
  signal?.addEventListener('abort', hangUp)
  try {
    if (!(request.body instanceof FormData)) return await fetch(address, { ...request, signal: line.signal })
    return await sendForm(address, { ...request, signal: line.signal }, waitAnew)
  } catch {
    // Each platform words its failure differently, and some quote the address with its query.
    throw signal?.aborted ? new AbortError() : new NetworkError({ timedOut: line.signal.aborted })
  } finally {
    clearTimeout(timer)
    signal?.removeEventListener('abort', hangUp)
  }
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
