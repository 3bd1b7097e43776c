import { useRequiredDocumentsPerCareActTypeQuery } from '@/api-sdk/be/claims'
import { listedSoFar } from '@/api-sdk/core'
import { VStack } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type BeScreen } from '../../../typed'
import { CoverageCategoryEnum, listedUnder } from '../../coverage/categories'
import { isCoverageCategoryConcernedByWaitingPeriod, waitingPeriodKeyOf } from '../../coverage/delays/delays'
import { WaitingPeriodBanner } from '../../coverage/delays/WaitingPeriodBanner'
import { OpticsLimitsDisclaimer } from '../../coverage/item/OpticsLimitsDisclaimer'
import { useBeneficiary } from '../useBeneficiary'
import { withFallback } from './ownReasons'
import { ReimbursementReasonLine } from './ReimbursementReasonLine'

export default function ReimbursementReasonCategoryDetailScreen({
  route,
}: BeScreen<'ReimbursementReasonCategoryDetail'>) {
  const { category } = route.params
  const t = useT()
  const items = listedSoFar(useRequiredDocumentsPerCareActTypeQuery().data).filter(
    (item) => listedUnder(item.category) === category,
  )
  const { beneficiaryId, coverageContext } = useBeneficiary()

  return (
    <ScreenContainer navProps={{ title: t(`app:coverage.category.${category}.title`) }}>
      <VStack gap="$px12" sx={{ paddingTop: '$px12' }}>
        {category === CoverageCategoryEnum.Optics && <OpticsLimitsDisclaimer withCoverageLink />}
        {coverageContext === 'waiting_period' && isCoverageCategoryConcernedByWaitingPeriod(category) && (
          <WaitingPeriodBanner beneficiaryId={beneficiaryId} i18Key={waitingPeriodKeyOf(category)} />
        )}
        {withFallback(items).map((item) => (
          <ReimbursementReasonLine key={item.reason} item={item} />
        ))}
      </VStack>
    </ScreenContainer>
  )
}
