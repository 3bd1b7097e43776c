import { useState } from 'react'
import { HStack } from '../box/stacks'
import { ButtonNext } from '../buttons/ButtonNext'
import { useT } from '../texts/useT'
import { AddFilterMenu } from './AddFilterMenu'
import { FilterPill, type Filter } from './FilterPill'

export interface AppliedFilter {
  key: string
  /** Shown in place of the filter's own. */
  label?: string
  /** Left out, the member can't remove it. */
  onRemove?: (key: string) => void
}

export interface FiltersProps {
  filters?: readonly Filter[]
  appliedFilters?: readonly AppliedFilter[]
}

/** A phone can't open the new pill's sheet while the menu's is still closing. */
const MENU_CLOSING = 500

/** A bar of filter pills. The caller keeps which filters are applied. */
export function Filters({ filters = [], appliedFilters = [] }: FiltersProps) {
  const t = useT()
  const [added, setAdded] = useState<string[]>([])
  const appliedOf = (filter: Filter) => appliedFilters.find(({ key }) => key === filter.key)
  const isStanding = (filter: Filter) => filter.pinned || appliedOf(filter) !== undefined
  const shown = filters.filter((filter) => isStanding(filter) || added.includes(filter.key))

  function remove({ key, onRemove }: AppliedFilter) {
    setAdded((keys) => keys.filter((other) => other !== key))
    onRemove?.(key)
  }

  function clearAll() {
    setAdded([])
    appliedFilters.forEach(remove)
  }

  return (
    <HStack gap="$px8" sx={{ flexWrap: 'wrap' }}>
      {shown.map((filter) => {
        const applied = appliedOf(filter)
        return (
          <FilterPill
            key={filter.key}
            filter={filter}
            label={applied?.label ?? filter.label}
            isApplied={applied !== undefined}
            initiallyOpen={!isStanding(filter)}
            onRemove={applied?.onRemove && (() => remove(applied))}
          />
        )
      })}
      {!filters.every(isStanding) && (
        <AddFilterMenu
          addable={filters.filter((filter) => !shown.includes(filter))}
          hasPills={shown.length > 0}
          onPick={(key) => setTimeout(() => setAdded((keys) => [...keys, key]), MENU_CLOSING)}
        />
      )}
      {appliedFilters.filter(({ onRemove }) => onRemove).length > 1 && (
        <ButtonNext variant="tertiary" size="xs" onPress={clearAll}>
          {t('ondrel:Filters.clearAll')}
        </ButtonNext>
      )}
    </HStack>
  )
}
