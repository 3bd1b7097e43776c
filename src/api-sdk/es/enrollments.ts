import { forCurrentUser, query, url, wholeList, type Id } from '../core/endpoints'

export const INSURANCE_PRODUCTS = ['kivo_dravo', 'kivo_tirvela'] as const
export const INSURANCE_ADDONS = ['reimbursements', 'pharmacy', 'optical', 'physio_nutrition', 'pec'] as const
/** The benefits that are paid with the card. */
export const PAYMENT_BENEFITS = ['food', 'nursery', 'transport'] as const
export const BENEFITS = [...PAYMENT_BENEFITS, 'learning'] as const

export type InsuranceProduct = (typeof INSURANCE_PRODUCTS)[number]
export type InsuranceAddOn = (typeof INSURANCE_ADDONS)[number]
export type PaymentBenefit = (typeof PAYMENT_BENEFITS)[number]
export type EnrollmentType = InsuranceProduct | InsuranceAddOn | (typeof BENEFITS)[number]

export interface EsEnrollment<Type extends EnrollmentType = EnrollmentType> {
  id: number
  type: Type
}

const isOneOf =
  <Type extends EnrollmentType>(types: readonly Type[]) =>
  (enrollment: EsEnrollment): enrollment is EsEnrollment<Type> =>
    types.some((type) => type === enrollment.type)

export const isEnrollmentInsurance = isOneOf([...INSURANCE_PRODUCTS, ...INSURANCE_ADDONS])
export const filterInsuranceProductEnrollment = isOneOf(INSURANCE_PRODUCTS)
export const isEnrollmentHealthyBenefits = isOneOf(BENEFITS)

export const useGetUserEnrollments = forCurrentUser(
  query((userId: Id) => ({
    key: ['UserEnrollments', userId],
    get: url<EsEnrollment[]>`/users/${userId}/enrollments`,
    // Without one of its rows, the member would silently lose a product's screens.
    shape: wholeList({ id: 'number', type: 'string' }),
  })),
)
