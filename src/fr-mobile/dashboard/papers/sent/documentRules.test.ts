import type { InsuranceDocumentDetailedStatus } from '@/api-sdk/fr/enums/documents'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { translator } from '@/foundation/texts'
import { startTexts } from '@/foundation/texts/i18n'
import { aDocument, aDocumentGroup } from '@test/frClaims'
import type { FrTextKey } from '../../../typed'
import { claims } from '../../claims/feature'
import { isTreated, prepareGroup, prepareSingleDocument, type Treatable } from './documentLists'
import { getDocumentDisplayInfo } from './documentNames'
import { getDocumentListItemTagInfo, getDocumentsGroupDisplayInfo } from './documentTags'
import { documents as sent } from './feature'

type Changes = Partial<InsuranceDocumentPublic>

beforeAll(() => startTexts('fr-FR', [claims.texts!, sent.texts!]))

const newer = (status: string) => status as InsuranceDocumentDetailedStatus

test.each<[Changes, string | undefined]>([
  [{ status: 'refunded' }, 'Traité'],
  [{ status: newer('settled_anew'), isTerminal: true }, 'Traité'],
  [{ status: newer('settled_anew') }, 'Reçu'],
  [{ status: newer('rejected_anew'), isTerminal: true }, 'À vérifier'],
  [{ status: 'refunded', isTerminal: undefined }, undefined],
  [{ status: 'refunded', displayableType: 'feuille_de_soins' }, 'À vérifier'],
  [{ status: 'document_under_review', displayableType: 'feuille_de_soins' }, 'À l’étude'],
  [{ status: 'rejected_generic', displayableType: 'non_claims_prescription' }, 'Traité'],
  [{ status: 'rejected_duplicate', isTerminal: true }, 'À vérifier'],
  [{ status: 'quote_not_refunded', isTerminal: true }, 'Non remboursé'],
  [{ status: 'quote_validated', isTerminal: true }, 'Estimé'],
  [{ status: 'no_payment_needed_not_covered', isTerminal: true }, 'Non couvert'],
])('the tag of %j is %s', (changes, text) => {
  expect(getDocumentListItemTagInfo(aDocument(changes)).tagText).toBe(text)
})

test.each<[InsuranceDocumentDetailedStatus[], string]>([
  [['refunded', 'health_document_processed'], 'complete'],
  [['refunded', 'no_payment_needed_not_covered'], 'notCovered'],
  [['refunded', newer('settled_anew')], 'received'],
  [['document_under_review', 'rejected_unreadable'], 'resend'],
  [['quote_not_refunded'], 'notReimbursed'],
  [['document_received', 'document_under_review'], 'inReview'],
  [[], 'unknown'],
])('a group of %j is %s', (statuses, expected) => {
  const documents = statuses.map((status) => aDocument({ status }))
  expect(getDocumentsGroupDisplayInfo(aDocumentGroup({ documents })).status).toBe(expected)
})

type Kind = InsuranceDocumentPublic['displayableType']
test.each<[Kind, replacements: Kind[], others: Kind[]]>([
  ['invoice', ['invoice', null], ['prescription', 'ss_decompte', 'mutuelle_decompte']],
  [null, ['invoice', null, 'ss_decompte'], ['prescription', 'mutuelle_decompte']],
  ['feuille_de_soins', [null, 'ss_decompte'], ['prescription', 'invoice']],
])(
  'a refused paper of the kind %j gives way to %j an hour later, and not to %j',
  (kind, replacements, others) => {
    const refused = aDocument({ status: 'rejected_unreadable', documentGroupId: 1, displayableType: kind })
    const isReplacedBy = (displayableType: Kind, createdAt = '2026-03-07T11:00:00') => {
      const paper = aDocument({ id: 2, documentGroupId: 1, displayableType, createdAt })
      return (
        getDocumentsGroupDisplayInfo(aDocumentGroup({ documents: [refused, paper] })).status === 'received'
      )
    }
    expect([...replacements, ...others].filter((one) => isReplacedBy(one))).toEqual(replacements)
    expect(isReplacedBy(null, '2026-03-07T10:30:00')).toBe(false)
  },
)

test.each([
  ['blurred prescription beside its bill', null, 'prescription'],
  ['care sheet', 'feuille_de_soins', 'ss_decompte'],
] as const)('a refused %s no longer asks for anything once it was answered', (_, displayableType, answer) => {
  const done = { status: 'refunded', documentGroupId: 1 } as const
  const documents = [
    aDocument({ status: 'rejected_unreadable', documentGroupId: 1, displayableType }),
    aDocument({ ...done, id: 2 }),
    aDocument({ ...done, id: 3, displayableType: answer, createdAt: '2026-03-08T10:00:00' }),
  ]
  expect(getDocumentsGroupDisplayInfo(aDocumentGroup({ documents })).status).toBe('complete')
})

test.each([
  ['Radiology', 'complete'],
  ['Analyses', 'complete'],
  ['Ostéopathie', 'error'],
])('a second bill that was refused in the request "%s" is %s', (title, expected) => {
  const documents = [aDocument({ status: 'rejected_duplicate' })]
  const group = prepareGroup(aDocumentGroup({ title, documents }))
  expect(getDocumentsGroupDisplayInfo(group).status).toBe(expected)
})

test.each<[Changes, string]>([
  [{}, 'Facture n°\u00a07'],
  [{ status: 'rejected_incomplete' }, 'Facture incomplète n°\u00a07'],
  [{ type: 'quote', displayableType: 'unsupported' }, 'Devis n°\u00a07'],
])('%j is named %s', (changes, title) => {
  expect(getDocumentDisplayInfo(aDocument(changes), translator<FrTextKey>()).documentTitle).toBe(title)
})

test.each<[Omit<Treatable, 'createdAt'>, boolean]>([
  [{}, false],
  [{ isTerminal: true }, true],
  [{ isTerminal: false, status: 'health_document_processed' }, true],
  [{ isTerminal: false, status: 'waiting_for_information' }, false],
  [{ type: 'pec', isTreated: true, careDate: '2026-03-07', careEndDate: null }, false],
  [{ type: 'pec', isTreated: true, careDate: '2026-03-06', careEndDate: null }, true],
  [{ type: 'pec', isTreated: true, careDate: '2026-03-01', careEndDate: '2026-03-07' }, false],
  [{ type: 'pec', isTreated: false, careDate: '2026-03-01', careEndDate: '2026-03-02' }, false],
  [{ type: 'pec', isTreated: true, careDate: '2026-03-01', careEndDate: '2026-03-06' }, true],
])('on March 7, %j is treated: %s', (entry, expected) => {
  jest.useFakeTimers({ now: new Date(2026, 2, 7, 7) })
  expect(isTreated({ createdAt: '2026-02-01', ...entry })).toBe(expected)
  jest.useRealTimers()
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
