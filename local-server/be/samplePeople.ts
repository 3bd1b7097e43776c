import type { BeContractInfo } from '../../src/api-sdk/be/records/contract'
import type { HealthCoverage } from '../../src/api-sdk/be/records/cover'
import type { Person } from '../../src/api-sdk/be/records/user'
import { day } from '../http'
import type { Insured, Policy } from './records'

const START = '2022-02-01'

const contract = (companyName: string): BeContractInfo => ({
  companyName,
  participationSchema: 'percentage',
  primaryPrice: 2600,
  primaryParticipation: 100,
  partnerPrice: 2600,
  partnerParticipation: 50,
  childPrice: 1150,
  childParticipation: 100,
  affiliationDelay: null,
  dependentCoverageModule: {
    name: 'base',
    coverages: ['hospitalization', 'ambulatory'],
    partnerPrice: 2600,
    childPrice: 1150,
  },
  additionalCoverageModules: [
    {
      name: 'plus',
      coverages: ['hospitalization', 'ambulatory', 'dental'],
      partnerPrice: 3400,
      childPrice: 1500,
    },
  ],
})

const healthCoverage = (): HealthCoverage => ({
  dailyCare: true,
  hospitalization: true,
  dental: false,
  severeIllness: true,
  assistanceAbroad: true,
  waitingPeriod: null,
  dailyCareRate: 80,
  hospitalizationRate: 100,
  dentalRate: 0,
  severeIllnessesRate: 100,
  personalContributionInCents: 12_500,
  preHospitalizationDays: 30,
  postHospitalizationDays: 90,
})

export const policy = (
  id: number,
  companyName: string,
  street: string,
  postalCode: string,
  city: string,
): Policy => ({
  id,
  coverage: { coverageStartDate: START, coverageEndDate: null, isOnboarded: true },
  contract: contract(companyName),
  address: { street, postalCode, city },
  flexben: null,
  isFlexbenCoverageOnHold: false,
})

/** Somebody with the contract's usual cover and nothing under way. Their other ids and numbers follow from the user's. */
export function insured(
  policy: Policy,
  type: Insured['type'],
  person: Person,
  more?: Partial<Insured>,
): Insured {
  const rank = person.id - 2101
  return {
    user: { ...person, lang: 'nl', createdAt: '2022-01-10T09:00:00Z' },
    policy,
    enrollmentId: person.id + 200,
    type,
    startDate: START,
    profile: {
      id: person.id + 100,
      assurCardNumber: String(412_087_365 + rank),
      assurPharmaId: String(90_417_720_158 + rank),
      mutuality: type === 'child' ? null : { label: 'Mutualiteit De Linde' },
    },
    iban: null,
    healthCoverage: healthCoverage(),
    capabilities: {
      videoConsultation: true,
      videoTherapy: true,
      mindfulness: true,
      wellbeingSpecialists: true,
      dependentManagement: true,
      duDoziza: false,
    },
    limits: [],
    balance: { balanceInCents: 0, balanceOverpaymentType: 'mixed', lastOverpaymentEvent: null },
    ...more,
  }
}

export function child(id: number, name: string, gender: Person['gender'], birthDate: string): Person {
  const [firstName = '', lastName = ''] = name.split(' ')
  return { id, firstName, lastName, gender, birthDate, email: null }
}

const adult = (...fields: Parameters<typeof child>): Person => ({
  ...child(...fields),
  email: `${fields[1].toLowerCase().replace(' ', '.')}@example.test`,
})

const debt = (cents: number): Insured['balance'] => ({
  balanceInCents: -cents,
  balanceOverpaymentType: 'mutuality_correction',
  lastOverpaymentEvent: {
    eventCreatedAt: `${day(-8)}T10:00:00Z`,
    careActDate: day(-70),
    comment: null, // worded by the journal, for whoever asks
  },
})

/** Lotte's family; Wout, who is single and has nothing under way; and Fien, whose records are foreign to both. */
export function samplePeople(): Insured[] {
  const peeters = policy(2401, 'Studio Schelde', 'Scheldestraat 18', '2000', 'Antwerpen')
  const claes = policy(2410, 'Studio Schelde', 'Korenmarkt 7', '9000', 'Gent')
  const wouters = policy(2420, 'Drukkerij Dijle', 'Naamsestraat 41', '3000', 'Leuven')
  return [
    insured(peeters, 'primary', adult(2101, 'Lotte Peeters', 'F', '1984-09-17'), {
      iban: 'BE68539007547034',
    }),
    insured(peeters, 'partner', adult(2102, 'Karim Benali', 'M', '1982-03-05'), {
      iban: 'BE71096123456769',
      balance: debt(1860),
    }),
    insured(peeters, 'child', child(2103, 'Noor Benali', 'F', '2015-06-21')),
    insured(peeters, 'child', child(2104, 'Elias Benali', 'M', '2018-11-02')),
    insured(claes, 'primary', adult(2110, 'Wout Claes', 'M', '1994-04-12'), { iban: 'BE62510007547061' }),
    insured(wouters, 'primary', adult(2120, 'Fien Wouters', 'F', '1977-01-30'), { balance: debt(4200) }),
  ]
}
