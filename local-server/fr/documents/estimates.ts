import type { Quote } from '../../../src/api-sdk/fr/insurance/quotes'
import { day } from '../../http'
import type { Document, frDocuments } from './documents'
import { estimate } from './frenchPapers'

interface Estimate {
  groupId: number
  patient: string
  /** In days from today. */
  on: number
  read(sentAt: string): Quote[]
}

/** Answers a quote: the figures, and the PDF that shows them. */
export function addEstimate(
  documents: ReturnType<typeof frDocuments>,
  { record, owner }: Document,
  { groupId, patient, on, read }: Estimate,
) {
  const sentAt = `${day(on)}T12:40:00`
  const quotes = read(sentAt)
  const name = `${record.id}-estimation`
  documents.quotes.set(groupId, { quotes, owner })
  const group = {
    id: groupId,
    quotesCoverageComputationResultGroupId: groupId,
    publicUri: documents.addFile(name, estimate(patient, on, quotes), owner).uri(name),
    createdAt: sentAt,
    emailSentAt: sentAt,
    estimatedAt: sentAt,
    quotes: quotes.map(({ emailSentAt }) => ({ emailSentAt })),
  }
  record.quotesCoverageComputationResultGroups = [group]
}
