import { useEffect, useEffectEvent, useState } from 'react'
import { useHospitalizationDeclarationsQuery } from '@/api-sdk/be/hospitalizations'
import type { Id } from '@/api-sdk/core'
import { Alert, Button, Screen, Text } from '@/design-system'
import { failureText } from '@/shared/common-mobile/forms/failures'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { SuccessView } from '@/shared/common-mobile/screens/SuccessView'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { BeErrorScreen } from '../../../screens/BeErrorScreen'
import { useT, type BeScreen } from '../../../typed'
import { useHospitalStep } from './context'
import { toDeclaration } from './steps'
import { useRequestHospitalizationDeclarationMutation } from './useRequestHospitalizationDeclarationMutation'

export default function HospitalFinishScreen({ navigation }: BeScreen<'HospitalFinish'>) {
  const t = useT()
  const { answers, isHidden, dependentName } = useHospitalStep()
  const declare = useRequestHospitalizationDeclarationMutation()
  const { guard, isDone, failure } = useSendGuard()
  const [earlierVersion, setEarlierVersion] = useState<{
    heldBefore: Id[]
    days: string[]
    replacedAt: number
  }>()
  const { data: stays, dataUpdatedAt, isFetching } = useHospitalizationDeclarationsQuery()
  const goHome = () => navigation.navigate('Home', { tab: 'careJournal' })

  const send = () =>
    guard(async () => {
      const declaration = toDeclaration(answers)
      if (!declaration) throw new Error('An answer is missing')
      const earlier = await declare(declaration)
      setEarlierVersion(earlier && { ...earlier, replacedAt: Date.now() })
      return DONE
    })

  /** Only a list from after the sending can show that it holds nothing but the last version. It is on its way by then. */
  function mayHoldBoth() {
    if (!earlierVersion) return false
    const { heldBefore, days, replacedAt } = earlierVersion
    if (!stays || dataUpdatedAt < replacedAt) return !isFetching
    const versions = stays.filter(
      ({ id, plannedAt }) => !heldBefore.includes(id) && days.some((day) => plannedAt?.startsWith(day)),
    )
    return versions.length > 1
  }
  const sendOnOpening = useEffectEvent(send)
  useEffect(() => void sendOnOpening(), [])

  // From the summary the same stay could be sent again: only a failure leads back to it. On a bad line the request goes on
  // by itself once the member leaves.
  usePreventNavigatingBack({ customAndroidHandler: () => (failure ? navigation.goBack() : goHome()) })

  if (failure)
    return (
      <BeErrorScreen
        message={failureText(failure, t('app:hospitalFinish.failed'))}
        onPress={send}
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
          : t('app:hospitalFinish.message')}
      </Text>
      {mayHoldBoth() && (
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
