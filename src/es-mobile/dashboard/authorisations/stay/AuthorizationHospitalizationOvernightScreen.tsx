import { Action, Screen } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type EsScreen } from '../../../typed'
import { useAuthorization } from '../useAuthorization'

export default function AuthorizationHospitalizationOvernightScreen({
  navigation,
}: EsScreen<'AuthorizationHospitalizationOvernight'>) {
  const t = useT()
  const { update } = useAuthorization()

  function answer(hospitalizationOvernightStay: boolean | null) {
    update({ hospitalizationOvernightStay })
    navigation.navigate('AuthorizationInformationForm')
  }

  return (
    <StepPage
      title={t('app:authorization.hospitalizationOvernight.title')}
      rightItem={<Screen.NavButton text={t('app:authorization.skip')} onPress={() => answer(null)} />}
    >
      <Action
        title={t('app:authorization.hospitalizationOvernight.no')}
        subtitle={t('app:authorization.hospitalizationOvernight.noDescription')}
        decorProps={{ type: 'emoji', visual: '🚶‍♂️' }}
        onPress={() => answer(false)}
      />
      <Action
        title={t('app:authorization.hospitalizationOvernight.yes')}
        subtitle={t('app:authorization.hospitalizationOvernight.yesDescription')}
        decorProps={{ type: 'emoji', visual: '🛌' }}
        onPress={() => answer(true)}
      />
    </StepPage>
  )
}
