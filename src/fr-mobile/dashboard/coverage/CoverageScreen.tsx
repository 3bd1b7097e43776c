import { startTransition, useEffect, useState } from 'react'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { Box, ListItemPlaceholder, Screen, ServiceButton } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type FrScreen } from '../../typed'
import { CategoryRows } from './categories/CategoryRows'
import { useCoverageCategoryListV2 } from './categories/useCoverageCategoryListV2'
import { CoverageError, CoverageNotice } from './CoverageNotice'
import { CoverageSearchInputV2 } from './search/CoverageSearchInputV2'
import { CoverageSearchList } from './search/CoverageSearchList'
import { useMyCoverage } from '../../policy/useMyCoverage'
import { usePolicyBanner } from '../../policy/usePolicyBanner'

export default function CoverageScreen({ navigation, route }: FrScreen<'Coverage'>) {
  const { coverageSearchQuery, leftIcon, trackingName } = route.params ?? {}
  const t = useT()
  const banner = usePolicyBanner()
  const { trackEvent } = useTracking()
  const { guarantees, bundleVersion, option, isError, isIncomplete, hasNoPlan, retry } = useMyCoverage()
  const { coverageCategories, alternativeMedicineGuarantees, openCategoryDetail } = useCoverageCategoryListV2(
    {
      bundleVersion,
      option,
    },
  )
  // The text itself stays in the box, so that a key press draws nothing else.
  const [isSearching, setIsSearching] = useState(Boolean(coverageSearchQuery?.trim()))
  const [results, setResults] = useState<HealthGuaranteeV2[] | null>(null)

  useEffect(() => {
    if (trackingName) trackEvent({ name: 'screen_viewed', properties: { name: trackingName } })
  }, [trackEvent, trackingName])

  function onSearchTextChange(text: string) {
    startTransition(() => {
      setIsSearching(Boolean(text))
      if (!text) setResults(null)
    })
  }

  function openHealthGuaranteeDetail(healthGuarantee: HealthGuaranteeV2) {
    trackEvent({
      name: 'search_result_clicked',
      properties: { name: 'coverage_search', item: { title: healthGuarantee.title } },
    })
    navigation.push('HealthGuaranteeDetailV2', { healthGuarantee, alternativeMedicineGuarantees })
  }

  function body() {
    if (isError) return <CoverageError onRetry={retry} />
    if (hasNoPlan) return <CoverageNotice emoji="🤔" text={t('coverageTable:coverageScreen.noPlan')} />
    if (isSearching) return <CoverageSearchList guarantees={results} onPress={openHealthGuaranteeDetail} />
    return (
      <>
        <ServiceButton
          icon="HeartCheck"
          iconGradient="green-to-blue"
          title={t('coverageTable:coverageScreen.allGuarantees.title')}
          subtitle={t('coverageTable:coverageScreen.allGuarantees.subtitle')}
          disabled={!bundleVersion}
          onPress={() => navigation.navigate('CoverageCategoryListV2', { bundleVersion, option })}
          sx={{ marginTop: '$px24', marginBottom: '$px12' }}
        />
        {guarantees ? (
          <CategoryRows categories={coverageCategories} onPress={openCategoryDetail} />
        ) : (
          [1, 2, 3, 4].map((row) => <ListItemPlaceholder key={row} />)
        )}
      </>
    )
  }

  const title = t('coverageTable:coverageScreen.title')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton visual={leftIcon} />} banner={banner} />
      <Screen.ScrollView keyboardDismissMode="interactive" automaticallyAdjustKeyboardInsets>
        <Screen.Title title={title} />
        <Box sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {!isError && !hasNoPlan && (
            <CoverageSearchInputV2
              healthGuarantees={guarantees}
              coverageSearchQuery={coverageSearchQuery}
              frequentSearches={isSearching ? [] : t.list('coverageTable:search.frequentSearches.words')}
              onSearchTextChange={onSearchTextChange}
              setFilteredGuarantees={(matches) => startTransition(() => setResults(matches))}
            />
          )}
          {isIncomplete && <IncompleteNotice onRetry={retry} />}
          {body()}
        </Box>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
