import { useCapabilitiesQuery, type EsCapabilities } from '@/api-sdk/es/profile'
import { useGetUserBenefits } from './enrollments'

/** Whoever has left the company, or has yet to finish signing up, has none. */
export const hasTabs = ({ employee, hasOnboarded }: EsCapabilities) => employee && hasOnboarded

/** Whether the tab "Payments" lists what the payment card has paid. Without that, it is called "Claims". */
export function useHasPaymentsTab() {
  const { data: capabilities } = useCapabilitiesQuery()
  const { hasPayment } = useGetUserBenefits()
  return hasPayment && capabilities !== undefined && hasTabs(capabilities)
}
