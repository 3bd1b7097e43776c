import { useEffect, useEffectEvent } from 'react'
import { Alert, Button, Screen, Text } from '@/design-system'
import { failureText } from '@/shared/common-mobile/forms/failures'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { SuccessView } from '@/shared/common-mobile/screens/SuccessView'
import { useMayExtendCover } from '../../../member/useMayExtendCover'
import { BeErrorScreen } from '../../../screens/BeErrorScreen'
import { useT, type BeScreen } from '../../../typed'
import { useHospitalStep } from './context'
import { useDeclareStay } from './useDeclareStay'

export default function HospitalFinishScreen({ navigation }: BeScreen<'HospitalFinish'>) {
  const t = useT()
  const { isHidden, dependentName, answers } = useHospitalStep()
  const { hospitalizationDeclarationType: reason, dependent } = answers
  // The policy insures no grandchildren.
  const mayAddBaby = useMayExtendCover() && reason === 'child_birth' && dependent?.type !== 'child'
  const { declare, isDone, failure, mayHoldBoth } = useDeclareStay()
  const goHome = () => navigation.navigate('Home', { tab: 'careJournal' })

  const declareOnOpening = useEffectEvent(declare)
  useEffect(() => void declareOnOpening(), [])

  // From the summary the same stay could be sent again: only a failure leads back to it. On a bad line the request goes on
  // by itself once the member leaves.
  usePreventNavigatingBack({ customAndroidHandler: () => (failure ? navigation.goBack() : goHome()) })

  if (failure)
    return (
      <BeErrorScreen
        message={failureText(failure, t('app:hospitalFinish.failed'))}
        onPress={declare}
        showLogoutButton={false}
      />
    )
  if (!isDone)
    return <LoadingScreenContainer leftItem={<Screen.BackButton visual="Close" onPress={goHome} />} />

  const close = (
    <Button size="lg" onPress={goHome}>
      {t(isHidden ? 'app:ctaClose' : 'app:hospitalFinish.button')}
    </Button>
  )
  return (
    <StepPage title={t('app:hospitalFinish.title')} leftItem={null} footer={close}>
      <Text>
        {isHidden
          ? t('app:hospitalFinish.hiddenMessage', { firstName: dependentName })
          : t(mayAddBaby ? 'app:hospitalFinish.childbirthMessage' : 'app:hospitalFinish.message')}
      </Text>
      {mayHoldBoth && (
        <Alert
          variant="warning"
          description={t('app:hospitalFinish.earlierVersion')}
          sx={{ marginTop: '$px16' }}
        />
      )}
      <SuccessView />
    </StepPage>
  )
}
