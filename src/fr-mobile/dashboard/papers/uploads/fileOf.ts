import type { NamedFile } from '@/platform/files'
import { fileExists } from '@/foundation/files'
import { onSignOut } from '@/foundation/signOut'
import type { FileUpload } from './fileUploads'

/** By the entry's id. The phone may drop them, and the same pages give the same file again. */
const joined = new Map<string, NamedFile>()
onSignOut(() => joined.clear())

/** The paper as it leaves: several pages become one file. Fails as `toOneFile` does. */
export async function fileOf(entry: FileUpload): Promise<NamedFile> {
  const { id, pages } = entry
  if (!pages) return entry
  const former = joined.get(id)
  if (former && (await fileExists(former.fileUri))) return former
  const { toOneFile } = await import('@/shared/common-mobile/papers/sending/toOneFile')
  const file = await toOneFile(pages)
  joined.set(id, file)
  return file
}
