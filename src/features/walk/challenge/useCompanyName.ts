import { useGetWalkUserInfoQuery } from '@/api-sdk/fr/walk'
import { useT } from '../typed'

/** Our texts also read well with "your company" in its place. */
export function useCompanyName() {
  const t = useT()
  const { data } = useGetWalkUserInfoQuery()
  return data?.accountName || t('walkingChallenge:collectiveChallenge.yourCompany')
}
