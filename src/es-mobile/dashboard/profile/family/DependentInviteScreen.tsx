import { useIsFocused } from '@react-navigation/native'
import { useInviteDependentMutation } from '@/api-sdk/es/family'
import { DependentInvite } from '@/shared/common-mobile/family/adding/DependentInvite'
import type { EsScreen } from '../../../typed'
import { useFamily } from '../useFamily'

export default function DependentInviteScreen({ navigation, route }: EsScreen<'DependentInvite'>) {
  const { query, partner } = useFamily()
  const invite = useInviteDependentMutation()
  const isFocused = useIsFocused()
  return (
    <DependentInvite
      partner={partner?.user}
      isWaiting={query.isFetching || !isFocused}
      hideBackButton={Boolean(route.params?.partnerJustAdded)}
      inviteDependent={invite.mutateAsync}
      onLeave={(partnerJustInvited) => navigation.popTo('Profile', { ...route.params, partnerJustInvited })}
    />
  )
}
