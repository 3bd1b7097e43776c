import { useState } from 'react'
import { useGetUserEnrollments } from '@/api-sdk/es/enrollments'
import { Screen, Spacer, TabList } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { CoverageBanner } from '../../member/CoverageBanner'
import { useEnrollmentTypes } from '../../member/enrollments'
import { EsErrorScreen } from '../../screens/EsErrorScreen'
import { TopNavigationItems } from '../../screens/TopNavigationItems'
import { useT, type EsScreen } from '../../typed'
import { InsuranceCardsList } from './insurance/InsuranceCardsList'
import { UserPaymentProfile } from './payment/UserPaymentProfile'
import { useMemberPaymentCard } from './useMemberPaymentCard'

export default function CardsScreen({ route }: EsScreen<'Cards' | 'ProfileCards'>) {
  const t = useT()
  const enrollments = useGetUserEnrollments()
  const hasInsuranceCards = useEnrollmentTypes().includes('kivo_tirvela')
  const { paymentCard, isKnown: isCardKnown, isInitialLoading, error, refetch } = useMemberPaymentCard()
  const [tab, setTab] = useState(0)
  const isTab = route.name === 'Cards'
  const leftItem = isTab ? null : <Screen.BackButton />

  if (!isInitialLoading && !hasInsuranceCards && !paymentCard) {
    const retry = () => Promise.all([enrollments.refetch(), refetch()])
    return <EsErrorScreen error={error} leftItem={leftItem} onPress={retry} />
  }

  const titles = [t('app:profile.tabs.health'), t('app:profile.tabs.food_and_transportation')]
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="indigo-to-pink-fullscreen" height={250} />
      <Screen.Nav
        isRoot={isTab}
        alwaysShowTitle
        title={t('app:cards.title')}
        leftItem={leftItem}
        rightItem={isTab && <TopNavigationItems />}
        banner={<CoverageBanner />}
      />
      {isInitialLoading ? (
        <LoadingScreen />
      ) : (
        <Screen.ScrollView edges={isTab ? [] : undefined} contentContainerStyle={{ flexGrow: 1 }}>
          {hasInsuranceCards && paymentCard && (
            <>
              <TabList items={titles.map((title) => ({ title }))} selectedIndex={tab} onPress={setTab} />
              <Spacer size={20} />
            </>
          )}
          {/* Without a word, a lost card couldn't be locked. */}
          {!isCardKnown && (
            <Screen.Wrapper>
              <IncompleteNotice message={t('app:cards.paymentCardNotLoaded')} onRetry={refetch} />
            </Screen.Wrapper>
          )}
          {paymentCard && (tab === 1 || !hasInsuranceCards) ? (
            <UserPaymentProfile card={paymentCard} />
          ) : (
            <InsuranceCardsList />
          )}
        </Screen.ScrollView>
      )}
    </Screen.Container>
  )
}
