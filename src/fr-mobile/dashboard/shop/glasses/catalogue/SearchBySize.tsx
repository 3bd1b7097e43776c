import type { EyewearTraitCategory } from '@/api-sdk/fr/glasses'
import { Button, HStack, Pill } from '@/design-system'
import { useT } from '../../../../typed'
import { withFrameSizes, type EyewearCatalogFilters } from './filterFrames'
import { useFrameSizesPersistedState } from './frameSizes'

interface Props {
  /** That of the sizes. */
  category: EyewearTraitCategory
  filters: EyewearCatalogFilters
  onFiltersChange(filters: EyewearCatalogFilters): void
  onEditFrameSizes(): void
}

/** Frames as wide as those that the member wears. */
export function SearchBySize({ category, filters, onFiltersChange, onEditFrameSizes }: Props) {
  const t = useT()
  const { frameSizes } = useFrameSizesPersistedState()
  const isSelected = Boolean(filters.frameWidth)
  return (
    <HStack>
      {frameSizes ? (
        <Pill
          size="md"
          label={t('eyewear:size.value', { ...frameSizes })}
          selected={isSelected}
          icon={isSelected ? 'Pencil' : undefined}
          onPress={
            isSelected
              ? onEditFrameSizes
              : () => onFiltersChange(withFrameSizes(filters, [category], frameSizes))
          }
        />
      ) : (
        <Button size="sm" variant="secondary" icon="MagnifyingGlass" onPress={onEditFrameSizes}>
          {t('eyewear:filtering.searchBySize')}
        </Button>
      )}
    </HStack>
  )
}
