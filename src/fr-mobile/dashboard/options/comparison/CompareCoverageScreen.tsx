import { useRef, useState } from 'react'
import { Screen } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { WebPage } from '@/platform/WebPage'
import { useFrConfig } from '../../../config'
import { WebviewError } from '../../../signing/WebviewError'
import { useT, type FrScreen } from '../../../typed'
import { comparisonPageUri, readComparison } from './comparisonPage'

/** Any screen may open it, with the plan's version. What is chosen there is subscribed here. */
export default function SubscribeOptionCompareCoverage({
  navigation,
  route,
}: FrScreen<'SubscribeOptionCompareCoverage'>) {
  const t = useT()
  const language = useLanguage()
  const { WEB_HOST } = useFrConfig()
  const [isPageLost, setIsPageLost] = useState(false)
  // An address can come twice.
  const isLeft = useRef(false)

  function follow(address: string) {
    const { isClosed, screen, selectedOptionNumber } = readComparison(address, WEB_HOST)
    if (isLeft.current || !(isClosed || screen)) return
    isLeft.current = true
    navigation.goBack()
    if (screen) navigation.navigate(screen, { selectedOptionNumber })
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('app:subscribeOptionCompareCoverage.title')}
        alwaysShowTitle
        leftItem={<Screen.BackButton />}
      />
      {isPageLost ? (
        <WebviewError onRefresh={() => setIsPageLost(false)} onBack={navigation.goBack} />
      ) : (
        <WebPage
          uri={comparisonPageUri(WEB_HOST, language, route.params)}
          label={t('app:subscribeOptionCompareCoverage.title')}
          canSwipeBack
          onAddress={follow}
          onFailure={() => setIsPageLost(true)}
        />
      )}
    </Screen.Container>
  )
}
