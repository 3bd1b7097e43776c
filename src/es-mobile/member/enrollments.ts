import { listedSoFar } from '@/api-sdk/core'
import {
  filterInsuranceProductEnrollment,
  PAYMENT_BENEFITS,
  useGetUserEnrollments,
  type EnrollmentType,
} from '@/api-sdk/es/enrollments'

/** Empty for a visitor. Behind the gate they are loaded. */
export const useEnrollmentTypes = (): EnrollmentType[] =>
  listedSoFar(useGetUserEnrollments().data).map(({ type }) => type)

/** Whether the member's cover pays the doctors of the network. Nothing for a visitor. */
export const useIsInNetwork = () => useGetUserEnrollments().data?.some(({ type }) => type === 'kivo_tirvela')

/** The first health product that the member is enrolled in. */
export function useGetUserInsuranceProduct() {
  const { data, isLoading } = useGetUserEnrollments()
  const enrollment = data?.find(filterInsuranceProductEnrollment)
  return { isInitialLoading: isLoading, product: enrollment?.type ?? null }
}

export function useGetUserBenefits() {
  const types = useEnrollmentTypes()
  return {
    food: types.includes('food'),
    nursery: types.includes('nursery'),
    transport: types.includes('transport'),
    /** Any of the three. */
    hasPayment: PAYMENT_BENEFITS.some((benefit) => types.includes(benefit)),
  }
}
