import type { RequestError } from '@/api-sdk/core'
import type { LocalFile } from '@/platform/files'
import { parseMimeType } from '@/foundation/files'
import type { FileUpload } from '../../papers/uploads/fileUploads'

export interface DocumentPageEntry extends LocalFile {
  status: 'pending' | 'ready to upload'
  /** Its latest attempt, in the list of uploads. */
  attempt?: FileUpload
  /** Why that attempt failed. */
  error?: RequestError
}

type Pages = readonly DocumentPageEntry[]

/** Several pictures go as one PDF. Anything else goes file by file. */
const isJoinable = (pages: Pages) =>
  pages.length > 1 &&
  pages.every(({ fileUri }) => ['image/png', 'image/jpeg'].includes(parseMimeType(fileUri) ?? ''))

export const without = (pages: Pages, gone: readonly LocalFile[]) =>
  pages.filter((page) => !gone.some(({ fileUri }) => fileUri === page.fileUri))

/** What is sent for these pages. Fails as `join` does. */
export async function release(pages: Pages, join: (pages: Pages) => Promise<LocalFile>) {
  const files = isJoinable(pages) ? [await join(pages)] : pages
  return files.map(({ fileUri, fileName, mimeType }): DocumentPageEntry => ({
    fileUri,
    fileName,
    mimeType,
    status: 'ready to upload',
  }))
}

/** `now` is the list of this moment: a page that was picked while the PDF was being made stays. */
export const withReleased = (now: Pages, taken: Pages, released: Pages) => [
  ...released,
  ...without(now, taken),
]
