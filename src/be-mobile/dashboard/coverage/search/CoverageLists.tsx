import { memo } from 'react'
import type { Id } from '@/api-sdk/core'
import { Action, Emoji, Loader, Text, VStack } from '@/design-system'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { useOpen, useT } from '../../../typed'
import type { CoverageFlags } from '../catalogue/coverageItem'
import { coverageCategories, CoverageCategoryEnum } from '../categories'
import { RetryAlert } from '../RetryAlert'
import { CategoryRow } from './CategoryRow'
import { CoverageLine } from './CoverageLine'
import { useCoverageTableSearch } from './useCoverageTableSearch'
import { usePersonsCoverage } from './usePersonsCoverage'

interface Props {
  text: string
  beneficiaryId: Id
  coverage: CoverageFlags | undefined
}

/** One person's categories or, once there is a text, what it finds. */
export const CoverageLists = memo(function CoverageLists({ text, beneficiaryId, coverage }: Props) {
  const t = useT()
  const open = useOpen()
  const { query, healthCoverage, hasDeclaredHospitalizations, listedItems } = usePersonsCoverage(
    beneficiaryId,
    coverage,
  )
  const results = useCoverageTableSearch(text, healthCoverage, hasDeclaredHospitalizations)

  if (!healthCoverage)
    return query.error && !query.isFetching ? (
      <CoverageNotLoaded onRetry={query.refetch} />
    ) : (
      <CoverageLoading />
    )
  if (text && !results.length) return <CoverageSearchResultsEmpty />

  const categories = coverageCategories.filter(({ name }) =>
    listedItems.some((item) => item.category === name),
  )
  // Without dental cover, the one item there tells what is paid during a stay.
  const hasDentist = listedItems.some(({ id }) => id === 'dentalCare')
  const withoutDentist = t(
    healthCoverage.hospitalization ? 'app:coverage.onlyDuringStay' : 'app:preCare.notCovered',
  )
  return (
    <VStack gap="$px12">
      {text
        ? results.map((item) => (
            <CoverageLine key={item.id} item={item} beneficiaryId={beneficiaryId} isOption={!!coverage} />
          ))
        : categories.map((category) => (
            <CategoryRow
              key={category.name}
              category={category}
              subtitle={
                category.name === CoverageCategoryEnum.Dental && !hasDentist ? withoutDentist : undefined
              }
              onPress={open('CoverageSearchCategoryDetail', {
                coverageCategory: category.name,
                beneficiaryId,
                coverage,
              })}
            />
          ))}
      {!text && !coverage && healthCoverage.assistanceAbroad && <TravelAssistanceRow />}
    </VStack>
  )
})

/** In need abroad, nobody looks for whom to call under "Hospital". */
function TravelAssistanceRow() {
  const t = useT()
  const open = useOpen()
  return (
    <Action
      title={t('app:travelAssistance.title')}
      decorProps={{ type: 'emoji', visual: '✈️', size: 'size24' }}
      onPress={open('TravelAssistanceScreen')}
    />
  )
}

/** Whom to call shows once the answer takes long: among rows that come at once, it would jump. */
function CoverageLoading() {
  const isExpectedSoon = useHoldBack(true)
  return (
    <VStack gap="$px12">
      <Loader color="brand" />
      {!isExpectedSoon && <TravelAssistanceRow />}
    </VStack>
  )
}

/** Abroad, a phone may have a line for calls alone. Whom to call mustn't wait for what is covered. */
const CoverageNotLoaded = ({ onRetry }: { onRetry(): unknown }) => (
  <VStack gap="$px12">
    <RetryAlert onRetry={onRetry} />
    <TravelAssistanceRow />
  </VStack>
)

function CoverageSearchResultsEmpty() {
  const t = useT()
  return (
    <VStack role="status" gap="$px8" sx={{ alignItems: 'center', padding: '$px24' }}>
      <Emoji visual="🤔" size="size32" />
      <Text size="size14" color="grey600" textAlign="center">
        {t('app:coverage.search.empty')}
      </Text>
    </VStack>
  )
}
