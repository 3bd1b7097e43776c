// What the member has given and answered so far.
import type { Id } from '@/api-sdk/core'
import type {
  CareTypeHub,
  DocumentCategory,
  RecognizedDocument,
} from '@/api-sdk/fr/insurance/documentRecognition'
import type { LocalFile } from '@/platform/files'
import { parseFileNameFromUri, parseMimeType } from '@/foundation/files'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { newPaper, type Paper } from '../pages/paper'
import type { Sources } from '../send/sources'

export interface RequestPaper extends Paper {
  /** Its kind, and a number where there are several. */
  title: string
  category: DocumentCategory
}

export interface CareRequest {
  /** By which the uploads know it, through all tries. */
  key: string
  /** The pages of the first document. */
  previewedDocs: LocalFile[]
  documentSource?: Sources
  /** Those pages as one file, until they change. */
  firstUploadedFile?: LocalFile
  /** What the server made of that file; nothing when it couldn't say. */
  reading?: RecognizedDocument
  /** The first document among the papers. */
  firstSlot?: string
  selectedCategory?: DocumentCategory
  insurerName?: string | null
  selectedCareType?: CareTypeHub
  /** An insurance profile's id. */
  selectedBeneficiaryId?: number
  papers: readonly RequestPaper[]
  /** Set by the first attempt to send. Every later one goes into the same group. */
  documentGroupId?: Id
  isSending?: boolean
}

export const newRequest = (): CareRequest => ({
  key: generateStringIdentifier(),
  previewedDocs: [],
  papers: [],
})

/** A photo or a scan comes without name and type. */
export const toPage = ({ fileUri, fileName, mimeType }: LocalFile): LocalFile => ({
  fileUri,
  fileName: fileName || parseFileNameFromUri(fileUri),
  mimeType: mimeType || parseMimeType(fileUri),
})

const isAmong = (pages: readonly LocalFile[], page: LocalFile | undefined) =>
  pages.some(({ fileUri }) => fileUri === page?.fileUri)

const withPages = (request: CareRequest, previewedDocs: LocalFile[]): CareRequest => ({
  ...request,
  previewedDocs,
  firstUploadedFile: undefined,
})

export const withPage = (request: CareRequest, page: LocalFile) =>
  isAmong(request.previewedDocs, page) ? request : withPages(request, [...request.previewedDocs, page])

export const withoutPage = (request: CareRequest, fileUri: string) =>
  withPages(
    request,
    request.previewedDocs.filter((page) => page.fileUri !== fileUri),
  )

function freeTitle({ papers }: CareRequest, wanted: string) {
  let title = wanted
  for (let copy = 2; papers.some((paper) => paper.title === title); copy++) title = `${wanted} ${copy}`
  return title
}

/** A second document of a kind takes a number: it never replaces the first. */
export function withDocument(
  request: CareRequest,
  pages: LocalFile[],
  category: DocumentCategory,
  name: string,
): CareRequest {
  if (request.papers.some((paper) => isAmong(paper.pages, pages[0]))) return request
  const paper = { ...newPaper(pages), title: freeTitle(request, name), category }
  return { ...request, papers: [...request.papers, paper] }
}

export const withoutDocument = (request: CareRequest, slot: string | undefined): CareRequest => ({
  ...request,
  firstSlot: slot === request.firstSlot ? undefined : request.firstSlot,
  papers: request.papers.filter((paper) => paper.slot !== slot),
})

/** Files the first document under its kind, in place of its earlier version. The other documents stay. */
export function withCategory(request: CareRequest, category: DocumentCategory, name: string): CareRequest {
  const { firstUploadedFile: file, previewedDocs } = request
  const others = withoutDocument(request, request.firstSlot)
  const first = { ...newPaper(previewedDocs), title: freeTitle(others, name), category, file }
  return {
    ...others,
    papers: [...others.papers, first],
    firstSlot: first.slot,
    selectedCategory: category,
  }
}

/** A page was added to a document, or taken out. The member may still go back to the first one's pages. */
export function withChangedPages(request: CareRequest, slot: string, pages: LocalFile[]): CareRequest {
  const changed = newPaper(pages)
  const papers = request.papers.map((paper) =>
    paper.slot === slot ? { ...changed, title: paper.title, category: paper.category } : paper,
  )
  return slot === request.firstSlot
    ? { ...withPages(request, pages), papers, firstSlot: changed.slot }
    : { ...request, papers }
}

/** We had all of its papers from elsewhere: the request went when it turned out to be empty. */
export const isNotMade = ({ papers, documentGroupId }: CareRequest) =>
  !documentGroupId && papers.length > 0 && papers.every(({ refusal }) => isDuplicate(refusal))
