import type { RequestError } from '@/api-sdk/core'

const DUPLICATE_DOCUMENT_ERROR_CODE = 322

/** `document_id` names the document that is on file. */
export type DuplicateError = RequestError & { document_id: number }

/** The server holds a document with the same content already. */
export const isDuplicate = (error: unknown): error is DuplicateError =>
  (error as RequestError | null | undefined)?.kivocode === DUPLICATE_DOCUMENT_ERROR_CODE
