/*
 * Checks the claim helpers on care events built from a shared fixture, where each case changes
 * only the fields it is about. The last test needs an app context, because the hook reads feature
 * flags.
 */
import { renderHook } from '@testing-library/react-native'
import { aCareEvent } from '@test/frClaims'
import { testApp } from '@test/testApp'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { CountryAppContext } from '@/shared/common-mobile/app/CountryApp'
import {
  buildJournalEventsPerMonth,
  getCareEventPaymentLabel,
  getRelatedInsuranceDocuments,
  useIsUnneededDocumentBeforeCareTypeSelection,
} from './claims'

// Full reimbursement wins even without a date; otherwise no date means no label. In the last row
// nothing came from the social security, so equal zeros must not count as settled by it.
test.each<[Partial<CareEventPublic>, string | undefined]>([
  [{ isFullyReimbursedByTp: true, estimatedPaymentDate: null }, 'Paiement Carte Kivo'],
  [{ estimatedPaymentDate: null }, undefined],
  [
    { totalAmountPaidByKivo: 0, totalReimbursedBySecuThroughTp: 1900 },
    'Réglé par la sécurité sociale le 01/04/2026',
  ],
  [{ totalAmountPaidByKivo: 0, totalReimbursedBySecu: 0 }, 'Virement le 01/04/2026'],
])('the payment line of %j is %s', (changes, label) => {
  expect(getCareEventPaymentLabel(aCareEvent({ estimatedPaymentDate: '2026-04-01', ...changes }))).toBe(label)
})

test('months come latest first, with their totals', () => {
  // Ids are the positions in this list. Events 1 and 2 share a day, so the higher id goes first,
  // and January reads 3, 2, 1.
  const days = ['2025-12-31', '2026-01-01', '2026-01-01', '2026-01-20']
  const months = buildJournalEventsPerMonth(days.map((careDate, id) => aCareEvent({ id, careDate })))
  expect(months.map(({ month, total, items }) => [month, total, items.map(({ id }) => id)])).toEqual([
    ['2026-01', 9000, [3, 2, 1]],
    ['2025-12', 3000, [0]],
  ])
})

test('a claim lists its own papers alone, the newest first', () => {
  const papers = [1, 2, 3].map((id) => ({ id, createdAt: `2026-03-0${id}T10:00:00` }))
  const related = (ids?: number[]) =>
    getRelatedInsuranceDocuments({ ...aCareEvent(), relatedInsuranceDocumentIds: ids! }, papers)
  // Id 9 matches no paper and is ignored, paper 2 is not listed by the claim, and paper 3 precedes
  // paper 1 as the newer one.
  expect(related([1, 3, 9])).toEqual([papers[2], papers[0]])
  expect(related(undefined)).toEqual([])
})

// Changing the category, the kind or the flag is each enough to turn the answer to false.
test.each([
  ['invoice', 'ultrasound', true, true],
  ['invoice', 'dentist', true, false],
  ['prescription', 'laboratory', true, false],
  ['invoice', 'laboratory', false, false],
])('of a recognised %s of the kind "%s", with the notice on (%s), none is needed: %s', (...row) => {
  const [category, subcategory, isOn, isUnneeded] = row
  const flags = isOn ? [{ name: 'unneeded_documents_analysis_and_radiology' }] : []
  const app = testApp([], { useFlagsQuery: () => ({ data: flags }) as never })
  const { result } = renderHook(() => useIsUnneededDocumentBeforeCareTypeSelection(category, subcategory), {
    wrapper: ({ children }) => <CountryAppContext value={app}>{children}</CountryAppContext>,
  })
  expect(result.current).toBe(isUnneeded)
})
