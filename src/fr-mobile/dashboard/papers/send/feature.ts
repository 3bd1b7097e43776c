import type { Id } from '@/api-sdk/core'
import type { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import type { PrevoyanceDocumentType, PrevoyanceEventType } from '@/api-sdk/fr/enums/prevoyance'
import type { LocalFile, NamedFile } from '@/platform/files'
import type { Feature } from '@/shared/common-mobile/app/feature'
import type { CallbacksKey } from '@/shared/common-mobile/navigation/callbacks'
import type { ChosenPaper } from '../uploads/prepareUpload'
import type { UploadCallbacks, UploadSettings } from '../uploads/useStartUpload'
import type { Sources } from './sources'

export type OnDocumentPicked = (file: LocalFile, source: Sources) => void

export interface ScannerSettings {
  /** A picture can be turned and cropped before it is handed on. */
  documentScanEnabled?: boolean
  cameraFrontEnabled?: boolean
  /** The pages that the document has already. */
  documentCounts?: number
}

export interface ScannerParams extends ScannerSettings {
  callbacks: CallbacksKey<{ onDocumentPicked: OnDocumentPicked }>
}

export interface HandedOverFile extends LocalFile {
  documentType: InsuranceDocumentTypes
  documentVariant?: string
}

interface Callbacks extends UploadCallbacks {
  /** Gets the file, and nothing else happens: the picker stays open until the caller navigates. */
  handleUpload?(file: HandedOverFile, source: Sources): unknown
}

export interface UploadDocumentParams extends UploadSettings, ScannerSettings {
  callbacks?: CallbacksKey<Callbacks>
  documentVariant?: string
  skipUploadPreview?: boolean
  showDocumentTypeChooser?: boolean
  /** Of the document to which a page is added. */
  documentSource?: Sources
}

interface PrevoyanceDocuments {
  prevoyanceEventId: Id
  prevoyanceEventType: PrevoyanceEventType
  documentType: PrevoyanceDocumentType
  /** Newest first. */
  selectedDocuments?: NamedFile[]
}

interface Routes {
  UploadDocument: UploadDocumentParams | undefined
  DocumentScannerModal: ScannerParams
  UploadPreview: UploadDocumentParams & ChosenPaper
  /** With what the refused paper was sent for, so that another one goes there too. */
  UploadedDuplicate: { originalDocumentId?: Id } & UploadDocumentParams
  PrevoyanceDocumentSelection: PrevoyanceDocuments
  PrevoyanceDocumentUpload: PrevoyanceDocuments
}

/** Nobody is led to the picker that is open below for another caller or, without one, for another claim or person. */
const getId = (params: Partial<UploadDocumentParams | ScannerParams> | undefined) =>
  params?.callbacks?.id ?? JSON.stringify(params ?? {})

/** The files chosen for one paper of a work stoppage mustn't go with another. */
const papersId = ({ prevoyanceEventId, documentType }: PrevoyanceDocuments) =>
  `${prevoyanceEventId} ${documentType}`

export const documentUpload: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    UploadDocument: { load: () => import('./UploadDocumentScreen'), getId },
    DocumentScannerModal: { load: () => import('./DocumentScannerScreen'), getId },
    // A paper that isn't sent yet keeps its page when another is chosen.
    UploadPreview: { load: () => import('./UploadPreviewScreen'), getId: ({ fileUri }) => fileUri },
    UploadedDuplicate: () => import('./UploadedDuplicateScreen'),
    PrevoyanceDocumentSelection: {
      load: () => import('./PrevoyanceDocumentSelectionScreen'),
      getId: papersId,
    },
    PrevoyanceDocumentUpload: { load: () => import('./PrevoyanceDocumentUploadScreen'), getId: papersId },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
