import type { Api } from '@/api-sdk/core/http/Api'
import { send } from '@/api-sdk/core/http/executeHttpRequest'
import { saveDownload } from '@/api-sdk/core/http/files'
import { extensionOf } from '@/platform/fileNames'
import { fileExists } from '@/foundation/files'
import { onSignOut } from '@/foundation/signOut'

/** The preview and the share button use one download. */
const downloads = new Map<string, Promise<string>>()
onSignOut(() => downloads.clear())

async function download(api: Api, uri: string, mimeType?: string | null) {
  const extension = extensionOf(mimeType ?? '')
  const root = [api.apiHost, '/api'].find((root) => uri.startsWith(`${root}/`)) ?? ''
  const path = uri.slice(root.length)
  if (path.startsWith('/')) return api.fileDownload(path, {}, extension)
  // The member's token goes to our own server alone.
  const save = saveDownload(extension, api.authHelpers.watchSession())
  return send(uri, save, { method: 'GET', credentials: 'omit' })
}

/** For another try at a document that could not be read: the next copy is a new one. */
export const forgetCopy = (uri: string) => void downloads.delete(uri)

/** The local address of a document. `uri` is a local one already, a web address, or a path of the API. */
export async function localCopy(api: Api, uri: string, mimeType?: string | null): Promise<string> {
  if (!/^(https?:)?\//.test(uri)) return uri
  const known = downloads.get(uri)
  if (known) {
    const copy = await known
    // The system empties the folder when it runs short of space.
    if (await fileExists(copy)) return copy
  }
  const started = download(api, uri, mimeType)
  downloads.set(uri, started)
  started.catch(() => downloads.get(uri) === started && downloads.delete(uri))
  return started
}
