import type { EyewearTraitCategory } from '@/api-sdk/fr/glasses'
import { HeadingNext, PillsSelector, VStack } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import type { EyewearCatalogFilters } from './filterFrames'
import { SearchBySize } from './SearchBySize'

interface Props {
  category: EyewearTraitCategory
  filters: EyewearCatalogFilters
  /** Gets the whole new record. */
  onFiltersChange(filters: EyewearCatalogFilters): void
  onEditFrameSizes(): void
}

/** What frames of one kind differ by. The member’s own size and these sizes exclude each other. */
export function EyewearFiltersCategory({ category, filters, onFiltersChange, onEditFrameSizes }: Props) {
  const { type, label, traits } = category
  const canSearchBySize = useFeatureFlags().isEnabled('eyewear_search_by_size')

  function toggle(value: string) {
    if (filters.traits.includes(value))
      return onFiltersChange({ ...filters, traits: filters.traits.filter((one) => one !== value) })
    onFiltersChange({
      frameWidth: type === 'fit' ? undefined : filters.frameWidth,
      traits: [...filters.traits, value],
    })
  }
  return (
    <VStack gap="$px12">
      <HeadingNext level="h2" size="sm">
        {label}
      </HeadingNext>
      {canSearchBySize && type === 'fit' && (
        <SearchBySize {...{ category, filters, onFiltersChange, onEditFrameSizes }} />
      )}
      <PillsSelector
        wrap
        size="md"
        pills={traits.map(({ value, label: name }) => ({
          label: name,
          selected: filters.traits.includes(value),
          onPress: () => toggle(value),
        }))}
      />
    </VStack>
  )
}
