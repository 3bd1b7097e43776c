import type { Consent } from '@/api-sdk/clinic/consent'

export type HealthService = 'prevention' | 'clinic'

type UseUpdate = () => { mutateAsync(change: Consent): Promise<unknown>; isPending: boolean }

/** Where a country keeps the two consents. An update shows in `useMember` at once, and is taken back if it fails. */
export interface ConsentRecord {
  useMember(): {
    data?: {
      hasGivenConsentForClinicAt?: string | null
      hasGivenConsentForPrevention?: boolean | null
    }
  }
  /** Nothing while that isn't known. */
  useHasChildren(): boolean | undefined
  useUpdateClinic: UseUpdate
  useUpdatePrevention: UseUpdate
}
