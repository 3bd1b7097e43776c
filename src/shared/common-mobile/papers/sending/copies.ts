import { extensionOf } from '@/platform/fileNames'
import { files, type LocalFile } from '@/platform/files'
import { pictures } from '@/platform/pictures'
import { getFileExtension, parseFileNameFromUri, parseMimeType } from '@/foundation/files'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { Logger } from '@/foundation/logger'
import { onSignOut } from '@/foundation/signOut'

/** Of the documents on their way to the server. Another owner of copies names its own, and removes them itself. */
const PREFIX = 'doc_'

/** Somebody may still be working with these, although no list names them. */
const madeSinceStart = new Set<string>()
onSignOut(() => madeSinceStart.clear())

/** Previews tell a file's kind by its extension, and "Facture 12.03" has none that helps. */
export function extensionFor({ fileUri, fileName, mimeType }: LocalFile) {
  const telling = [fileName ?? '', fileUri].find(parseMimeType)
  if (telling) return getFileExtension(telling)
  return extensionOf(mimeType ?? '') ?? getFileExtension(fileName || fileUri).slice(0, 10)
}

/** A picker's file may vanish at any time. The copy lasts, and its name tells nothing about the member. */
export async function copyForUpload(file: LocalFile, { convertToJpeg = false, prefix = PREFIX } = {}) {
  const id = generateStringIdentifier()
  const converts = convertToJpeg && !!file.mimeType?.includes('image')
  const extension = converts ? 'jpg' : extensionFor(file)
  const fileName = prefix + id + (extension && `.${extension}`)
  madeSinceStart.add(fileName)
  const fileUri = converts
    ? await files.write('uploads', fileName, await pictures.toJpeg(file.fileUri, 1))
    : await files.copy(file.fileUri, 'uploads', fileName)
  return { id, fileUri, fileName }
}

/** Never fails: a copy that stays is swept after the next start. */
export const removeCopy = (fileUri: string) =>
  files.remove(fileUri).catch((error) => Logger.warn('Could not delete the copy of an upload', { error }))

/** All of them or none: with a page or a paper less, it would be another request. */
export async function copyAllForUpload(given: readonly LocalFile[]) {
  const copies: Awaited<ReturnType<typeof copyForUpload>>[] = []
  try {
    for (const file of given) copies.push(await copyForUpload(file))
    return copies
  } catch (error) {
    await Promise.all(copies.map(({ fileUri }) => removeCopy(fileUri)))
    throw error
  }
}

/** Deletes all copies of one owner. */
export async function removeCopiesOf(prefix: string) {
  const uris = await files.list('uploads').catch(() => [])
  await Promise.all(uris.filter((uri) => parseFileNameFromUri(uri).startsWith(prefix)).map(removeCopy))
}

/** Deletes the copies of earlier runs, except the given ones. */
export async function removeLeftoverCopies(stillNeeded: string[]) {
  // By name: iOS moves the folder at each update.
  const needed = new Set(stillNeeded.map(parseFileNameFromUri))
  for (const uri of await files.list('uploads').catch(() => [])) {
    const name = parseFileNameFromUri(uri)
    if (name.startsWith(PREFIX) && !needed.has(name) && !madeSinceStart.has(name)) await removeCopy(uri)
  }
}
