import { renderHook } from '@testing-library/react-native'
import { subDays } from 'date-fns/subDays'
import type { InsuranceDocumentDetailedStatus } from '@/api-sdk/fr/enums/documents'
import type { MissingInfo } from '@/api-sdk/fr/enums/careEvents'
import type { CareEventOutOfPocket, CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { startTexts } from '@/foundation/texts/i18n'
import { aCareAct, aCareEvent, aDocument, aDocumentGroup } from '@test/frClaims'
import { prepareInsuranceRequests } from '../papers/sent/documentLists'
import { getIcon } from './careIcons'
import { labelToKey } from '../../policy/careLabels'
import { getCareVisitLabelAndEmoji, type CareVisit } from './careVisitRules'
import { claims } from './feature'
import {
  getDocumentsWithoutClaim,
  getGroupsWithoutClaim,
  getRowDate,
  isCareEventInProgress,
} from './inProgressRules'
import { useMissingCareDocumentsUploadContent } from '../papers/missing/missingDocumentsContent'

type Changes = Partial<CareEventPublic>

beforeAll(() => startTexts('fr-FR', [claims.texts!]))

test('a label gives its key, and the first emoji the icon', () => {
  expect(labelToKey("Soins d'été : A/B-C")).toBe("soins_d'été_-_a-b-c")
  const emoji = ['🦷💊', '👩\u200d⚕\ufe0f', '👩\u200d⚕', '❤', '❤\ufe0f', '']
  expect(emoji.map(getIcon)).toEqual([
    'Tooth',
    'Stethoscope',
    'Stethoscope',
    'Heart',
    'DoctorBag',
    'DoctorBag',
  ])
})

const care = (label: string, careEventDisplayPriority: number, changes?: Changes) =>
  aCareEvent({ label, careEventDisplayPriority, ...changes })

test.each<[string, CareVisit]>([
  ['Consultations optiques', [care('Consultation orthoptiste', 1), care('Consultation Ophtalmologue', 1)]],
  ['Optique', [care('Lentilles', 2), care('Lunettes', 2)]],
  ['Dentiste', [care('Lentilles', 2), care('Lunettes', 2), care('Dentiste', 1, { isArchived: true })]],
  [
    'Dearest',
    [
      care('A', 1),
      care('B', 1, { totalSpentAmount: 9000, isArchived: true }),
      care('Dearest', 1, { totalSpentAmount: 5000 }),
    ],
  ],
  ['First', [care('First', 3), care('A', 1, { isArchived: true }), care('B', 1, { isArchived: true })]],
  ['First', [care('First', 0), care('A', 4)]],
])('a visit is named %s', (label, visit) => {
  expect(getCareVisitLabelAndEmoji(visit).label).toBe(label)
})

test.each<[MissingInfo[], string | null, MissingInfo[], string]>([
  [
    ['prescription', 'health_professional_invoice'],
    null,
    ['health_professional_invoice', 'prescription'],
    'deux documents',
  ],
  [['health_professional_invoice'], null, ['health_professional_invoice'], 'que la facture'],
  [['prescription'], null, ['prescription'], 'que l’ordonnance'],
  [['secu_decompte'], null, ['secu_decompte'], 'décompte ameli'],
  [['secu_decompte'], '02', ['secu_decompte'], 'décompte de la Sécurité sociale'],
  [['secu_decompte', 'prescription'], null, [], ''],
])('a pharmacy claim that lacks %j (scheme %s) asks for %j', (missing, caisseRegime, types, words) => {
  const careActs = [aCareAct({ codeActe: 'PHN', missingInfoArray: missing })]
  const careEvent = aCareEvent({ publicStatus: 'missing_info_notification_held', careActs })
  const content = renderHook(() =>
    useMissingCareDocumentsUploadContent(missing, careEvent, { caisseRegime, status: 'active' }),
  ).result.current
  expect(content.requiredDocuments.map(({ type }) => type)).toEqual(types)
  expect(JSON.stringify(content.paragraph2)).toContain(words)
})

describe('in progress', () => {
  const uncovered = {
    careActs: [aCareAct({ codeActe: 'PHN' })],
    outOfPocket: [{ reason: 'not_covered' } as CareEventOutOfPocket],
  }

  test.each<[string, Changes, boolean[]]>([
    ['refunded', { publicStatus: 'refunded' }, [false, false]],
    ['archived', { isArchived: true }, [true, false]],
    ['uncovered medicine', uncovered, [false, true]],
    ['without an IBAN', { publicStatus: 'missing_iban_for_user' }, [true, true]],
    ['suspended', { publicStatus: 'benefits_suspended_for_contract' }, [false, false]],
    ['unproven', { ...uncovered, publicStatus: 'missing_document_to_prove_legit' }, [true, true]],
  ])('a claim without and with the pharmacy flow: %s', (_, changes, expected) => {
    const careEvent = aCareEvent({ publicStatus: 'missing_info_notification_sent', ...changes })
    const inProgress = [false, true].map((pharmacyFlow) =>
      isCareEventInProgress(careEvent, { pharmacyFlow, tpPartial: true, journalV2: false }),
    )
    expect(inProgress).toEqual(expected)
  })

  test('whatever no claim stands for has one row until it is answered', () => {
    const grouped = aDocument({ id: 12 })
    const claimed = aDocument({ id: 13, careEvents: [aCareEvent()] })
    const done = aDocument({ id: 14, status: 'refunded', isTerminal: true })
    const refused = aDocument({ id: 16, status: 'rejected_unreadable', isTerminal: true })
    const answered = aDocument({ id: 18, type: 'quote', status: 'quote_validated', isTerminal: true })
    const settled = aDocument({ id: 19, status: 'refunded', isTerminal: true })
    const groups = getGroupsWithoutClaim([
      aDocumentGroup({ id: 1, documents: [grouped] }),
      aDocumentGroup({ id: 2, documents: [claimed], careEvents: [aCareEvent()] }),
      aDocumentGroup({ id: 3, documents: [done] }),
      aDocumentGroup({ id: 4 }),
      aDocumentGroup({ id: 5, documents: [aDocument({ id: 17 }), done] }),
      aDocumentGroup({ id: 6, documents: [refused] }),
    ])
    expect(groups.map(({ id }) => id)).toEqual([1, 5, 6])

    // A hospital request may have the id of a document.
    const stay = { id: 12, createdAt: '2026-03-08T10:00:00', careDate: '2020-01-01' }
    const over = { ...stay, id: 20, careEndDate: '2020-01-02' }
    const lone = aDocument({ id: 21, status: 'rejected_unreadable', isTerminal: true })
    const documents = [grouped, claimed, done, aDocument({ id: 15 }), refused, answered, settled, lone]
    const entries = prepareInsuranceRequests(documents, [{ ...stay, careEndDate: '2999-01-02' }, over])
    const upload = { id: 'upload', createdAt: '2026-03-09 10:00:00.000' }
    expect(getDocumentsWithoutClaim([...entries, upload], groups).map(({ id }) => id)).toEqual([
      'upload',
      12,
      15,
      21,
    ])
  })

  test('papers that a request names by their id alone stand as the documents tell', () => {
    const groups = [1, 2, 3].map((id) =>
      aDocumentGroup({ id, documents: [aDocument({ id, createdAt: '' })] }),
    )
    const refused = aDocument({ id: 1, status: 'rejected_unreadable', isTerminal: true })
    const done = aDocument({ id: 2, status: 'refunded', isTerminal: true })
    expect(getGroupsWithoutClaim(groups, [refused, done])).toMatchObject([
      { id: 1, documents: [{ status: 'rejected_unreadable' }] },
    ])
  })

  test('a refused bill keeps its row beside a claim from the same request, until it is sent again', () => {
    const sentAt = (time: string) => ({ documentGroupId: 5, createdAt: `2026-03-07T${time}:00` })
    const refused = aDocument({ id: 1, status: 'rejected_unreadable', isTerminal: true, ...sentAt('10:00') })
    const paid = { status: 'refunded' as const, isTerminal: true, careEvents: [aCareEvent()] }
    const beside = aDocument({ id: 2, ...paid, ...sentAt('10:01') })
    const listed = (...newer: InsuranceDocumentPublic[]) =>
      getDocumentsWithoutClaim([refused, beside, ...newer], []).map(({ id }) => id)
    expect(listed()).toEqual([1])
    expect(listed(aDocument({ id: 3, ...paid, ...sentAt('18:00') }))).toEqual([])
    expect(
      listed(aDocument({ id: 3, ...paid, ...sentAt('18:00'), displayableType: 'prescription_pharmacy' })),
    ).toEqual([1])
    // For the claim, which asked for it.
    expect(listed(aDocument({ id: 3, ...paid, createdAt: '2026-03-09T10:00:00' }))).toEqual([])
  })

  test('a refused request goes to its month thirty days after it was sent', () => {
    function rowDate(status: InsuranceDocumentDetailedStatus, daysAgo: number) {
      const createdAt = subDays(Date.now(), daysAgo).toISOString()
      return getRowDate(createdAt, [aDocument({ status, isTerminal: true, createdAt })])
    }
    expect(rowDate('rejected_unreadable', 30)).toBeUndefined()
    expect(rowDate('rejected_unreadable', 31)).toBeDefined()
  })
})
