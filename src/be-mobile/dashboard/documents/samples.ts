import { sampleRoutes } from '@test/routes/samples'
import { documents } from './feature'

export const samples = sampleRoutes(documents, { UserDocumentDetails: { documentId: 3201 } })
