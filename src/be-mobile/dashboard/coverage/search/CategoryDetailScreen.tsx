import { isSameId } from '@/api-sdk/core'
import { Button, Screen, Text, VStack } from '@/design-system'
import { useToday } from '@/foundation/today'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useMayActFor } from '../../../member/forWhom'
import { isTooLongAgo } from '../../../member/stays'
import { useCoverEnd } from '../../../member/useCoverEnd'
import { useOpen, useT, type BeScreen } from '../../../typed'
import { CoverageCategoryEnum } from '../categories'
import { CoverNote } from '../delays/CoverNote'
import {
  isCoverageCategoryConcernedByWaitingPeriod,
  isWaitingPeriodActive,
  waitingPeriodKeyOf,
} from '../delays/delays'
import { WaitingPeriodBanner } from '../delays/WaitingPeriodBanner'
import { CoverageLine } from './CoverageLine'
import { usePersonsCoverage } from './usePersonsCoverage'

export default function CategoryDetailScreen({ route }: BeScreen<'CoverageSearchCategoryDetail'>) {
  const { coverageCategory: category, beneficiaryId, coverage } = route.params
  const t = useT()
  const open = useOpen()
  const today = useToday()
  const { lastDay, mayHaveEnded } = useCoverEnd()
  const { query, healthCoverage, listedItems } = usePersonsCoverage(beneficiaryId, coverage)
  const mayAct = useMayActFor()(({ user }) => isSameId(user.id, beneficiaryId))
  if (!healthCoverage) return <PendingPage queries={[query]} mayBeGone />

  const mayDeclare =
    !coverage &&
    mayAct &&
    category === CoverageCategoryEnum.Hospitalization &&
    // One that began on the last day counts too.
    !(lastDay && isTooLongAgo(lastDay, today)) &&
    !isWaitingPeriodActive(query.data?.waitingPeriod, today)
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t(`app:coverage.category.${category}.title`)}
        alwaysShowTitle
        leftItem={<Screen.BackButton />}
      />
      <Screen.ScrollView>
        <VStack gap="$px12" sx={{ padding: '$px16' }}>
          {!coverage && mayHaveEnded && <CoverNote />}
          {!coverage && isCoverageCategoryConcernedByWaitingPeriod(category) ? (
            <WaitingPeriodBanner beneficiaryId={beneficiaryId} i18Key={waitingPeriodKeyOf(category)} />
          ) : null}
          {listedItems
            .filter((item) => item.category === category)
            .map((item) => (
              <CoverageLine key={item.id} item={item} beneficiaryId={beneficiaryId} isOption={!!coverage} />
            ))}
        </VStack>
      </Screen.ScrollView>
      {mayDeclare ? (
        <Screen.FixedActionArea noShadow>
          <Button onPress={open('Hospitalization')}>{t('app:coverage.hospitalization.cta.title')}</Button>
          {!mayHaveEnded && (
            <Text size="size12" color="grey600" textAlign="center" sx={{ marginTop: '$px8' }}>
              {t('app:coverage.hospitalization.cta.subtext')}
            </Text>
          )}
        </Screen.FixedActionArea>
      ) : null}
    </Screen.Container>
  )
}
