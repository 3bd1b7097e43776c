import { StackActions } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { Screen, showToast } from '@/design-system'
import { WebPage } from '@/platform/WebPage'
import { WebviewError } from '../../../../signing/WebviewError'
import { useT, type FrScreen } from '../../../../typed'
import { readAgencyAnswer } from './agencyAnswer'

/** The employment agency's site, on which the member lets it give us the proof. */
export default function PoleEmploiIframeScreen({ navigation, route }: FrScreen<'PoleEmploiIframe'>) {
  const { poleEmploiUrl } = route.params
  const t = useT()
  const [isPageLost, setIsPageLost] = useState(false)
  const hasAnswered = useRef(false)

  function watch(address: string) {
    const answer = readAgencyAnswer(address, poleEmploiUrl)
    // An address can be told twice, and a code works once.
    if (!answer || hasAnswered.current) return
    hasAnswered.current = true
    if (answer === 'refused') {
      showToast({ message: t('app:poleEmploiFlow.refused') })
      navigation.goBack()
    } else navigation.dispatch(StackActions.popTo('MonthlyAniJustificationItem', answer, { merge: true }))
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={t('app:poleEmploiFlow.agency')} alwaysShowTitle leftItem={<Screen.BackButton />} />
      {isPageLost ? (
        <WebviewError onRefresh={() => setIsPageLost(false)} onBack={navigation.goBack} />
      ) : (
        <WebPage
          uri={poleEmploiUrl}
          label={t('app:poleEmploiFlow.agency')}
          onAddress={watch}
          onFailure={() => setIsPageLost(!hasAnswered.current)}
        />
      )}
    </Screen.Container>
  )
}
