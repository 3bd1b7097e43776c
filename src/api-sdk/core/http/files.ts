import { extensionOf, safeFileName } from '@/platform/fileNames'
import { files, type NamedFile } from '@/platform/files'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { NetworkError, SessionEndedError, UnexpectedAnswerError } from '../errors'
import { isPage } from './executeHttpRequest'
import type { Reader } from './transport'

/** A file as it stands in a form. */
export interface FilePart extends NamedFile {
  /** The name of the form's field. */
  filePostDataName: string
}

export type FormFields = Record<string, string | number | boolean | null | undefined>

/** Each part bears its file's name. Photos often share one, and the server keeps one file a name. */
export function toParts(uploads: NamedFile[]): FilePart[] {
  const taken = new Set<string>()
  return uploads.map((file) => {
    const ownName = files.nameInForm(file.fileName)
    let name = ownName
    for (let count = 2; taken.has(name); count++) name = `${count}-${ownName}`
    taken.add(name)
    return { ...file, filePostDataName: name }
  })
}

/** Quotes and line breaks would end the part's header early. */
const forHeader = (name: string) => name.replace(/["\r\n]/g, '')

const isFile = (part: FilePart | FormFields): part is FilePart => 'fileUri' in part

/** Files and fields, in the order given. An unset field is left out: a phone would send the word "undefined". */
export async function createForm(parts: readonly (FilePart | FormFields)[]) {
  const form = new FormData()
  for (const part of parts) {
    if (isFile(part)) {
      const { filePostDataName, ...file } = part
      const fileName = forHeader(file.fileName)
      await files.appendToForm(form, forHeader(filePostDataName), { ...file, fileName })
    } else {
      for (const [name, value] of Object.entries(part))
        if (value !== undefined && value !== null) form.append(name, String(value))
    }
  }
  return form
}

/** Each download is a file of its own: under one name, a family's documents would replace each other. */
function downloadName(name: string | undefined, contentType: string) {
  const id = generateStringIdentifier()
  if (name && !/^\.?\w{1,6}$/.test(name)) return `${id}-${safeFileName(name).slice(-80)}`
  const extension = name?.replace('.', '') || extensionOf(contentType.replace(/\s*;.*/, ''))
  return extension ? `${id}.${extension}` : id
}

/** Piece by piece, since a slow download isn't a silent line. */
async function readBytes({ body }: Response, onSignOfLife: () => void) {
  const reader = body?.getReader()
  const pieces: Uint8Array[] = []
  for (let next = await reader?.read(); next && !next.done; next = await reader?.read()) {
    onSignOfLife()
    pieces.push(next.value)
  }
  const bytes = new Uint8Array(pieces.reduce((sum, { length }) => sum + length, 0))
  let start = 0
  for (const piece of pieces) {
    bytes.set(piece, start)
    start += piece.length
  }
  return bytes
}

/** The reader of a download, which gives the address of a local file. */
export const saveDownload =
  (name: string | undefined, hasSessionEnded: () => boolean): Reader<string> =>
  async (response, onSignOfLife) => {
    const bytes = await readBytes(response, onSignOfLife).catch(() => Promise.reject(new NetworkError()))
    // A gateway's page would be kept, shown and shared as the document.
    if (!bytes.length || isPage(response)) throw new UnexpectedAnswerError(['no file'])
    const type = response.headers.get('content-type') ?? ''
    const uri = await files.write('downloads', downloadName(name, type), bytes)
    if (!hasSessionEnded()) return uri
    await files.remove(uri)
    throw new SessionEndedError()
  }
