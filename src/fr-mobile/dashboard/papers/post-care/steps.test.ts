import type { CareTypeHub, DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import type { PaperState } from '../pages/paper'
import { searchHubs } from './care/careSearch'
import {
  newRequest,
  withCategory,
  withChangedPages,
  withDocument,
  withPage,
  type CareRequest,
} from './request'
import { afterCare, afterPerson, afterSending, afterSummary, type CareFacts, type Person } from './steps'

type Needs = DocumentCategory[]

const care = (code: string, ...needs: Needs) => ({
  title: code,
  guaranteeShortCodes: [code],
  requiredDocuments: needs.map((category) => ({ category })),
})
const hub = (title: string, ...careTypes: CareTypeHub['careTypes']) => ({
  key: title,
  title,
  emoji: '',
  careTypes,
})
const glasses = hub('Lunettes', care('GLASSES', 'invoice', 'prescription'))
const osteopath = hub('Médecines douces', care('OSTEO', 'invoice'))
const doctor = hub('Consultation', care('GP', 'ss_decompte'))
const cosmetic = hub('Esthétique', care('COSMETIC', 'invoice'))
const either = hub('Dents', care('GP', 'invoice'), care('OSTEO', 'ss_decompte'))

const coverage = ['GLASSES', 'OSTEO', 'GP', 'COSMETIC'].map((shortCode) => ({
  subGuarantees: [{ shortCode }],
  searchKeywords: shortCode === 'GLASSES' ? ['opticien'] : [],
  isReimbursedBySecuOrKivo: shortCode !== 'COSMETIC',
})) as HealthGuaranteeV2[]

const usedUp = { usages: ['GLASSES', 'OSTEO'].map((shortCode) => ({ shortCode, isLimitReached: true })) }
const halfUsed = { usages: [...usedUp.usages, { shortCode: 'GP', isLimitReached: false }] }
const twoCounters = hub('Soins', { ...care('OSTEO', 'invoice'), guaranteeShortCodes: ['OSTEO', 'GP'] })
const linked = { hubs: [hub('Consultation', care('GP'))] }
const household = (...people: Partial<Person>[]): CareFacts => ({
  coverage,
  household: people.map((person, insuranceProfileId) => ({ ...person, insuranceProfileId }) as Person),
})

const page = { fileUri: 'first' }
function holding(...[first, ...others]: Needs): CareRequest {
  if (!first) return newRequest()
  return others.reduce<CareRequest>(
    (request, category, index) => withDocument(request, [{ fileUri: `file${index}` }], category, category),
    withCategory({ ...newRequest(), previewedDocs: [page], firstUploadedFile: page }, first, first),
  )
}

test.each<[string, CareTypeHub, Needs, CareFacts]>([
  ['CareTypesNotCovered', cosmetic, ['invoice'], household({}, {})],
  ['NoMoreDocsToUpload', cosmetic, ['invoice'], { ...household({}), coverage: undefined }],
  ['SelectBeneficiaryUploadFlow', glasses, ['invoice'], household(usedUp, {})],
  ['NoRemainingUsage', glasses, ['invoice'], household(usedUp)],
  ['NoMoreDocsToUpload', twoCounters, ['invoice'], household(halfUsed)],
  [
    'NoMoreDocsToUpload',
    hub('Two', ...osteopath.careTypes, ...cosmetic.careTypes),
    ['invoice'],
    household(usedUp),
  ],
  ['SummaryUploadDoc', glasses, ['ss_decompte'], household({ hubs: [glasses] })],
  ['SummaryUploadDoc', osteopath, ['invoice', 'prescription'], household({})],
  ['UselessDecompteWarning', doctor, ['ss_decompte'], household(linked)],
  ['NoMoreDocsToUpload', doctor, ['ss_decompte'], household({})],
  // No list says that this is all there is.
  ['SummaryUploadDoc', hub('other'), ['ss_decompte'], household({ hubs: [hub('other')] })],
  ['SummaryUploadDoc', linked.hubs[0]!, ['prescription'], household(linked)],
  ['DocumentCheck', { ...osteopath, description: 'Signed' }, ['invoice'], household({})],
])('%#: a care leads to %s', (step, chosen, given, facts) => {
  expect(afterCare(chosen, holding(...given), facts)).toBe(step)
})

test.each<[string, CareTypeHub, Needs, CareFacts]>([
  ['NoRemainingUsage', glasses, ['invoice'], household(usedUp)],
  ['DocumentCheck', { ...osteopath, description: 'Signed' }, ['invoice', 'prescription'], household({})],
  ['UselessDecompteWarning', doctor, ['ss_decompte'], household(linked)],
  ['SummaryUploadDoc', osteopath, ['invoice'], household({}, {})],
])('%#: a change on the summary leads to %s', (step, chosen, given, facts) => {
  expect(afterCare(chosen, holding(...given), facts, true)).toBe(step)
})

test('the limit is that of the chosen person', () => {
  const steps = [0, 1].map((selectedBeneficiaryId) =>
    afterPerson(
      { ...holding('invoice'), selectedCareType: glasses, selectedBeneficiaryId },
      household(usedUp, {}),
    ),
  )
  expect(steps).toEqual(['NoRemainingUsage', 'SummaryUploadDoc'])
})

test.each<[string | undefined, CareTypeHub, Needs, boolean]>([
  ['send', glasses, ['invoice', 'prescription'], false],
  ['send', either, ['invoice'], false],
  ['MissingDocumentsWarning', glasses, ['invoice', 'other'], false],
  ['SpareDocumentsWarning', osteopath, ['invoice', 'prescription'], false],
  // The back of a page, another receipt, or what a first insurer has paid.
  ['send', osteopath, ['invoice', 'other', 'mutuelle_decompte'], false],
  ['send', doctor, ['invoice', 'ss_decompte'], false],
  ['send', linked.hubs[0]!, ['invoice', 'prescription', 'other'], false],
  ['send', linked.hubs[0]!, ['invoice'], true],
  ['MissingDocumentsWarning', doctor, ['invoice'], true],
  ['send', linked.hubs[0]!, ['ss_decompte'], false],
  [undefined, hub('other'), [], false],
])('%#: the summary leads to %s', (step, chosen, given, isUnneeded) => {
  const request = holding(...given)
  const documents = request.papers.map((paper) => ({ ...paper, state: 'chosen' as const }))
  expect(afterSummary(request, documents, chosen, isUnneeded)).toBe(step)
})

test('whoever has taken out a paper that we knew reads that it is missing', () => {
  const afterRetry = (...documents: { category: DocumentCategory; state: PaperState }[]) =>
    afterSummary({ documentGroupId: 1 }, documents, glasses, false)
  const invoice = { category: 'invoice', state: 'sent' } as const
  expect(afterRetry(invoice, { category: 'other', state: 'failed' })).toBe('send')
  expect(afterRetry(invoice)).toBe('MissingDocumentsWarning')
})

test('there is no success without a document', () => {
  expect(afterSending(newRequest())).not.toContain('SuccessfulDocUpload')
})

test('a page counts once, and a new kind for the first document keeps the others', () => {
  expect(withPage(withPage(newRequest(), page), page).previewedDocs).toEqual([page])

  const refiled = withCategory(holding('invoice', 'prescription'), 'prescription', 'prescription')
  expect(refiled.papers.map(({ title, pages }) => [title, pages[0]?.fileUri])).toEqual([
    ['prescription', 'file0'],
    ['prescription 2', 'first'],
  ])

  const longer = withChangedPages(refiled, refiled.firstSlot!, [page, { fileUri: 'second' }])
  const again = withCategory(longer, 'invoice', 'invoice')
  expect(again.papers.map(({ title, pages }) => [title, pages.length])).toEqual([
    ['prescription', 1],
    ['invoice', 2],
  ])
})

test.each([
  [' ', [osteopath, glasses]],
  ['medecine', [osteopath]],
  ['optic', [glasses]],
  ['lnts', []],
])('the search for "%s"', (query, found) => {
  expect(searchHubs([osteopath, glasses], query, coverage)).toEqual(found)
})
