import { useCurrentUserQuery } from '@/api-sdk/es/profile'
import { Loader, Screen } from '@/design-system'
import { UpdateLanguage } from '@/shared/common-mobile/personal-info/rows'
import { PersonRows } from './personal-info/PersonRows'

/** The profile of a member without a health product, who has no family here and no papers. */
export function UserProfileBenefits() {
  const { data: user } = useCurrentUserQuery()
  if (!user) return <Loader />
  return (
    <Screen.Wrapper>
      <PersonRows user={user} mayEdit showsAddress />
      <UpdateLanguage />
    </Screen.Wrapper>
  )
}
