import type { InsuranceAddOn } from '@/api-sdk/es/enrollments'
import { withFileName } from '@/shared/common-mobile/papers/choosing/withFileName'
import { offeredSpecialties } from './specialties'

test.each<[boolean, InsuranceAddOn[], string]>([
  [false, ['reimbursements'], 'psychology physiotherapy* nutrition optics* dental pharmacy*'],
  [false, ['pharmacy', 'physio_nutrition', 'optical'], 'physiotherapy* nutrition optics* pharmacy*'],
  [false, ['pec'], ''],
  [true, ['pharmacy'], 'psychology physiotherapy nutrition optics* dental'],
])(
  'with Dravo %s and %j a member may claim "%s" (a star asks for a prescription)',
  (hasDravo, addOns, offered) => {
    const names = offeredSpecialties(hasDravo, addOns).map(({ key, prescription }) =>
      prescription === 'mandatory' ? `${key}*` : key,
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
