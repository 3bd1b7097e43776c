import { orElse, wholeList, type FieldShapes } from '../../core/shape'

export const OtherReimbursementReason = { MutualityListing: 'mutuality_listing' } as const
export type OtherReimbursementReason =
  (typeof OtherReimbursementReason)[keyof typeof OtherReimbursementReason]

/** A paper that a reason asks for. */
export interface DocumentToUpload {
  documentClassType: 'invoice' | 'prescription' | 'mutuality_document'
  /** The dental form, the imagery and the quote all have the class "prescription": this tells them apart. */
  documentType: string
  isMandatory: boolean
}

/** What a care can have been for. */
export interface ReimbursementReasonItem {
  /** It is sent as the request's care act type. */
  reason: string
  /** One of the cover's categories. */
  category: string
  emoji: string
  documentsToUpload: DocumentToUpload[]
}

export const reasonShape: FieldShapes<ReimbursementReasonItem> = {
  reason: 'string',
  category: 'string',
  emoji: orElse('string', '📋'),
  documentsToUpload: wholeList({
    documentClassType: 'string',
    documentType: 'string',
    isMandatory: 'boolean',
  }),
}
