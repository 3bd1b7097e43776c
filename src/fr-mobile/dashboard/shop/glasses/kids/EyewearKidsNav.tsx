import { useCallback, useMemo } from 'react'
import { EYEWEAR_KID_AGE_TRAITS, type EyewearFrame, type KidAgeTrait } from '@/api-sdk/fr/glasses'
import { EmptyPlaceholder, Screen, VStack } from '@/design-system'
import { useFrNavigation, useT } from '../../../../typed'
import { useKeptChoice } from '../../useKeptChoice'
import { EyewearCatalog } from '../catalogue/EyewearCatalog'
import { EyewearCatalogFooterActions } from '../catalogue/EyewearCatalogFooterActions'
import { useGlassesCatalogue } from '../catalogue/useGlassesCatalogue'
import { EyewearValuePropositions } from '../EyewearValuePropositions'
import { useScrollViewScrollingTracking } from '../product/useScrollViewScrollingTracking'
import { EyewearKidsFilters } from './EyewearKidsFilters'

const isAge = (feature: string | undefined): feature is KidAgeTrait =>
  EYEWEAR_KID_AGE_TRAITS.some((age) => age === feature)

/** The store for children's glasses. `storeFeature` is the age with which it opens; the member may then choose. */
export default function EyewearKidsNav({ storeFeature }: { storeFeature?: string }) {
  const t = useT()
  const navigation = useFrNavigation()
  const asked = isAge(storeFeature) ? storeFeature : undefined
  const [age, setAge] = useKeptChoice<KidAgeTrait>('kids', 'age_baby', asked)
  const { adultFrames, adultGroups, kidFrames, kidGroups, campaignsByFrameId } = useGlassesCatalogue()
  const { onScroll } = useScrollViewScrollingTracking({ name: 'eyewear_kids_catalog' })

  const isYoungAdult = age === 'age_young_adult'
  const frames = useMemo(
    () => (isYoungAdult ? adultFrames : kidFrames.filter(({ traits }) => traits.includes(age))),
    [isYoungAdult, adultFrames, kidFrames, age],
  )
  const open = useCallback(
    ({ id }: EyewearFrame) => navigation.navigate('EyewearProductModal', { frameId: id, forKid: true }),
    [navigation],
  )

  return (
    <EyewearCatalog
      frames={frames}
      groups={isYoungAdult ? adultGroups : kidGroups}
      campaignsByFrameId={campaignsByFrameId}
      onFramePress={open}
      onScroll={onScroll}
      header={
        <VStack gap="$px16" sx={{ paddingVertical: '$px16' }}>
          <Screen.Wrapper>
            <EyewearValuePropositions forKid />
          </Screen.Wrapper>
          <EyewearKidsFilters selectedAgeTrait={age} onSetSelectedAgeTrait={setAge} />
        </VStack>
      }
      footer={
        <Screen.Wrapper>
          {frames.length === 0 && (
            <EmptyPlaceholder icon={{ visual: 'Glasses' }} title={t('eyewear:kids.nothing')} />
          )}
          <EyewearCatalogFooterActions context="kid_glasses_catalog" withTryAtHome={isYoungAdult} />
        </Screen.Wrapper>
      }
    />
  )
}
