import type { CareActInfo, CareActSource, CarePayment } from '../../src/api-sdk/be/records/careEvent'
import type { InsuranceLimit } from '../../src/api-sdk/be/records/cover'
import type { HospitalizationDeclaration } from '../../src/api-sdk/be/records/hospitalization'
import type { SevereIllness } from '../../src/api-sdk/be/records/severeIllness'
import { day } from '../http'
import type { Care, Request } from './records'

/** In cents: what was invoiced, what the mutuality paid, what the insurer paid. */
type Amounts = [invoiced: number, mutuality: number, kivo: number]

export function act(
  id: number,
  careActType: string,
  amounts: Amounts,
  more?: Partial<CareActInfo>,
): CareActInfo {
  const [invoiced, mutuality, kivo] = amounts
  return {
    careActConsolidatedInfoId: id,
    coverageDecision: 'ambulatory',
    percentReimbursed: 80,
    careActType,
    actIdCode: null,
    description: null,
    quantity: 1,
    amountInvoicedInCents: invoiced,
    amountCoveredByMutualityInCents: mutuality,
    amountPaidInCents: invoiced - mutuality,
    amountCoveredByKivoInCents: kivo,
    rejectionReasons: [],
    customComment: null,
    limitTypeReached: null,
    ...more,
  }
}

type NewCare = Pick<Care, 'id' | 'careType' | 'startDate' | 'insuranceProfileId' | 'careActsInfo'> &
  Partial<Care>

/** Its totals are the sums of its acts. */
export function care(fields: NewCare): Care {
  const total = (amount: keyof CareActInfo & `amount${string}`) =>
    fields.careActsInfo.reduce((sum, one) => sum + one[amount], 0)
  return {
    policyId: 2401,
    status: 'validated',
    healthPractitionerName: null,
    totalAmountInvoicedInCents: total('amountInvoicedInCents'),
    totalAmountCoveredByMutualityInCents: total('amountCoveredByMutualityInCents'),
    totalAmountCoveredByKivoInCents: total('amountCoveredByKivoInCents'),
    careActsSources: [],
    relatedHospitalizationDeclarations: [],
    impactedLimits: [],
    payments: [],
    ...fields,
  }
}

const paidToLotte = (paymentId: number, amountInCents: number, on: number): CarePayment => ({
  paymentId,
  amountInCents,
  submittedAt: `${day(on)}T08:00:00Z`,
  recipientType: 'user',
  iban: 'BE68539007547034',
  hospitalName: null,
})

const physiotherapyInvoice = (): CareActSource => ({
  sourceType: 'document',
  sourceId: 3201,
  documentType: 'generic_invoice',
  uploadedOrRetrievedAt: `${day(-38)}T18:20:00Z`,
  documentPolicyScopedNumber: '14',
})

/** What Lotte's two paid cares have used. */
export const ambulatoryLimit = (): InsuranceLimit => ({
  limitType: 'ambulatory',
  consumedAmountInCents: 2000,
  effectiveLimitAmountInCents: 150_000,
  startDate: `${day().slice(0, 4)}-01-01`,
  endDate: `${day().slice(0, 4)}-12-31`,
  careActConsolidatedInfos: [
    { id: 5001, careActType: 'doctor_visit', startDate: day(-12), amountReimbursedByKivoInCents: 560 },
    { id: 5002, careActType: 'physiotherapy', startDate: day(-40), amountReimbursedByKivoInCents: 1440 },
  ],
})

export const sampleCares = (): Care[] => [
  care({
    id: 3003,
    careType: 'medicines',
    startDate: day(-2),
    status: 'in_progress',
    insuranceProfileId: 2203,
    healthPractitionerName: 'Apotheek Het Zuid',
    careActsInfo: [act(5004, 'medicines', [2350, 0, 0])],
  }),
  care({
    id: 3001,
    careType: 'doctor_s_honorary',
    startDate: day(-12),
    insuranceProfileId: 2201,
    healthPractitionerName: 'Dr. An Verhoeven',
    careActsInfo: [act(5001, 'doctor_visit', [3200, 2500, 560], { actIdCode: '101076' })],
    impactedLimits: [ambulatoryLimit()],
    payments: [paidToLotte(4002, 560, -7)],
  }),
  care({
    id: 3004,
    careType: 'lab_tests',
    startDate: day(-17),
    status: 'on_hold',
    insuranceProfileId: 2202,
    healthPractitionerName: 'Labo Noord',
    careActsInfo: [
      act(5005, 'lab_tests', [5400, 3900, 0], { coverageDecision: 'on_hold', percentReimbursed: 0 }),
    ],
  }),
  care({
    id: 3002,
    careType: 'paramedical_treatments_if_prescribed',
    startDate: day(-40),
    insuranceProfileId: 2201,
    healthPractitionerName: 'Praktijk Zuid',
    careActsInfo: [
      act(5002, 'physiotherapy', [6000, 4200, 1440], {
        actIdCode: '560011',
        description: 'Individuele zitting',
        quantity: 2,
      }),
      act(5003, 'medical_device', [3000, 0, 0], {
        coverageDecision: 'reject',
        percentReimbursed: 0,
        description: 'Nekkussen',
        rejectionReasons: ['not_covered'],
      }),
    ],
    careActsSources: [physiotherapyInvoice()],
    payments: [paidToLotte(4001, 1440, -31)],
  }),
  care({
    id: 3090,
    policyId: 2420,
    careType: 'vaccines',
    startDate: day(-3),
    status: 'in_progress',
    insuranceProfileId: 2220,
    careActsInfo: [act(5090, 'medicines', [4800, 0, 0])],
  }),
]

const noorsStay = (
  id: number,
  status: HospitalizationDeclaration['status'],
  on: number,
  more: Partial<HospitalizationDeclaration>,
): HospitalizationDeclaration => ({
  id,
  status,
  type: 'disease',
  plannedAt: day(on),
  insuranceProfileId: 2203,
  hospitalInformed: false,
  preHospitalizationStart: null,
  postHospitalizationEnd: null,
  description: null,
  accidentCircumstance: null,
  roomType: 'multi',
  hospitalName: 'Kinderziekenhuis De Vlinder',
  beneficiaryFirstName: 'Noor',
  ...more,
})

export const sampleDeclarations = (): HospitalizationDeclaration[] => [
  {
    id: 3301,
    status: 'covered',
    type: 'disease',
    plannedAt: day(24),
    insuranceProfileId: 2202,
    hospitalInformed: false,
    preHospitalizationStart: day(-6),
    postHospitalizationEnd: day(114),
    description: 'Knieoperatie',
    accidentCircumstance: null,
    roomType: 'multi',
    hospitalName: 'Ziekenhuis De Linde',
    beneficiaryFirstName: 'Karim',
  },
  noorsStay(3302, 'more_information_required', 12, { description: 'Amandelen verwijderen' }),
  noorsStay(3303, 'in_review', 110, {
    type: 'examination',
    description: 'Slaaponderzoek',
    roomType: 'unknown',
  }),
  noorsStay(3304, 'partially_covered', -75, {
    type: 'accident',
    accidentCircumstance: 'school',
    description: 'Gebroken pols',
    roomType: 'single',
    hospitalInformed: true,
    preHospitalizationStart: day(-105),
    postHospitalizationEnd: day(15),
  }),
  noorsStay(3305, 'not_covered', -150, { description: 'Oorcorrectie' }),
]

export const sampleIllnesses = (): SevereIllness[] => [
  {
    id: 3401,
    insuranceProfileId: 2202,
    startDate: day(-200),
    endDate: null,
    severeIllnessType: 'diabetes',
    medicalDocuments: [],
  },
]

const blockedClaim = (
  id: number,
  userId: number,
  beneficiaryId: number,
  beneficiaryFirstName: string,
): Request => ({
  id,
  userId,
  beneficiaryId,
  beneficiaryFirstName,
  requestType: 'claim',
  status: 'blocked',
  isArchived: false,
  createdAt: `${day(-5)}T10:15:00Z`,
})

export const sampleRequests = () => [
  blockedClaim(3501, 2101, 2103, 'Noor'),
  blockedClaim(3590, 2120, 2120, 'Fien'),
]
