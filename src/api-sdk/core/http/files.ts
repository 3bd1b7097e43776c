import { extensionOf, safeFileName } from '@/platform/fileNames'
import { files, type LocalFile } from '@/platform/files'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { NetworkError, SessionEndedError } from '../errors'

export interface UploadedFile extends LocalFile {
  /** The name of the form's field. */
  filePostDataName: string
}

export type FormFields = Record<string, string | number | boolean | null | undefined>

/** Quotes and line breaks would end the part's header early. */
const forHeader = (name: string) => name.replace(/["\r\n]/g, '')

/** The files, then the fields. An unset field is left out: a phone would send the word "undefined". */
export async function createForm(uploads: UploadedFile[], fields: FormFields = {}) {
  const form = new FormData()
  for (const { filePostDataName, ...file } of uploads) {
    await files.appendToForm(form, forHeader(filePostDataName), {
      ...file,
      fileName: forHeader(file.fileName),
    })
  }
  for (const [name, value] of Object.entries(fields)) {
    if (value !== undefined && value !== null) form.append(name, String(value))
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

export async function saveDownload(
  response: Response,
  name: string | undefined,
  hasSessionEnded: () => boolean,
) {
  const buffer = await response.arrayBuffer().catch(() => Promise.reject(new NetworkError()))
  const bytes = new Uint8Array(buffer)
  const uri = await files.write(
    'downloads',
    downloadName(name, response.headers.get('content-type') ?? ''),
    bytes,
  )
  if (!hasSessionEnded()) return uri
  await files.remove(uri)
  throw new SessionEndedError()
}
