import { useState } from 'react'
import type { useEyewearTraitCategoriesQuery, EyewearTraitCategory } from '@/api-sdk/fr/glasses'
import { Button, HeadingNext, HStack, TextButton, VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT } from '../../../../typed'
import { InScreenBottomSheetModal } from '../../in-screen/InScreenBottomSheetModal'
import { EyewearFiltersCategory } from './EyewearFiltersCategory'
import { countFilters, NO_FILTERS, withFrameSizes, type EyewearCatalogFilters } from './filterFrames'
import { FrameSizesModal } from './FrameSizesModal'

interface Props {
  isVisible: boolean
  traits: ReturnType<typeof useEyewearTraitCategoriesQuery>
  /** Those by which the frames differ. */
  categories: readonly EyewearTraitCategory[]
  filters: EyewearCatalogFilters
  /** How many frames these filters leave. */
  nbFrames: number
  /** Gets the whole new record at each press. */
  onChange(filters: EyewearCatalogFilters): void
  onClose(): void
}

/** Narrows the frames to what suits and fits the member. */
export function EyewearFiltersModal(props: Props) {
  const { isVisible, traits, categories, filters, nbFrames, onChange, onClose } = props
  const t = useT()
  // One sheet at a time: the wanted one opens once the other has gone.
  const [wanted, setWanted] = useState<'filters' | 'sizes'>('filters')
  const [open, setOpen] = useState(wanted)
  const shown = isVisible && wanted === open ? open : undefined
  const showWanted = () => setOpen(wanted)
  return (
    <>
      <InScreenBottomSheetModal
        isVisible={shown === 'filters'}
        onHide={showWanted}
        label={t('eyewear:filtering.title')}
        onClose={onClose}
        footer={<Button onPress={onClose}>{t('eyewear:filtering.show', { count: nbFrames })}</Button>}
      >
        <VStack gap="$px24" sx={{ paddingBottom: '$px24' }}>
          <HStack gap="$px16" sx={{ alignItems: 'center', justifyContent: 'space-between' }}>
            <HeadingNext level="h1" size="md">
              {t('eyewear:filtering.title')}
            </HeadingNext>
            {countFilters(filters) > 0 && (
              <TextButton size="lg" onPress={() => onChange(NO_FILTERS)}>
                {t('eyewear:filtering.clear')}
              </TextButton>
            )}
          </HStack>
          {!traits.data && <PendingSection queries={[traits]} />}
          {categories.map((category) => (
            <EyewearFiltersCategory
              key={category.type}
              category={category}
              filters={filters}
              onFiltersChange={onChange}
              onEditFrameSizes={() => setWanted('sizes')}
            />
          ))}
        </VStack>
      </InScreenBottomSheetModal>
      <FrameSizesModal
        isVisible={shown === 'sizes'}
        onHide={showWanted}
        onClose={() => setWanted('filters')}
        onSave={(sizes) => {
          onChange(withFrameSizes(filters, categories, sizes))
          setWanted('filters')
        }}
      />
    </>
  )
}
