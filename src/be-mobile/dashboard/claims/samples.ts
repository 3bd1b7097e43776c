/*
 * Gives the claims routes the sample parameters that they are opened with.
 */
import { sampleRoutes } from '@test/routes/samples'
import { claims } from './feature'

export const samples = sampleRoutes(claims, {
  ReimbursementReasonCategoryDetail: { category: 'optics' },
  PrescriptionPickerPreview: { documentId: 3204 },
})
