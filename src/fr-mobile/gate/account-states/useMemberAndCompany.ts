import { useCurrentUserId } from '@/api-sdk/core'
import { useUserCompanyQuery } from '@/api-sdk/fr/company/userCompany'
import { useUserQuery } from '@/api-sdk/fr/profile/user'
import { useT } from '../../typed'

/** The names in the sentences about an exemption. They read well before both have arrived, too. */
export function useMemberAndCompany() {
  const t = useT()
  const userId = useCurrentUserId()
  const user = useUserQuery(userId)
  const company = useUserCompanyQuery(userId)
  return {
    firstName: user.data?.firstName,
    company: company.data?.displayName || t('app:exemptingCompany.unknown'),
  }
}
