import { authHelpers, SessionEndedError } from '@/api-sdk/core'
import { files, type LocalFile, type NamedFile } from '@/platform/files'
import { joinPages } from '@/platform/joinPages'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { checkFile } from './checkFile'

type Options = Parameters<typeof joinPages>[1]

async function join(pages: readonly LocalFile[], options?: Options): Promise<NamedFile> {
  const hasSessionEnded = authHelpers.watchSession()
  const bytes = await joinPages(
    pages.map(({ fileUri }) => fileUri),
    options,
  )
  if (hasSessionEnded()) throw new SessionEndedError()
  const fileUri = await files.write('cache', `document-${generateStringIdentifier()}.pdf`, bytes)
  const name = pages[0]?.fileName?.replace(/\.\w+$/, '') || 'document'
  return { fileUri, fileName: `${name}.pdf`, mimeType: 'application/pdf' }
}

/**
 * A paper as it is sent. One page stays as it is; several, photos and PDFs alike, become a PDF that holds them all. Fails as
 * `joinPages` does, which names the page, or as `checkFile`: the PDF may be too large although each page isn't.
 */
export async function toOneFile<Page extends LocalFile>(
  pages: readonly Page[],
  options?: Options,
): Promise<Page | NamedFile> {
  const file = pages.length === 1 ? pages[0]! : await join(pages, options)
  await checkFile(file, { isJoined: pages.length > 1 })
  return file
}
