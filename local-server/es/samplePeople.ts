/*
 * Describes an insured person and builds the sample people that the Spanish part of the local
 * server starts from. A builder fills in defaults, so each sample states only what sets it apart;
 * the profile routes use the same builder for a new dependent. The people are made anew on each
 * call because routes change them in place. Contract dates are counted from today, so covers that
 * have begun and covers still to come stay that way whenever the server runs.
 */
import type { Address } from '../../src/api-sdk/common/user'
import type { ContractInfo } from '../../src/api-sdk/es/contract'
import type { EsEnrollment, EnrollmentType } from '../../src/api-sdk/es/enrollments'
import type { EsDependent } from '../../src/api-sdk/es/family'
import type { EsCapabilities, EsUser } from '../../src/api-sdk/es/profile'
import { day } from '../http'
import { people } from '../people'

/** Anybody whom the insurer knows in Spain, with or without an account. */
export interface Insured {
  user: EsUser
  /** The person's line in the family. Its `id` is not the user's. */
  entry: Omit<EsDependent, 'user'>
  /** One object for all who live together. */
  home: { address: Address }
  /**
   * A copy for each person, as the builder spreads the defaults.
   */
  capabilities: EsCapabilities
  /**
   * Empty for the sample children; papers are found through the enrolments of the member who asks.
   */
  enrollments: EsEnrollment[]
  contract: ContractInfo
  iban: string | null
  /**
   * Null in all the samples. A partner added through the profile routes brings one.
   */
  nif: string | null
}

/**
 * These five fields must be given. The others have defaults, which a given value replaces.
 */
type NewUser = Pick<EsUser, 'id' | 'firstName' | 'lastName' | 'gender' | 'birthDate'> & Partial<EsUser>
/**
 * Home and contract have no default, because they tie a person to a household and a company.
 */
type Given = Pick<Insured, 'home' | 'contract'> &
  Partial<Omit<Insured, 'user' | 'entry'>> & {
    entry: Pick<EsDependent, 'id' | 'type'> & Partial<Insured['entry']>
  }

/**
 * Spread wherever it is used, so that changing one person's capabilities leaves the others alone.
 */
const EMPLOYEE = { employee: true, companyAdmin: false, hasOnboarded: true, duDoziza: false }

/**
 * Defaults come first and the given values are spread after them, so the given ones win. The email
 * is looked up among the shared people by id and is null for an id not found there, as profile.ts
 * requires of a partner who is still to be invited. Entry is taken out of the rest because its
 * defaults are merged separately; left in, it would replace the merged one.
 */
export const insured = (user: NewUser, { entry, ...given }: Given): Insured => ({
  user: {
    email: people.find(({ id }) => id === user.id)?.email ?? null,
    lang: 'es',
    phone: null,
    hasAccessToMeetingDoctors: false,
    ...user,
  },
  entry: { civilStatusWithPrimary: null, zirMagneticCardNumber: null, ...entry },
  capabilities: { ...EMPLOYEE },
  enrollments: [],
  iban: null,
  nif: null,
  ...given,
})

/**
 * A negative number of days lies in the past: -400 is a cover that began 400 days ago, while 20 is
 * one that begins in 20 days.
 */
const contract = (
  companyName: string,
  startsInDays: number,
  options: ContractInfo['options'] = [],
): ContractInfo => ({
  coverageStartDate: day(startsInDays),
  options,
  companyName,
  companyPayCutoffDay: 20,
  price: 4890,
  participation: 100,
  dependentParticipation: 50,
  childrenParticipation: 50,
})

/**
 * Numbers the enrolments upwards from the first id. Starting at 6401, three types take 6401 to
 * 6403, so the next person starts at 6404. Adding a type to somebody means checking that the ids
 * do not run into the next person's.
 */
const enrolled = (firstId: number, ...types: EnrollmentType[]) =>
  types.map((type, index) => ({ id: firstId + index, type }))

/**
 * Makes a new home on each call. People who live together must share the result of one call, or a
 * change of address would reach only one of them.
 */
const inMadrid = (street: string, postalCode: string) => ({ address: { street, postalCode, city: 'Madrid' } })

/**
 * The one sample household with several people: a primary member, a partner and two children
 * around a single home object.
 */
function martasFamily() {
  const home = inMadrid('Calle de Atocha 61', '28012')
  // Children get the shared home and a contract but no enrolments, so the builder leaves their
  // list empty.
  const child = (id: number, zirMagneticCardNumber: string): Given => ({
    home,
    entry: { id, type: 'child', zirMagneticCardNumber },
    contract: contract('Estudio Olmo', -400),
  })
  // User ids start with 61, entry ids with 63 and enrolment ids with 64, which keeps the three
  // kinds apart. The profile tests name these ids, such as 6402 for an enrolment that has no
  // certificate, so renumbering breaks them.
  return [
    insured(
      {
        id: 6101,
        firstName: 'Marta',
        lastName: 'Iglesias Roca',
        gender: 'F',
        birthDate: '1987-04-22',
        phone: '+34600000101',
      },
      {
        home,
        entry: { id: 6301, type: 'primary', zirMagneticCardNumber: '40512345601' },
        enrollments: enrolled(6401, 'kivo_tirvela', 'reimbursements', 'physio_nutrition'),
        contract: contract('Estudio Olmo', -400, [{ type: 'reimbursements' }, { type: 'physio_nutrition' }]),
        iban: 'ES9121000418450200051332',
      },
    ),
    insured(
      {
        id: 6102,
        firstName: 'Andrés',
        lastName: 'Molina Vega',
        gender: 'M',
        birthDate: '1985-11-03',
        lang: 'en',
      },
      {
        home,
        entry: {
          id: 6302,
          type: 'partner',
          civilStatusWithPrimary: 'not_married',
          zirMagneticCardNumber: '40512345602',
        },
        enrollments: enrolled(6404, 'kivo_tirvela'),
        contract: contract('Estudio Olmo', -400),
      },
    ),
    insured(
      { id: 6103, firstName: 'Leo', lastName: 'Molina Iglesias', gender: 'M', birthDate: '2016-06-08' },
      child(6303, '40512345603'),
    ),
    insured(
      { id: 6104, firstName: 'Carla', lastName: 'Molina Iglesias', gender: 'F', birthDate: '2021-01-19' },
      child(6304, '40512345604'),
    ),
  ]
}

/**
 * The people differ so that each rule has somebody to meet it. 6107 has a product and no partner,
 * so one can be added; 6109 has only 'food', so adding a dependent is refused. 6106 is a company
 * administrator and no employee, and 6108 has not onboarded yet. 6105 and 6107 have covers that
 * are still to begin. Changing their products, families or birth dates can change what the tests
 * expect.
 */
export const samplePeople = (): Insured[] => [
  ...martasFamily(),
  insured(
    {
      id: 6105,
      firstName: 'Irene',
      lastName: 'Iglesias Roca',
      gender: 'F',
      birthDate: '1991-02-14',
      phone: '+34600000105',
      hasAccessToMeetingDoctors: true,
    },
    {
      home: inMadrid('Calle del Pez 9', '28004'),
      entry: { id: 6305, type: 'primary' },
      enrollments: enrolled(6405, 'food', 'kivo_dravo', 'transport', 'nursery'),
      contract: contract('Librería Faro', 20),
    },
  ),
  insured(
    {
      id: 6106,
      firstName: 'Tomás',
      lastName: 'Iglesias Prado',
      gender: 'M',
      birthDate: '1958-09-30',
      phone: '+34600000106',
    },
    {
      home: inMadrid('Calle de Ferraz 30', '28008'),
      entry: { id: 6306, type: 'primary' },
      capabilities: { ...EMPLOYEE, employee: false, companyAdmin: true },
      contract: contract('Estudio Olmo', -400),
    },
  ),
  insured(
    {
      id: 6107,
      firstName: 'Lucía',
      lastName: 'Serrano Ortiz',
      gender: 'F',
      birthDate: '1994-07-11',
      phone: '+34600000107',
    },
    {
      home: inMadrid('Calle de Toledo 48', '28005'),
      entry: { id: 6307, type: 'primary' },
      enrollments: enrolled(6409, 'kivo_dravo'),
      contract: contract('Librería Faro', 20),
    },
  ),
  insured(
    { id: 6108, firstName: 'Pablo', lastName: 'Herrera Luna', gender: 'M', birthDate: '1996-03-27' },
    {
      home: inMadrid('Calle de Embajadores 22', '28012'),
      entry: { id: 6308, type: 'primary' },
      capabilities: { ...EMPLOYEE, hasOnboarded: false },
      contract: contract('Estudio Olmo', 20),
    },
  ),
  insured(
    {
      id: 6109,
      firstName: 'Alba',
      lastName: 'Romero Sanz',
      gender: 'F',
      birthDate: '1998-12-05',
      phone: '+34600000109',
    },
    {
      home: inMadrid('Calle de Alcalá 140', '28009'),
      entry: { id: 6309, type: 'primary' },
      enrollments: enrolled(6410, 'food'),
      contract: contract('Librería Faro', -200),
    },
  ),
  insured(
    {
      id: 6110,
      firstName: 'Rocío',
      lastName: 'Marín Campos',
      gender: 'F',
      birthDate: '1989-10-12',
      phone: '+34600000110',
    },
    {
      home: inMadrid('Calle de Argumosa 17', '28012'),
      entry: { id: 6310, type: 'primary' },
      enrollments: enrolled(6411, 'food', 'kivo_dravo'),
      contract: contract('Librería Faro', -400),
      iban: 'ES7921000813610123456789',
    },
  ),
  insured(
    {
      id: 6111,
      firstName: 'Elsa',
      lastName: 'Prieto Gil',
      gender: 'F',
      birthDate: '1992-08-19',
      phone: '+34600000111',
    },
    {
      home: inMadrid('Calle de Hortaleza 55', '28004'),
      entry: { id: 6311, type: 'primary', zirMagneticCardNumber: '40512345611' },
      enrollments: enrolled(6413, 'kivo_tirvela'),
      contract: contract('Librería Faro', -400),
    },
  ),
]
