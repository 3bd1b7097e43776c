import { useCurrentUserQuery } from '@/api-sdk/es/profile'
import { Button, Screen } from '@/design-system'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { SuccessView } from '@/shared/common-mobile/screens/SuccessView'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { IntercomHelpIcon } from '../../support/IntercomHelpIcon'
import { useT, type EsScreen } from '../../typed'
import { useAuthorization } from './useAuthorization'
import { EMPTY_REQUEST } from './authorizationSlice'

export default function AuthorizationSuccessScreen({ navigation }: EsScreen<'AuthorizationSuccess'>) {
  const t = useT()
  const { update } = useAuthorization()

  function close() {
    update(EMPTY_REQUEST)
    navigation.reset({ routes: [{ name: 'AuthorizationCareAct' }] })
  }
  usePreventNavigatingBack({ customAndroidHandler: close })

  return (
    <WhenLoaded query={useCurrentUserQuery()}>
      {({ email }) => (
        <StepPage
          title={t('app:authorization.success.title')}
          subtitle={t('app:authorization.success.description', { email: email ?? '' })}
          leftItem={<Screen.BackButton visual="CloseAlt" onPress={close} />}
          rightItem={<IntercomHelpIcon />}
          footer={
            <Button size="lg" onPress={close}>
              {t('app:authorization.success.confirm')}
            </Button>
          }
        >
          <SuccessView />
        </StepPage>
      )}
    </WhenLoaded>
  )
}
