import { useIsFocused } from '@react-navigation/native'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { useCapabilitiesQuery } from '@/api-sdk/be/profile'
import { useAddressQuery } from '@/api-sdk/common/address'
import { FamilyNotices } from '@/shared/common-mobile/family/adding/FamilyNotices'
import type { FamilyNews } from '@/shared/common-mobile/family/adding/feature'
import { partnerOf } from './people'

export function ProfileNotices({ news, onChange }: { news?: FamilyNews; onChange(news: FamilyNews): void }) {
  const address = useAddressQuery()
  const getsCard = useCapabilitiesQuery().data?.hospitalization
  const partner = partnerOf(useDependentsQuery({}).data)
  const isFocused = useIsFocused()
  return (
    <FamilyNotices
      news={isFocused && (address.data || address.isFetched) ? news : undefined}
      partnerName={partner?.user.firstName}
      cardAddress={getsCard ? address.data : undefined}
      onChange={onChange}
    />
  )
}
