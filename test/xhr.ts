/** Node has no XMLHttpRequest, which forms are sent with. This one goes through `fetch`, and so to the local server. */
export class FetchingXhr {
  upload: { onprogress?: (progress: { loaded: number; total: number }) => void } = {}
  onprogress?: () => void
  onload?: () => void
  onerror?: () => void
  onabort?: () => void
  status = 0
  responseText = ''
  private request = { method: '', address: '', headers: new Headers() }
  private answerHeaders = new Headers()
  private line = new AbortController()

  open = (method: string, address: string) => Object.assign(this.request, { method, address })
  setRequestHeader = (name: string, value: string) => this.request.headers.set(name, value)
  getResponseHeader = (name: string) => this.answerHeaders.get(name)
  abort = () => {
    this.line.abort()
    this.onabort?.()
  }

  async send(form: PhoneFormData) {
    const { method, address, headers } = this.request
    // Only a throw ends in `onerror`, such as `fetch` without a network. A 404 or 500 is an answer
    // like others and reaches `onload` with its `status`.
    try {
      const body = await form.withBytes()
      // `fetch` tells nothing about an upload's progress, so both steps, 50 and 100 of 100, are
      // reported before the request leaves.
      for (const loaded of [50, 100]) this.upload.onprogress?.({ loaded, total: 100 })
      const response = await fetch(address, { method, headers, body })
      this.status = response.status
      this.answerHeaders = response.headers
      if (this.onprogress) await this.readBitByBit(response)
      else this.responseText = await response.text()
      this.onload?.()
    } catch {
      this.onerror?.()
    }
  }

  private async readBitByBit({ body }: Response) {
    const decoder = new TextDecoder()
    const reader = body?.getReader()
    // Cancelling ends a waiting `read()` with `done`, so the loop stops without a throw. The empty
    // `catch` keeps a failed cancel from becoming an unhandled rejection.
    this.line.signal.addEventListener('abort', () => void reader?.cancel().catch(() => {}))
    for (let read = await reader?.read(); read && !read.done; read = await reader?.read()) {
      // A chunk can end inside a character. With `stream`, the first byte of "é" (C3 A9) is held
      // back until the second arrives.
      this.responseText += decoder.decode(read.value, { stream: true })
      this.onprogress?.()
    }
  }
}

type Part = string | Blob | { name: string; type: string; bytes(): Promise<Uint8Array<ArrayBuffer>> }

/**
 * Taken while the module loads, before `withLocalServer` puts `PhoneFormData` in the global's
 * place, so `withBytes` still builds a form of Node's own kind.
 */
const NodeFormData = FormData

/** A phone's form holds files by their address, which Node's would turn into "[object Object]". */
export class PhoneFormData extends NodeFormData {
  /**
   * A list of pairs, so a name appended twice is sent twice, in the order of the calls.
   */
  private parts: [string, Part][] = []

  append(name: string, part: unknown) {
    this.parts.push([name, part as Part])
    super.append(name, part as string)
  }

  async withBytes() {
    const form = new NodeFormData()
    for (const [name, part] of this.parts) {
      if (typeof part === 'string' || part instanceof Blob) form.append(name, part as string)
      else form.append(name, new Blob([await part.bytes()], { type: part.type }), part.name)
    }
    return form
  }
}
