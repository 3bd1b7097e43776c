import { getFavoriteAndBookableHealthProfessionalFromTag } from './specialityTags'

const eyeDoctor = (id: number, name: string, phoneNumbers = ['0465710001']) => ({
  id,
  name,
  placeOfPractices: [
    { id: 'other', executantSpecialityLabel: 'Pédiatre' },
    { id: 'eyes', executantSpecialityLabel: 'Ophtalmologue', phoneNumbers },
  ],
})

test.each([
  [
    'Ophtalmo',
    [eyeDoctor(1, 'LIVI'), eyeDoctor(2, 'ANNE ROY')],
    { id: 2, name: 'Anne Roy', placeOfPracticeId: 'eyes' },
  ],
  ['ophtalmo', [eyeDoctor(1, 'PAUL ROY', []), eyeDoctor(2, 'ANNE ROY')], undefined],
  ['', [eyeDoctor(2, 'ANNE ROY')], undefined],
])('the first match of "%s" decides (%#)', (tag, professionals, bookable) => {
  expect(getFavoriteAndBookableHealthProfessionalFromTag(professionals, tag)).toEqual(bookable)
})
