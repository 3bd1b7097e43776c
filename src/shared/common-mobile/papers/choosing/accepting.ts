import { extensionOf, safeFileName } from '@/platform/fileNames'
import { files, type LocalFile } from '@/platform/files'
import type { Chosen } from '@/platform/pickers'
import { pictures } from '@/platform/pictures'
import type { PictureEdit } from '@/platform/pictureSize'
import { parseMimeType } from '@/foundation/files'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { MAX_FILE_MEGABYTES, RefusedFileError } from '../sending/checkFile'

export const DocumentTypes = { images: 'image/*', pdf: 'application/pdf' } as const
export type DocumentTypes = (typeof DocumentTypes)[keyof typeof DocumentTypes]
export const IMAGES_AND_PDF = [DocumentTypes.images, DocumentTypes.pdf]

const compressImageMaxWidth = 2048
const JPEG_QUALITY = 0.8

/** How each kind of file begins. A name proves nothing, and a chooser's filter can be switched off. */
const SIGNATURES = Object.entries({
  'image/jpeg': /^\xff\xd8\xff/,
  'image/png': /^\x89PNG/,
  'image/gif': /^GIF8/,
  'image/webp': /^RIFF.{4}WEBP/s,
  'image/heic': /^.{4}ftyp(hei[cx]|m[is]f1)/s,
  'application/pdf': /%PDF-/,
})

function kindOf(bytes: Uint8Array) {
  const beginning = String.fromCharCode(...bytes.subarray(0, 1024))
  return SIGNATURES.find(([, signature]) => signature.test(beginning))?.[0]
}

/** In the app's cache, which sign-out empties, under the extension of its kind. */
const keep = (bytes: Uint8Array, mimeType: string) =>
  files.write('cache', `${generateStringIdentifier()}.${extensionOf(mimeType)}`, bytes)

/** A file that stays behind goes with the cache. */
export const discard = (uri: string) => files.remove(uri).catch(() => {})

/** Safe to show and to send, and with the extension of what the file really is. */
function nameFor(name: string | undefined, mimeType: string) {
  if (!name) return undefined
  const safe = safeFileName(name)
  const claimed = parseMimeType(safe)
  if (claimed === mimeType) return safe
  return `${claimed ? safe.replace(/\.\w+$/, '') : safe}.${extensionOf(mimeType)}`
}

function checkNotEmpty({ size }: Chosen) {
  if (size === 0) throw new RefusedFileError('empty')
}

function checkSize({ size }: Chosen) {
  if (size > MAX_FILE_MEGABYTES * 1024 * 1024) throw new RefusedFileError('tooLarge')
}

/** A new file: upright, light enough to send, and without the place where the picture was taken. */
export const keepPicture = async (uri: string, edit?: PictureEdit) =>
  keep(await pictures.toJpeg(uri, JPEG_QUALITY, { ...edit, maxWidth: compressImageMaxWidth }), 'image/jpeg')

/** However large: a phone's best photos pass the limit, and what is sent of them is small. */
export async function acceptPhoto(photo: Chosen): Promise<LocalFile> {
  checkNotEmpty(photo)
  const fileUri = await keepPicture(photo.uri).catch(() => Promise.reject(new RefusedFileError('wrongKind')))
  return { fileUri, fileName: nameFor(photo.name, 'image/jpeg'), mimeType: 'image/jpeg' }
}

/** One that was cut short begins like a whole one. */
async function checkPicture(uri: string, mimeType: string) {
  if (!mimeType.startsWith('image/')) return
  await pictures.toJpeg(uri, 0, { maxSide: 1 }).catch(() => Promise.reject(new RefusedFileError('wrongKind')))
}

/** Keeps the bytes as they are, unless few could read them. */
export async function acceptDocument(file: Chosen, accepted: readonly DocumentTypes[]): Promise<LocalFile> {
  checkNotEmpty(file)
  checkSize(file)
  const bytes = await files.read(file.uri)
  const mimeType = kindOf(bytes)
  if (!mimeType || !accepted.some((type) => mimeType.startsWith(type.replace('*', ''))))
    throw new RefusedFileError('wrongKind')
  const keepAsItIs = async () => ({
    fileUri: await keep(bytes, mimeType),
    fileName: nameFor(file.name, mimeType),
    mimeType,
  })
  // Doctors look at it in a browser, and few of those know an iPhone's own kind. Ours may not either.
  if (mimeType === 'image/heic') return acceptPhoto(file).catch(keepAsItIs)
  await checkPicture(file.uri, mimeType)
  return keepAsItIs()
}
