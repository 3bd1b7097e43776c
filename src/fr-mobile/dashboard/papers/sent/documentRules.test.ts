import type { InsuranceDocumentDetailedStatus } from '@/api-sdk/fr/enums/documents'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { translator } from '@/foundation/texts'
import { startTexts } from '@/foundation/texts/i18n'
import { aCareEvent, aDocument, aDocumentGroup } from '@test/frClaims'
import type { FrTextKey } from '../../../typed'
import { claims } from '../../claims/feature'
import {
  getRelatedInsuranceDocuments,
  partitionTreatedDocuments,
  prepareSingleDocument,
  type Treatable,
} from './documentLists'
import { getDocumentDisplayInfo } from './documentNames'
import { getDocumentListItemTagInfo, getDocumentsGroupDisplayInfo } from './documentTags'
import { documents as sent } from './feature'

type Changes = Partial<InsuranceDocumentPublic>

beforeAll(() => startTexts('fr-FR', [claims.texts!, sent.texts!]))

test.each<[Changes, (string | undefined)[]]>([
  [{ status: 'refunded' }, ['Traité', undefined]],
  [{ status: 'unknown_status', isTerminal: true }, ['Traité', undefined]],
  [{ status: 'unknown_status' }, [undefined, undefined]],
  [{ status: 'refunded', isTerminal: undefined }, [undefined, undefined]],
  [{ status: 'refunded', displayableType: 'feuille_de_soins' }, ['À vérifier', 'À vérifier']],
  [{ status: 'document_under_review', displayableType: 'feuille_de_soins' }, ['À l’étude', 'À l’étude']],
  [{ status: 'rejected_generic', displayableType: 'non_claims_prescription' }, ['Traité', 'Traité']],
  [{ status: 'rejected_anew' as InsuranceDocumentDetailedStatus }, ['À vérifier', 'À vérifier']],
  [{ status: 'no_payment_needed_limit_reached' }, ['Non remboursé', 'Non remboursé']],
  [{ status: 'no_payment_needed_not_covered', isTerminal: true }, ['Non couvert', 'Non couvert']],
])('the tag of %j, with and without the complete one, is %j', (changes, texts) => {
  expect([false, true].map((hide) => getDocumentListItemTagInfo(aDocument(changes), hide)?.tagText)).toEqual(
    texts,
  )
})

test.each<[InsuranceDocumentDetailedStatus[], string]>([
  [['refunded', 'quote_validated'], 'complete'],
  [['refunded', 'no_payment_needed_not_covered'], 'unknown'],
  [['refunded', 'unknown_status'], 'unknown'],
  [['document_under_review', 'rejected_unreadable'], 'error'],
  [['document_received', 'document_under_review'], 'inReview'],
  [[], 'unknown'],
])('a group of %j is %s', (statuses, expected) => {
  const documents = statuses.map((status) => aDocument({ status }))
  expect(getDocumentsGroupDisplayInfo(aDocumentGroup({ documents }))?.status).toBe(expected)
})

test.each<[Changes, string]>([
  [{}, 'Facture n°\u00a07'],
  [{ status: 'rejected_incomplete' }, 'Facture incomplète n°\u00a07'],
  [{ type: 'quote', displayableType: 'unsupported' }, 'Devis n°\u00a07'],
])('%j is named %s', (changes, title) => {
  expect(getDocumentDisplayInfo(aDocument(changes), translator<FrTextKey>()).documentTitle).toBe(title)
})

test.each<[Partial<Treatable>, boolean]>([
  [{}, false],
  [{ isTerminal: true }, true],
  [{ careEvents: [aCareEvent({ isArchived: true })] }, true],
  [{ displayableType: 'medical_results' }, true],
  [{ type: 'pec', isTreated: true, careDate: '2999-01-01', careEndDate: null }, false],
  [{ type: 'pec', isTreated: true, careDate: '2020-01-01', careEndDate: null }, true],
  [{ type: 'pec', isTreated: true, careEndDate: '2999-01-01' }, false],
  [{ type: 'pec', isTreated: false, careEndDate: '2020-01-01' }, false],
  [{ type: 'pec', isTreated: true, careEndDate: '2020-01-01' }, true],
])('entry %# is treated or not', (entry, isTreated) => {
  const { treatedDocuments } = partitionTreatedDocuments([{ createdAt: '2026-03-07', ...entry }])
  expect(treatedDocuments).toHaveLength(Number(isTreated))
})

test('e-mailed estimates are numbered by id, unless one was computed', () => {
  const quoteInfoItems = [7, 3, 4].map((id) => ({ id, email_sent_at: id === 4 ? null : '2026-03-07' }))
  expect(prepareSingleDocument(aDocument({ quoteInfoItems })).responses).toMatchObject([
    { text: 'Estimation', response: { id: 3 } },
    { text: 'Estimation 2', response: { id: 7 } },
  ])

  const computed = {
    quotesCoverageComputationResultGroupId: 1,
    createdAt: '2025-03-01T09:00:00',
    estimatedAt: '2026-03-08',
    quotes: [],
  }
  const quote = aDocument({ quoteInfoItems, quotesCoverageComputationResultGroups: [computed] })
  expect(prepareSingleDocument(quote).responses).toEqual([{ text: 'Estimation', response: computed }])
})

test.each<[string, InsuranceDocumentDetailedStatus, string]>([
  ['Radiologie', 'rejected_unnecessary', 'treated'],
  ['Radiologie', 'document_received', 'document_received'],
  ['Radiologie', 'rejected_cares_received_abroad', 'rejected_cares_received_abroad'],
  ['Radiologie', 'waiting_for_information', 'waiting_for_information'],
  ['radiologie', 'rejected_unnecessary', 'rejected_unnecessary'],
])('in a group %s, %s becomes %s', (title, status, expected) => {
  const document = aDocument({ status, documentGroupId: 1 })
  expect(prepareSingleDocument(document, [aDocumentGroup({ title })]).status).toBe(expected)
})

test('a claim lists its own papers alone, the newest first', () => {
  const papers = [1, 2, 3].map((id) => ({ id, createdAt: `2026-03-0${id}T10:00:00` }))
  const related = (ids?: number[]) =>
    getRelatedInsuranceDocuments({ ...aCareEvent(), relatedInsuranceDocumentIds: ids! }, papers)
  expect(related([1, 3, 9])).toEqual([papers[2], papers[0]])
  expect(related(undefined)).toEqual([])
})
