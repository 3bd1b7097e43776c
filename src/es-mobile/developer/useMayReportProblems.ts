import { useCapabilitiesQuery } from '@/api-sdk/es/profile'
import { useEsConfig } from '../config'

export function useMayReportProblems() {
  const isStaff = useCapabilitiesQuery().data?.duDoziza === true
  return useEsConfig().env === 'prod' && isStaff
}
