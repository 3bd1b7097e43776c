import { useGetUserBenefitsBalances } from '@/api-sdk/es/benefits'
import { Screen, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { CoverageBanner } from '../../member/CoverageBanner'
import { useEnrollmentTypes } from '../../member/enrollments'
import { EsErrorScreen } from '../../screens/EsErrorScreen'
import { TopNavigationItems } from '../../screens/TopNavigationItems'
import { useT } from '../../typed'
import { BenefitsList } from './BenefitsList'

export default function BenefitsScreen() {
  const t = useT()
  const enrolledBenefits = useEnrollmentTypes()
  const { data: balances, error, isIncomplete, refetch } = useGetUserBenefitsBalances()
  if (error && !balances) return <EsErrorScreen error={error} leftItem={null} onPress={refetch} />
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="orange-to-pink-header" />
      <Screen.Nav
        isRoot
        title={t('app:tabIconLabelBenefits')}
        rightItem={<TopNavigationItems />}
        banner={<CoverageBanner />}
      />
      {balances ? (
        <Screen.ScrollView edges={[]}>
          <VStack gap="$px12" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
            {(error || isIncomplete) && (
              <IncompleteNotice
                message={error ? t('app:payments.notRefreshed') : undefined}
                onRetry={refetch}
              />
            )}
            <BenefitsList enrolledBenefits={enrolledBenefits} balances={balances} />
          </VStack>
        </Screen.ScrollView>
      ) : (
        <LoadingScreen />
      )}
    </Screen.Container>
  )
}
