import { useGetUserBenefitsBalances } from '@/api-sdk/es/benefits'
import { Screen, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { CoverageBanner } from '../../member/CoverageBanner'
import { useEnrollmentTypes, useGetUserBenefits } from '../../member/enrollments'
import { TopNavigationItems } from '../../screens/TopNavigationItems'
import { useT } from '../../typed'
import { BenefitsList } from './BenefitsList'

export default function BenefitsScreen() {
  const t = useT()
  const enrolledBenefits = useEnrollmentTypes()
  const { hasPayment } = useGetUserBenefits()
  const {
    data: balances,
    error,
    isLoading,
    isIncomplete,
    refetch,
  } = useGetUserBenefitsBalances({ enabled: hasPayment })
  const failure = balances ? t('app:payments.notRefreshed') : t('app:benefits.balance.notLoaded')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="orange-to-pink-header" />
      <Screen.Nav
        isRoot
        title={t('app:tabIconLabelBenefits')}
        rightItem={<TopNavigationItems />}
        banner={<CoverageBanner />}
      />
      <Screen.ScrollView edges={[]}>
        <VStack gap="$px12" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {(error || isIncomplete) && (
            <IncompleteNotice message={error ? failure : undefined} onRetry={refetch} />
          )}
          <BenefitsList enrolledBenefits={enrolledBenefits} balances={balances} isLoading={isLoading} />
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
