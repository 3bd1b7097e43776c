import { useState } from 'react'
import { EmptyPlaceholder, Screen, Spacer, TabList } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { CoverageBanner } from '../../member/CoverageBanner'
import { useEnrollmentTypes } from '../../member/enrollments'
import { TopNavigationItems } from '../../screens/TopNavigationItems'
import { ChatWithUs } from '../../support/ChatWithUs'
import { useT, type EsScreen } from '../../typed'
import { InsuranceCardsList } from './insurance/InsuranceCardsList'
import { UserPaymentProfile } from './payment/UserPaymentProfile'
import { useMemberPaymentCard } from './useMemberPaymentCard'

export default function CardsScreen({ route }: EsScreen<'Cards' | 'ProfileCards'>) {
  const t = useT()
  const types = useEnrollmentTypes()
  const hasInsuranceCards = types.includes('kivo_tirvela')
  const { paymentCard, isKnown: isCardKnown, isInitialLoading, refetch } = useMemberPaymentCard()
  // The other card brings tabs, which would push the insurance card away. On a slow line it doesn't wait for them.
  const isHeldBack = useHoldBack(isInitialLoading)
  const [tab, setTab] = useState(0)
  const isTab = route.name === 'Cards'

  const titles = [t('app:profile.tabs.health'), t('app:profile.tabs.food_and_transportation')]
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="indigo-to-pink-fullscreen" height={250} />
      <Screen.Nav
        isRoot={isTab}
        alwaysShowTitle
        title={t('app:cards.title')}
        leftItem={isTab ? null : <Screen.BackButton />}
        rightItem={isTab && <TopNavigationItems />}
        banner={<CoverageBanner />}
      />
      {isHeldBack || (isInitialLoading && !hasInsuranceCards) ? (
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
          {!isCardKnown && !isInitialLoading && (
            <Screen.Wrapper>
              <IncompleteNotice message={t('app:cards.paymentCardNotLoaded')} onRetry={refetch} />
            </Screen.Wrapper>
          )}
          {paymentCard && (tab === 1 || !hasInsuranceCards) && <UserPaymentProfile card={paymentCard} />}
          {hasInsuranceCards && !(paymentCard && tab === 1) && <InsuranceCardsList />}
          {!hasInsuranceCards && isCardKnown && !paymentCard && (
            <EmptyPlaceholder
              icon={{ visual: 'Card' }}
              title={t('app:cards.none.title')}
              subtitle={t('app:cards.none.description')}
            />
          )}
          {/* Once the cover has ended, this may be the only tab, and a last invoice may still be at home. */}
          {!types.length && (
            <Screen.Wrapper>
              <ChatWithUs text={t('app:payments.nothingToClaim')} displayPlimsy={false} />
            </Screen.Wrapper>
          )}
        </Screen.ScrollView>
      )}
    </Screen.Container>
  )
}
