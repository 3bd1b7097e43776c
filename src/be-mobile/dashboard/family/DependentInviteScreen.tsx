import { useIsFocused } from '@react-navigation/native'
import { useDependentsQuery, useInviteDependentMutation } from '@/api-sdk/be/family'
import { DependentInvite } from '@/shared/common-mobile/family/adding/DependentInvite'
import type { BeScreen } from '../../typed'
import { partnerOf } from './people'

export default function DependentInviteScreen({ navigation, route }: BeScreen<'DependentInvite'>) {
  const dependents = useDependentsQuery({})
  const invite = useInviteDependentMutation()
  const isFocused = useIsFocused()
  return (
    <DependentInvite
      partner={partnerOf(dependents.data)?.user}
      isWaiting={dependents.isFetching || !isFocused}
      hideBackButton
      inviteDependent={invite.mutateAsync}
      onLeave={(partnerJustInvited) =>
        navigation.navigate('Profile', { ...route.params, partnerJustInvited })
      }
    />
  )
}
