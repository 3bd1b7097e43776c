/*
 * True in production for a member whose `duDoziza` capability is set; missing data counts as no.
 */
import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import { useBeConfig } from '../config'

export function useMayReportProblems() {
  const isStaff = useCapabilitiesQuery().data?.duDoziza === true
  return useBeConfig().env === 'prod' && isStaff
}
