import { act, renderHook } from '@testing-library/react-native'
import type { EnrollmentType, InsuranceAddOn } from '@/api-sdk/es/enrollments'
import { withFileName } from '@/shared/common-mobile/papers/choosing/withFileName'
import { ClaimProvider, useClaim } from './context'
import { offeredSpecialties } from './specialties'

test.each<[EnrollmentType[], InsuranceAddOn[], string]>([
  [['kivo_tirvela'], ['reimbursements'], 'psychology physiotherapy* nutrition optics* dental pharmacy*'],
  [
    ['kivo_tirvela'],
    ['pharmacy', 'physio_nutrition', 'optical'],
    'physiotherapy* nutrition optics* pharmacy*',
  ],
  [['kivo_tirvela'], ['pec'], ''],
  [
    ['kivo_tirvela'],
    ['a_new_one' as InsuranceAddOn],
    'psychology physiotherapy* nutrition optics* dental pharmacy*',
  ],
  [['kivo_dravo'], ['pharmacy'], 'psychology physiotherapy nutrition optics* dental'],
  [
    ['kivo_tirvela', 'kivo_dravo'],
    ['pharmacy', 'physio_nutrition'],
    'psychology physiotherapy? nutrition optics* dental pharmacy*',
  ],
])(
  'with %j and %j a member may claim "%s" (a star asks for a prescription, a question mark takes one)',
  (types, addOns, offered) => {
    const names = offeredSpecialties(types, addOns).map(
      ({ key, prescription }) => key + { mandatory: '*', optional: '?', not_needed: '' }[prescription],
    )
    expect(names.join(' ')).toBe(offered)
  },
)

test.each([
  [{ fileUri: 'content://media/v1.2/images/7', mimeType: 'image/png' }, 'invoice.png'],
  [{ fileUri: 'blob:1', fileName: '' }, 'invoice.jpg'],
  [{ fileUri: 'file:///a.jpg', fileName: 'gafas.jpg' }, 'gafas.jpg'],
])('%j is sent as %s', (file, name) => {
  expect(withFileName(file, 'invoice').fileName).toBe(name)
})

test('a claim that has left takes neither the papers nor the place of what is chosen meanwhile', () => {
  const useClaims = () => [useClaim(1), useClaim(2)] as const
  const { result } = renderHook(useClaims, { wrapper: ClaimProvider })
  const choose = (person: 0 | 1, fileUri: string) =>
    act(() => result.current[person].setDocument('invoice', { fileUri }))
  choose(0, 'first')
  const [sent] = result.current
  choose(1, 'for another')
  const [, other] = result.current
  choose(0, 'second')
  act(() => sent.forgetSent())
  const [next, kept] = result.current
  expect([next.documents.invoice?.fileUri, kept.documents]).toEqual(['second', other.documents])
  expect([next.slot === sent.slot, kept.slot === other.slot]).toEqual([false, true])
  act(() => next.forgetSent())
  expect(result.current[0].documents).toEqual({})
})
