import { extensionOf, mimeTypeOf } from '@/platform/fileNames'
import { files, type LocalFile } from '@/platform/files'

/** The last segment of an address or a path. */
export function parseFileNameFromUri(uri: string) {
  // In a bare name, as "Facture #2 100%.pdf", these signs mean nothing.
  if (!/^\w+:\/\//.test(uri)) return uri.split('/').pop() ?? ''
  const name = uri.replace(/[?#].*/, '').replace(/.*\//, '')
  try {
    return decodeURIComponent(name).replace(/.*\//, '')
  } catch {
    return name
  }
}

/** Of a name or an address, as it is written there. Empty when there is none. */
export function getFileExtension(nameOrUri: string, { withDot = false } = {}) {
  const extension = /\.\w+$/.exec(parseFileNameFromUri(nameOrUri))?.[0] ?? ''
  return withDot ? extension : extension.slice(1)
}

/** Null when the extension doesn't tell. */
export const parseMimeType = (nameOrUri: string) => mimeTypeOf(parseFileNameFromUri(nameOrUri)) ?? null

/** A plain yes or no, also for an address that makes no sense. */
export const fileExists = (uri: string) => files.exists(uri).catch(() => false)

export const withExtension = (name: string, extension: string) =>
  extension ? `${name}.${extension.replace(/^\./, '')}` : name

/** `fileName` may be a title, as "Attestation 01/2025": other apps need the file's extension to open it. */
export function shareDocumentCommon({ fileUri, fileName, mimeType }: LocalFile) {
  const name = fileName?.replace(/[/\\]/g, '-') || parseFileNameFromUri(fileUri)
  // Some servers send every download as mere bytes, and its copy then has no extension either.
  const ownExtension = parseMimeType(fileUri) ? getFileExtension(fileUri) : extensionOf(mimeType ?? '')
  const extension = mimeTypeOf(name) ? '' : (ownExtension ?? '')
  return files.share({ fileUri, fileName: withExtension(name, extension), mimeType })
}
