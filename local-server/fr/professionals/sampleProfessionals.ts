/*
 * Builds the sample professionals with their places of practice. `place` fills in a place from a
 * speciality of the catalogue and an address, `professional` wraps one or more places, and `fees`
 * and `slot` make the pieces that go into a place. Each call of `sampleProfessionals` returns a
 * new list. Professional 6001 is also named in `addressBook.ts` as a starting favourite, so its id
 * has to stay in step with that.
 */
import type { HealthProfessional, PlaceOfPractice } from '../../../src/api-sdk/fr/records/healthProfessional'
import { SPECIALITIES } from './specialities'

/**
 * Latitude comes before longitude. Both are plain numbers, so swapping them would pass the type
 * check and put the place elsewhere on the map.
 */
type Where = [street: string, postalCode: string, lat: number, lng: number]

/**
 * `number` becomes part of the place's id and of its default phone number, so it must be unique
 * over all professionals, not just within one. `speciality` is a key of the catalogue, so a
 * misspelt one fails to compile.
 */
function place(
  number: number,
  speciality: keyof typeof SPECIALITIES,
  [street, postalCode, lat, lng]: Where,
  more: Partial<PlaceOfPractice> = {},
): PlaceOfPractice {
  const { id, label, emoji } = SPECIALITIES[speciality]
  // `more` is spread last and replaces defaults whole: places 1 to 5 bring their own phone
  // numbers, while place 6 falls back to "0465710106". The padding keeps the number's length the
  // same for one and two digits. Any postal code but 69100 gives Lyon, so a place in another city
  // has to pass `city` in `more`.
  return {
    id: `pp-${number}`,
    executantSpecialityId: id,
    executantSpecialityLabel: label,
    emoji,
    street,
    postalCode,
    city: postalCode === '69100' ? 'Villeurbanne' : 'Lyon',
    geoloc: { lat, lng },
    phoneNumbers: [`04657101${String(number).padStart(2, '0')}`],
    ...more,
  }
}

/**
 * Not tombstoned unless `more` says so, as for 6004; `more` comes last and can override every
 * field before it.
 */
const professional = (
  id: number,
  name: string,
  gender: 'F' | 'M' | null,
  placeOfPractices: PlaceOfPractice[],
  more: Partial<HealthProfessional> = {},
): HealthProfessional => ({ id, name, gender, isTombstoned: false, placeOfPractices, ...more })

/**
 * Meant to be passed as `more` or spread into it. A place without it, such as the optician's, has
 * no sector and no `optam` at all, which differs from `optam` being false.
 */
const fees = (sector: string, optam = false) => ({
  sector,
  optam,
  reimbursementIsBasedOnOptamAndSector: true,
})
const slot = (availabilityType: string, startTime: string, endTime: string) => ({
  availabilityType,
  startTime,
  endTime,
})
/**
 * One object shared by several days and professionals, and by all the lists returned. Changing it
 * in place would change the hours everywhere, also in lists built later.
 */
const morning = slot('with_appointment', '08:30', '12:00')

/** Whose favourite each one is depends on who asks: see `addressBook.ts`. */
// prettier-ignore
export const sampleProfessionals = () => [
  professional(6001, 'Claire Dumont', 'F', [
    place(1, 'generalist', ['24 avenue Jean-Jaurès', '69007', 45.7512, 4.8432], {
      ...fees('sector_1'),
      phoneNumbers: ['0465710001'],
      emails: ['cabinet@example.test'],
      bookingUrl: 'https://booking.example.test/dumont',
      acceptsCarteVitale: true,
      openTimes: {
        1: [morning, slot('without_appointment', '14:00', '18:30')],
        3: [morning],
        5: [slot('home_visit', '13:00', '16:00')],
      },
      review: { completedCount: 12, rating: 4.7, traits: { ponctuel: 9, 'prend le temps': 7 } },
      reviewRequests: [{ careEventId: 9001, careReceiverUserId: 101 }],
    }),
    place(2, 'generalist', ['3 cours Émile-Zola', '69100', 45.7689, 4.8754], { ...fees('sector_1'), phoneNumbers: ['0465710002'] }),
  ], { isPrimaryCare: true }),
  professional(6002, 'Paul Lefèvre', 'M', [
    place(3, 'dentist', ['5 rue de Marseille', '69007', 45.7471, 4.8419], { ...fees('sector_1'), phoneNumbers: ['0465710004', '0465710003'] }),
  ], {
    additionalPhoneNumbers: ['0465710003'],
    additionalAddresses: ['Clinique du Parc, 40 rue Vauban, 69006 Lyon'],
    additionalNotes: 'Premier étage, sans ascenseur.',
  }),
  professional(6003, 'Optique des Berges', null, [place(4, 'optician', ['17 quai Claude-Bernard', '69007', 45.7554, 4.8423], { phoneNumbers: ['0465710005'] })]),
  professional(6004, 'Hélène Perrin', 'F', [
    place(5, 'eyeDoctor', ['8 place Jean-Macé', '69007', 45.7459, 4.8425], { ...fees('sector_2'), phoneNumbers: ['0465710006'], openTimes: { 2: [morning] } }),
  ], { isTombstoned: true }),
  professional(6005, 'Antoine Mercier', 'M', [place(6, 'physio', ['41 rue de Gerland', '69007', 45.7417, 4.8431], fees('sector_1'))]),
  professional(6006, 'Lucie Bonnet', 'F', [place(7, 'osteopath', ['3 rue Chevreul', '69007', 45.7509, 4.8372])]),
  professional(6007, 'Pharmacie des Tilleuls', null, [place(8, 'pharmacy', ['62 grande rue de la Guillotière', '69007', 45.7535, 4.8463])]),

  professional(6011, 'Claire Nguyen', 'F', [place(11, 'eyeDoctor', ['2 rue de la Thibaudière', '69007', 45.752, 4.8421], fees('sector_2', true))]),
  professional(6012, 'Antoine Roche', 'M', [
    place(12, 'eyeDoctor', ['14 rue de la Tête-d’Or', '69006', 45.7769, 4.8421], { ...fees('sector_2'), review: { completedCount: 14, rating: 4.8, traits: { rassurant: 11 } } }),
    place(13, 'eyeDoctor', ['1 rue Garibaldi', '69006', 45.76, 4.853], { ...fees('sector_2'), review: { completedCount: 14, rating: 4.8, traits: { rassurant: 11 } } }),
  ]),
  professional(6013, 'Nora Belkacem', 'F', [place(14, 'psychologist', ['9 rue Chevreul', '69007', 45.7505, 4.8365])]),
  professional(6014, 'Sophie Garcia', 'F', [place(15, 'gynaecologist', ['30 rue de l’Université', '69007', 45.7502, 4.8445], fees('sector_2', true))]),
  professional(6015, 'Karim Haddad', 'M', [place(16, 'paediatrician', ['11 rue Domer', '69007', 45.7478, 4.8468], fees('sector_1'))]),
  professional(6016, 'Marc Vidal', 'M', [place(17, 'psychiatrist', ['18 rue Pasteur', '69007', 45.7533, 4.8392], fees('sector_3'))]),
  professional(6017, 'LABORATOIRE SAINT-LOUIS', null, [place(18, 'laboratory', ['2 place Saint-Louis', '69007', 45.7496, 4.8476])]),
  professional(6018, 'Inès Faure', 'F', [place(19, 'dentist', ['52 rue de Bonnel', '69003', 45.7612, 4.8511], fees('sector_1'))]),
  professional(6019, 'Louis Chevalier', 'M', [place(20, 'dentist', ['4 rue de la Charité', '69002', 45.7561, 4.8335], fees('sector_1'))]),
  professional(6020, 'Hôpital des Berges', null, [place(21, 'hospital', ['20 quai Claude-Bernard', '69007', 45.7514, 4.8353])]),
]
