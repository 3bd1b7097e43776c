// What the member has given and answered so far.
import type { Id } from '@/api-sdk/core'
import type {
  CareTypeHub,
  DocumentCategory,
  RecognizedDocument,
} from '@/api-sdk/fr/insurance/documentRecognition'
import type { LocalFile } from '@/platform/files'
import { parseFileNameFromUri, parseMimeType } from '@/foundation/files'
import { UploadStatus, type DocumentsByTitle, type LoadedDocument } from '../custom-upload/loadedDocuments'
import type { Sources } from '../send/sources'

/** One file, and the pages that it was made of. */
export type Paper = LocalFile & Pick<LoadedDocument, 'pages'>

export interface CareRequest {
  /** The pages of the first document. */
  previewedDocs: LocalFile[]
  documentSource?: Sources
  /** Those pages as one file, until they change. */
  firstUploadedFile?: Paper
  /** What the server made of that file; nothing when it couldn't say. */
  reading?: RecognizedDocument
  /** The first document's key in `loadedDocs`. */
  docTitle?: string
  selectedCategory?: DocumentCategory
  insurerName?: string | null
  selectedCareType?: CareTypeHub
  /** An insurance profile's id. */
  selectedBeneficiaryId?: number
  loadedDocs: DocumentsByTitle
  /** Set by the first attempt to send. Every later one goes into the same group. */
  documentGroupId?: Id
  isSending?: boolean
  /** By file: its latest entry in the list of uploads. */
  uploadIds: Record<string, string>
  /** The files that the server already had from elsewhere. */
  duplicateUris: string[]
}

export const emptyRequest: CareRequest = {
  previewedDocs: [],
  loadedDocs: {},
  uploadIds: {},
  duplicateUris: [],
}

export const documentsOf = ({ loadedDocs }: CareRequest) => Object.values(loadedDocs)

export const duplicatesOf = (request: CareRequest) =>
  documentsOf(request).filter(({ fileUri }) => request.duplicateUris.includes(fileUri))

/** We had all of its papers from elsewhere: the request went when it turned out to be empty. */
export const isNotMade = (request: CareRequest) =>
  duplicatesOf(request).length > 0 && !request.documentGroupId

export const isSent = ({ uploadStatus }: LoadedDocument) => uploadStatus === UploadStatus.Success
export const isAllSent = (request: CareRequest) =>
  documentsOf(request).length > 0 && documentsOf(request).every(isSent)
export const wasTried = ({ uploadStatus }: LoadedDocument) => uploadStatus !== UploadStatus.NotUploaded

/** A photo or a scan comes without name and type. */
export const toPage = ({ fileUri, fileName, mimeType }: LocalFile): LocalFile => ({
  fileUri,
  fileName: fileName || parseFileNameFromUri(fileUri),
  mimeType: mimeType || parseMimeType(fileUri),
})

export const toPaper = (file: LocalFile, pages = [file]): Paper => ({
  ...file,
  pages: pages.map(({ fileUri }) => ({ fileUri })),
})

export function withPage(request: CareRequest, page: LocalFile): CareRequest {
  if (request.previewedDocs.some(({ fileUri }) => fileUri === page.fileUri)) return request
  return { ...request, previewedDocs: [...request.previewedDocs, page], firstUploadedFile: undefined }
}

function freeTitle({ loadedDocs }: CareRequest, wanted: string) {
  let title = wanted
  for (let copy = 2; title in loadedDocs; copy++) title = `${wanted} ${copy}`
  return title
}

/** A second document of a kind takes a number: it never replaces the first. */
export function withDocument(request: CareRequest, paper: Paper, category: DocumentCategory, name: string) {
  if (documentsOf(request).some(({ fileUri }) => fileUri === paper.fileUri)) return request
  const title = freeTitle(request, name)
  const document: LoadedDocument = { ...paper, title, category, uploadStatus: UploadStatus.NotUploaded }
  return { ...request, loadedDocs: { ...request.loadedDocs, [title]: document } }
}

export function withoutDocument(request: CareRequest, title: string | undefined): CareRequest {
  const kept = Object.entries(request.loadedDocs).filter(([key]) => key !== title)
  const docTitle = title === request.docTitle ? undefined : request.docTitle
  return { ...request, docTitle, loadedDocs: Object.fromEntries(kept) }
}

/** Files the first document under its kind, in place of its earlier version. The other documents stay. */
export function withCategory(request: CareRequest, category: DocumentCategory, name: string): CareRequest {
  if (!request.firstUploadedFile) return request
  const others = withoutDocument(request, request.docTitle)
  const filed = withDocument(others, request.firstUploadedFile, category, name)
  return { ...filed, docTitle: freeTitle(others, name), selectedCategory: category }
}
