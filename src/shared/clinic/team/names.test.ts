import { startTexts, translator } from '@/foundation/texts'
import type { ClinicTextKey } from '../typed'
import { medicalTeam } from './feature'
import {
  getConversationSpecialtyName,
  getMedicalAdminName,
  getMedicalAdminShortName,
  getMedicalAdminSpecialty,
  getTimeToAnswer,
} from './names'

const t = translator<ClinicTextKey>()
beforeAll(() => startTexts('fr-FR', [medicalTeam.texts!]))

test.each([
  [{ firstName: 'Agnès', lastName: 'Fabre', isDoctor: true }, 'Dr Agnès Fabre', 'Dr Fabre'],
  [{ lastName: 'Rochechouart', isDoctor: true }, 'Dr Rochechouart', 'Dr Rochech…'],
  [{ lastName: 'de la Villardier', isDoctor: true }, 'Dr de la Villardier', 'Dr de la Villardier'],
  [{ firstName: 'Noé', lastName: 'Garnier' }, 'Noé Garnier', 'Noé'],
  [{ firstName: 'Noé', lastName: '' }, 'Noé', 'Noé'],
  [{ firstName: null }, '', ''],
])('%j is named', (professional, name, shortName) => {
  expect([getMedicalAdminName(professional, t), getMedicalAdminShortName(professional, t)]).toEqual([
    name,
    shortName,
  ])
})

test.each([
  [{ medicalSpecialty: 'dietitian', gender: 'female' }, 'Diététicienne'],
  [{ medicalSpecialty: 'dietitian', gender: 'F' }, 'Diététicienne'],
  [{ medicalSpecialty: 'dietitian', professions: [] }, 'Diététicien'],
  [{ medicalSpecialty: 'kivo_admin' }, 'Médecin généraliste'],
  [{ medicalSpecialty: 'psychologist', professions: ['thérapeute TCC'] }, 'Thérapeute TCC'],
  [{ medicalSpecialty: 'added_later' }, 'Professionnel de santé'],
])('the trade of %j', (professional, trade) => {
  expect(getMedicalAdminSpecialty(professional as never, t)).toBe(trade)
})

test('a specialty that is missing or unknown is the medical team’s', () => {
  const names = ['general_medicine', 'added_later', undefined].map((one) =>
    getConversationSpecialtyName(one, t),
  )
  expect(names).toEqual(['Médecine générale', 'Équipe médicale', 'Équipe médicale'])
})

test.each([
  ['general_medicine', 'fr', /minuit/],
  ['general_medicine', 'be', /dès que possible/],
  ['dietetics', 'fr', /dès que possible/],
] as const)(
  'hours are promised for %s in %s only where they hold',
  (conversationSpecialty, country, words) => {
    expect(getTimeToAnswer({ conversationSpecialty, country }, t)).toMatch(words)
  },
)
