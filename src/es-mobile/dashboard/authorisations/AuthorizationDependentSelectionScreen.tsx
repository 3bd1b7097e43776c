import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { Action } from '@/design-system'
import { getDependentEmoji } from '@/shared/common-mobile/family/dependentEmoji'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type EsScreen } from '../../typed'
import { firstNamesOf } from '../../member/firstNamesOf'
import { withPerson } from './steps'
import { useAuthorization } from './useAuthorization'

export default function AuthorizationDependentSelectionScreen({
  navigation,
}: EsScreen<'AuthorizationDependentSelection'>) {
  const t = useT()
  const { request, update } = useAuthorization()

  function choose(dependentId: number) {
    update(withPerson(request, dependentId))
    navigation.navigate('AuthorizationInformationForm')
  }

  return (
    <WhenLoaded query={useUserDependentsQuery()}>
      {(family) => (
        <StepPage title={t('app:authorization.dependent.title')}>
          {family.map((dependent, index) => (
            <Action
              key={dependent.id}
              title={firstNamesOf(family)[index]}
              decorProps={{ type: 'emoji', visual: getDependentEmoji(dependent) }}
              onPress={() => choose(dependent.id)}
            />
          ))}
        </StepPage>
      )}
    </WhenLoaded>
  )
}
