import { useCallback, useMemo, useState } from 'react'
import { useEyewearUserEligibilityQuery } from '@/api-sdk/fr/eyewear'
import {
  useEyewearTestimonialsQuery,
  useEyewearTraitCategoriesQuery,
  type EyewearFrame,
  type EyewearTestimonial,
} from '@/api-sdk/fr/glasses'
import { Button, EmptyPlaceholder, Screen, VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useFrNavigation, useT } from '../../../../typed'
import { useKeptChoice } from '../../useKeptChoice'
import { EyewearValuePropositions } from '../EyewearValuePropositions'
import { keepTraitsUsedInCatalog } from '../frame/traits'
import { EyewearCatalog } from './EyewearCatalog'
import { EyewearCatalogActions } from './EyewearCatalogActions'
import { EyewearCatalogFooterActions } from './EyewearCatalogFooterActions'
import { EyewearFiltersModal } from './EyewearFiltersModal'
import { filterFrames, NO_FILTERS } from './filterFrames'
import { useFrameSizesPersistedState } from './frameSizes'
import { useGlassesCatalogue } from './useGlassesCatalogue'

/** The store for adults' glasses. */
export default function EyewearStoreNav() {
  const t = useT()
  const navigation = useFrNavigation()
  const { query, adultFrames, adultGroups, campaignsByFrameId } = useGlassesCatalogue()
  const traits = useEyewearTraitCategoriesQuery()
  const testimonials = useEyewearTestimonialsQuery().data
  const eligibility = useEyewearUserEligibilityQuery().data
  const { frameSizes } = useFrameSizesPersistedState()
  const [filters, setFilters] = useKeptChoice('glasses', NO_FILTERS)
  const [isFiltering, setIsFiltering] = useState(false)

  const categories = useMemo(
    () => keepTraitsUsedInCatalog(traits.data, adultFrames),
    [traits.data, adultFrames],
  )
  const found = useMemo(
    () => filterFrames({ categorizedTraits: categories, frames: adultFrames, filters }),
    [categories, adultFrames, filters],
  )
  const openFrame = useCallback(
    ({ id }: EyewearFrame) => navigation.navigate('EyewearProductModal', { frameId: id }),
    [navigation],
  )
  const openTestimonial = useCallback(
    ({ frame }: EyewearTestimonial) => navigation.navigate('EyewearProductModal', { frameId: frame.id }),
    [navigation],
  )

  if (!query.data)
    return (
      <Screen.ScrollView>
        <Screen.Wrapper style={{ paddingTop: 16 }}>
          <PendingSection queries={[query]} />
        </Screen.Wrapper>
      </Screen.ScrollView>
    )
  return (
    <>
      <EyewearCatalog
        frames={found}
        groups={adultGroups}
        campaignsByFrameId={campaignsByFrameId}
        testimonials={testimonials}
        eligibility={eligibility}
        withFavorite
        withEligibility
        withSearchBySizeBanner={!frameSizes}
        onFramePress={openFrame}
        onTestimonialPress={openTestimonial}
        header={
          <Screen.Wrapper>
            <VStack gap="$px16" sx={{ paddingVertical: '$px16' }}>
              <EyewearValuePropositions />
              <EyewearCatalogActions
                filters={filters}
                onShowFilters={() => setIsFiltering(true)}
                onShowFavorites={() => navigation.navigate('EyewearFavoritesModal')}
              />
            </VStack>
          </Screen.Wrapper>
        }
        footer={
          <Screen.Wrapper>
            {found.length === 0 && (
              <EmptyPlaceholder
                icon={{ visual: 'MagnifyingGlass' }}
                title={t('eyewear:filtering.nothing.title')}
                subtitle={t('eyewear:filtering.nothing.subtitle')}
              >
                <Button size="sm" onPress={() => setFilters(NO_FILTERS)}>
                  {t('eyewear:filtering.clear')}
                </Button>
              </EmptyPlaceholder>
            )}
            <EyewearCatalogFooterActions context="glasses_catalog" withTryAtHome />
          </Screen.Wrapper>
        }
      />
      <EyewearFiltersModal
        isVisible={isFiltering}
        traits={traits}
        categories={categories}
        filters={filters}
        nbFrames={found.length}
        onChange={setFilters}
        onClose={() => setIsFiltering(false)}
      />
    </>
  )
}
