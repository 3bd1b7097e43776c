import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { Button, Screen } from '@/design-system'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { SuccessView } from '@/shared/common-mobile/screens/SuccessView'
import { useAfterPause } from '@/shared/common-mobile/search/useAfterPause'
import { shouldRequestRating } from '../../member/appRating'
import { useT, type EsScreen } from '../../typed'

const READING_TIME_MS = 3000

export default function GetReimbursedSuccessScreen({ navigation }: EsScreen<'GetReimbursedSuccess'>) {
  const t = useT()
  const [hasPlayed, setHasPlayed] = useState(false)

  function leave() {
    shouldRequestRating.set(true)
    navigation.navigate('Home')
  }

  useAfterPause(useIsFocused() && hasPlayed, READING_TIME_MS, leave)
  usePreventNavigatingBack({ customAndroidHandler: leave })

  return (
    <StepPage
      title={t('app:postCare.success.title')}
      subtitle={t('app:postCare.success.description')}
      leftItem={null}
      rightItem={<Screen.BackButton visual="CloseAlt" onPress={leave} />}
      footer={
        <Button size="lg" onPress={leave}>
          {t('app:postCare.success.action')}
        </Button>
      }
    >
      <SuccessView onAnimationFinish={() => setHasPlayed(true)} />
    </StepPage>
  )
}
