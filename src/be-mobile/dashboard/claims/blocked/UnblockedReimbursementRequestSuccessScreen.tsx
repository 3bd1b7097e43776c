import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { Screen, Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { SuccessView } from '@/shared/common-mobile/screens/SuccessView'
import { useAfterPause } from '@/shared/common-mobile/search/useAfterPause'
import { useT, type BeScreen } from '../../../typed'

export default function UnblockedReimbursementRequestSuccessScreen({
  navigation,
}: BeScreen<'UnblockedReimbursementRequestSuccess'>) {
  const t = useT()
  const [hasPlayed, setHasPlayed] = useState(false)
  const goHome = () => navigation.navigate('Home')
  // The timer must not throw the member out of another screen.
  useAfterPause(useIsFocused() && hasPlayed, 3000, goHome)

  return (
    <StepPage
      title={t('app:reimbursementRequests.unblockRequest.successScreen.title')}
      leftItem={<Screen.BackButton onPress={goHome} />}
    >
      <Text size="size16">{t('app:reimbursementRequests.unblockRequest.successScreen.paragraph')}</Text>
      <SuccessView onAnimationFinish={() => setHasPlayed(true)} />
    </StepPage>
  )
}
