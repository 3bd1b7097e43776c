import { mimeTypeOf, safeFileName, UNKNOWN_MIME_TYPE } from './fileNames'
import type { Files, Folder } from './files'
import { pagePrefix } from './pageGlobals'

// The files lie in IndexedDB under their address, so they outlast a reload as a phone's outlast a restart.
const STORE = 'files'

const folderUri = (folder: Folder) => `file:///kivo-${pagePrefix()}${folder}/`
const allOf = (folder: Folder) => IDBKeyRange.bound(folderUri(folder), `${folderUri(folder)}\uffff`)
/** What the browser's pickers give. */
const isPicked = (uri: string) => /^(blob|data):/.test(uri)

let database: Promise<IDBDatabase> | undefined

const open = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('kivo-files')
    request.onupgradeneeded = () => request.result.createObjectStore(STORE)
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => {
      database = undefined
      reject(request.error)
    }
  })

async function ask<Result>(mode: IDBTransactionMode, action: (store: IDBObjectStore) => IDBRequest<Result>) {
  const transaction = (await (database ??= open())).transaction(STORE, mode)
  const request = action(transaction.objectStore(STORE))
  return new Promise<Result>((resolve, reject) => {
    // A full disk shows only here, after the request has succeeded.
    transaction.oncomplete = () => resolve(request.result)
    transaction.onabort = () => reject(transaction.error)
  })
}

/** A blob's address holds its bytes in memory until it is revoked: one for each file, for as long as the file. */
const shown = new Map<string, Promise<string>>()

function stopShowing(uri: string) {
  shown.get(uri)?.then(URL.revokeObjectURL, () => {})
  shown.delete(uri)
}

const blobOf = async (uri: string, type: string | undefined) =>
  new Blob([await files.read(uri)], { type: type ?? UNKNOWN_MIME_TYPE })

export const files: Files = {
  uriOf: (folder, name) => folderUri(folder) + encodeURIComponent(safeFileName(name)),

  exists: async (uri) =>
    isPicked(uri)
      ? fetch(uri).then(Boolean, () => false)
      : (await ask('readonly', (store) => store.count(uri))) > 0,

  size: async (uri) => (await files.read(uri)).length,

  async read(uri) {
    if (isPicked(uri)) return new Uint8Array(await (await fetch(uri)).arrayBuffer())
    const bytes = await ask<Uint8Array<ArrayBuffer> | undefined>('readonly', (store) => store.get(uri))
    if (!bytes) throw new Error('No such local file')
    return bytes
  },

  async write(folder, name, bytes) {
    const uri = files.uriOf(folder, name)
    await ask('readwrite', (store) => store.put(bytes, uri))
    stopShowing(uri)
    return uri
  },

  copy: async (uri, folder, name) => files.write(folder, name, await files.read(uri)),

  async remove(uri) {
    if (isPicked(uri)) return URL.revokeObjectURL(uri)
    await ask('readwrite', (store) => store.delete(uri))
    stopShowing(uri)
  },

  list: async (folder) => (await ask('readonly', (store) => store.getAllKeys(allOf(folder)))).map(String),

  async empty(folder) {
    await ask('readwrite', (store) => store.delete(allOf(folder)))
    for (const uri of shown.keys()) if (uri.startsWith(folderUri(folder))) stopShowing(uri)
  },

  nameInForm: (name) => name,

  async appendToForm(form, field, { fileUri, fileName, mimeType }) {
    form.append(field, await blobOf(fileUri, mimeType || mimeTypeOf(fileName)), fileName)
  },

  async displayUri(uri) {
    if (!uri.startsWith('file:')) return uri
    // The type comes from our own table, which has none that could run a script in this page's origin.
    const address = shown.get(uri) ?? blobOf(uri, mimeTypeOf(uri)).then(URL.createObjectURL)
    shown.set(uri, address)
    return address
  },

  async share({ fileUri, fileName }) {
    const href = await files.displayUri(await files.copy(fileUri, 'cache', fileName))
    Object.assign(document.createElement('a'), { href, download: safeFileName(fileName) }).click()
  },
}
