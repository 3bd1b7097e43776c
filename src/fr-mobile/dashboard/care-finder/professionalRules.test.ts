/*
 * Pins down how a professional is named, pictured, called, shared and sorted. One invented doctor
 * with two places serves the later cases: the first place has an emoji and an address but no
 * phone, the second has phones but no emoji, so the choice of place changes the result. The
 * sorting case copies that doctor and overrides only the marks it needs.
 */
import { Share } from 'react-native'
import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { sortProfessionals } from './favorites'
import {
  getHealthProfessionalDisplayName,
  getHealthProfessionalEmoji,
  getHealthProfessionalPhoneNumbers,
} from './professionalRules'
import { shareHealthProfessionalInfo } from './shareHealthProfessionalInfo'

test.each([
  ['LBM DU PORT', 'Labo Du Port'],
  ['laboratoire du port', 'Labo du Port'],
  ['LABORATOIRE', 'Laboratoire'],
  ['GRAND LABORATOIRE CENTRAL', 'Grand Laboratoire Central'],
  ['jean-ÉRIC de luz', 'Jean-Éric de Luz'],
  ['centre d imagerie', "Centre d'Imagerie"],
  ['', undefined],
  [null, undefined],
])('%s is shown as %s', (name, shown) => {
  expect(getHealthProfessionalDisplayName({ name })).toBe(shown)
})

const [own, desk] = ['0465710001', '0262710002']
const doctor: HealthProfessional = {
  id: 1,
  name: 'CLAIRE DUMONT',
  gender: 'F',
  additionalPhoneNumbers: [own],
  placeOfPractices: [
    { id: 'lyon', emoji: '👨‍👩‍👧🩺', street: '8 rue Chevreul', postalCode: '69007', city: 'LYON' },
    {
      id: 'island',
      postalCode: '97400',
      phoneNumbers: [desk, own],
    },
  ],
}

test('the chosen place gives the emoji and the numbers', () => {
  expect(getHealthProfessionalEmoji(doctor)).toBe('👨‍👩‍👧')
  // The island place has no emoji, so the gender 'F' decides.
  expect(getHealthProfessionalEmoji(doctor, { id: 'island' })).toBe('👩‍⚕️')
  expect(getHealthProfessionalEmoji({ ...doctor, isTombstoned: true })).toBe('👤')
  // The number held in own comes twice, from the doctor and from the place: this list keeps
  // duplicates.
  expect(getHealthProfessionalPhoneNumbers(doctor, 'island')).toEqual([own, desk, own])
  expect(getHealthProfessionalPhoneNumbers(doctor, 'island', true, false)[0]).toBe('+262 2 62 71 00 02')
})

test('what is shared leaves out unknown lines, and needs a place', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'dismissedAction' })
  // No place has this id, so nothing is shared and the one recorded call comes from the next line.
  await shareHealthProfessionalInfo(doctor, 'elsewhere')
  await shareHealthProfessionalInfo(doctor)
  const message = '\n  Claire Dumont\n  8 rue Chevreul 69007 Lyon\n  +33 4 65 71 00 01\n    '
  expect(share.mock.calls).toEqual([[{ title: 'Claire Dumont', message }]])
})

test('favourites come first, then primary care, then by how often and how lately', () => {
  const marks = [
    {},
    {},
    {},
    {},
    { isPrimaryCare: true },
    { isFavorite: true },
    { isFavorite: true, name: '' },
  ]
  const all = marks.map((mark, id) => ({ ...doctor, id, ...mark }))
  // Doctor 2 was seen on 9 March, 1 on the 8th, 3 on the 7th and 6th. Two visits put 3 ahead, the
  // later date puts 2 before 1, and 0 has no visit. Doctor 6, a favourite with an empty name,
  // drops out.
  const cares = [2, 1, 3, 3].map((id, index) => ({
    healthProfessionalId: id,
    careDate: `2024-03-0${9 - index}`,
  }))
  expect(sortProfessionals(all, cares).map(({ id }) => id)).toEqual([5, 4, 3, 2, 1, 0])
})
