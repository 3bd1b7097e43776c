import type { LocalFile } from '@/platform/files'
import type { UserDocument } from '@/api-sdk/be/records/document'

/** One slot. It holds a new file or a document that the server already has, never both. */
export interface DocumentState {
  /** "done" once it has gone out with a request: it can't change any more. */
  status: 'empty' | 'picked' | 'done'
  localFile?: LocalFile
  userDocument?: UserDocument
}

export const EMPTY_SLOT: DocumentState = { status: 'empty' }
