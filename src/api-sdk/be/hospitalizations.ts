import { query, url } from '../core/endpoints'
import { journalDeclarationShape, type JournalHospitalizationDeclaration } from './records/hospitalization'

export const useHospitalizationDeclarationsQuery = query(() => ({
  key: ['JournalHospitalizationDeclarationsQuery'],
  get: url<JournalHospitalizationDeclaration[]>`/journal/hospitalization_declarations`,
  shape: [journalDeclarationShape],
}))
