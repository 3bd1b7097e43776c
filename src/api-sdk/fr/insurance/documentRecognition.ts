import { convertObjectKeysToCamelCase } from '../../core/caseConversion'
import { mutation, query } from '../../core/endpoints'
import { ifMissing, orElse, wholeList, type FieldShapes } from '../../core/shape'
import { createQueryString, type Target } from '../../core/url'

export const DocumentCategory = {
  /** A statement of the public scheme. */
  SsDecompte: 'ss_decompte',
  Invoice: 'invoice',
  Prescription: 'prescription',
  Other: 'other',
  /** A statement of another insurer. */
  MutuelleDecompte: 'mutuelle_decompte',
} as const
export type DocumentCategory = (typeof DocumentCategory)[keyof typeof DocumentCategory]

export interface CareType {
  title: string
  requiredDocuments: { category: DocumentCategory }[]
  guaranteeShortCodes: string[]
}

/** A family of cares, as the member chooses it when sending papers. */
export interface CareTypeHub {
  key: string
  title: string
  emoji: string
  description?: string | null
  careTypes: CareType[]
}

const careTypeHubShape: FieldShapes<CareTypeHub> = {
  key: 'string',
  title: 'string',
  emoji: orElse('string', ''),
  'description?': 'string',
  careTypes: ifMissing(
    [
      {
        title: 'string',
        requiredDocuments: ifMissing(wholeList({ category: 'string' }), []),
        guaranteeShortCodes: ifMissing(['string'], []),
      },
    ],
    [],
  ),
}

/** Which papers a care needs depends on a second insurer and on the link with the public scheme. */
export const useGetAvailableCareTypes = query(
  ({ surco, activeTT }: { surco?: boolean; activeTT?: boolean }) => {
    const flags = createQueryString({ surco: surco || null, active_tt: activeTT || null })
    const get: Target<{ careTypeHubs: CareTypeHub[] }> = {
      text: `/doc_upload_flow/available_care_types?${flags}`,
      ready: true,
    }
    return {
      key: ['getAvailableCareTypes', { surco, activeTT }],
      get,
      shape: { careTypeHubs: [careTypeHubShape] },
    }
  },
)

/** In seconds. */
export const DEFAULT_TIMEOUT = 5

/** Fails with the text "timeout", by which callers tell it from any other failure. */
export const timeoutPromise = (seconds: number) =>
  new Promise<never>((_, reject) => setTimeout(() => reject('timeout'), seconds * 1000))

export interface RecognizedDocument {
  category: DocumentCategory
  /** The finer kind, such as "feuille_de_soins". */
  parsedCategory: string | null
  /** The kind of care, such as "laboratory". */
  subcategory: string | null
  insurerName: string | null
}

interface Recognition {
  fileUpload: { fileUri: string; fileName?: string | null; mimeType?: string | null }
  /** In seconds. */
  timeout?: number
}

export const useRetrieveCategoryFromDocumentMutation = mutation({
  ifLost: 'again',
  send: async ({ fileUpload: { fileUri, fileName, mimeType }, timeout }: Recognition, { rawApi }) => {
    const upload = rawApi.uploadFile('/doc_upload_flow/retrieve_document_category', {
      filePostDataName: 'file',
      fileUri,
      fileName: fileName || fileUri.split('/').pop() || 'undefined_filename',
      mimeType,
    })
    const answer = await Promise.race([upload, timeoutPromise(timeout || DEFAULT_TIMEOUT)])
    return convertObjectKeysToCamelCase<RecognizedDocument>(answer)
  },
})
