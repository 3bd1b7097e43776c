import { Directory, File, Paths } from 'expo-file-system'
import { formFileName, mimeTypeOf, safeFileName, UNKNOWN_MIME_TYPE } from './fileNames'
import { lockGate } from './lockGate'

/** "uploads" lasts until it is deleted. The others are emptied at each start, and when space runs short. */
export type Folder = 'uploads' | 'downloads' | 'cache'

/** A file on the phone, from the member's choice until it is sent or shared. */
export interface LocalFile {
  /** A local address. */
  fileUri: string
  /** A picture from the camera has none. */
  fileName?: string | null
  /** When absent, that of the name's extension. */
  mimeType?: string | null
}

/** One that is ready to leave the app. */
export type NamedFile = LocalFile & { fileName: string }

/** Local files by address: one that this interface or a picker gave. An address may be stored for later. */
export interface Files {
  /** Where `write` and `copy` put a file of this name. Names are made safe, so they may come from outside. */
  uriOf(folder: Folder, name: string): string
  exists(uri: string): Promise<boolean>
  /** In bytes. */
  size(uri: string): Promise<number>
  read(uri: string): Promise<Uint8Array<ArrayBuffer>>
  /** Replaces a file of the same name, and gives the address. */
  write(folder: Folder, name: string, bytes: Uint8Array): Promise<string>
  copy(uri: string, folder: Folder, name: string): Promise<string>
  /** A missing file is no error. */
  remove(uri: string): Promise<void>
  /** The addresses of the folder's files. */
  list(folder: Folder): Promise<string[]>
  empty(folder: Folder): Promise<void>
  /** How a form writes a file's name here. */
  nameInForm(name: string): string
  /** Adds the file as one part of a multipart form, for `fetch` as well as `XMLHttpRequest`. */
  appendToForm(form: FormData, field: string, file: NamedFile): Promise<void>
  /** An address that an image, a frame or a player can show. Not to be stored. Other addresses pass through. */
  displayUri(uri: string): Promise<string>
  /** Opens the share sheet; a browser saves the file. */
  share(file: NamedFile): Promise<void>
}

const directory = (folder: Folder) =>
  new Directory(folder === 'uploads' ? Paths.document : Paths.cache, `kivo-${folder}`)

/** The kits write here. We remove each such file once it is read, but the app may be ended before that. */
const KIT_FOLDERS = ['Camera', 'ImagePicker', 'DocumentPicker', 'ImageManipulator', 'Audio', 'ExpoAudio']

const fileIn = (folder: Folder, name: string) => new File(directory(folder), safeFileName(name))

/** iOS moves the app's folders at each update, so a stored address only tells the folder and the name. */
function locate(uri: string) {
  const [, folder, name = ''] = /\/kivo-(uploads|downloads|cache)\/([^/]+)$/.exec(uri) ?? []
  if (folder) return fileIn(folder as Folder, decodeURIComponent(name))
  return new File(uri.startsWith('/') ? `file://${uri}` : uri)
}

function existing(uri: string) {
  const file = locate(uri)
  if (!file.exists) throw new Error('No such local file')
  return file
}

function destination(folder: Folder, name: string) {
  directory(folder).create({ intermediates: true, idempotent: true })
  return fileIn(folder, name)
}

export const files: Files = {
  uriOf: (folder, name) => fileIn(folder, name).uri,
  exists: async (uri) => locate(uri).exists,
  size: async (uri) => existing(uri).size,
  read: async (uri) => existing(uri).bytes(),

  async write(folder, name, bytes) {
    const file = destination(folder, name)
    file.create({ overwrite: true })
    file.write(bytes)
    return file.uri
  },

  async copy(uri, folder, name) {
    const [source, copy] = [existing(uri), destination(folder, name)]
    if (source.uri !== copy.uri) await source.copy(copy, { overwrite: true })
    return copy.uri
  },

  async remove(uri) {
    const file = locate(uri)
    if (file.exists) file.delete()
  },

  list: async (folder) => (directory(folder).exists ? directory(folder).list() : []).map(({ uri }) => uri),

  async empty(folder) {
    const ofKits = folder === 'cache' ? KIT_FOLDERS.map((name) => new Directory(Paths.cache, name)) : []
    // The folder itself stays: on iOS it carries the mark that keeps it out of backups.
    for (const one of [directory(folder), ...ofKits])
      if (one.exists) for (const item of one.list()) item.delete()
  },

  nameInForm: formFileName,

  async appendToForm(form, field, { fileUri, fileName, mimeType }) {
    const file = existing(fileUri)
    const part = {
      uri: file.uri,
      name: formFileName(fileName),
      type: mimeType || mimeTypeOf(fileName) || UNKNOWN_MIME_TYPE,
    }
    // XMLHttpRequest hands the part's listed fields to native code; fetch asks for its bytes instead.
    form.append(field, Object.defineProperty(part, 'bytes', { value: () => file.bytes() }) as unknown as Blob)
  },

  displayUri: async (uri) => (/^(file:|\/)/.test(uri) ? locate(uri).uri : uri),

  async share({ fileUri, fileName, mimeType }) {
    const { shareAsync } = await import('expo-sharing')
    // The sheet offers a file under the name that it has on the disk.
    const copy = await files.copy(fileUri, 'cache', fileName)
    // A download may have come first, and the sheet would lie above the lock.
    await lockGate.opened()
    await shareAsync(copy, { mimeType: mimeType || mimeTypeOf(fileName), dialogTitle: fileName })
  },
}
