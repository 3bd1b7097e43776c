import { useState, type ReactNode } from 'react'
import { ButtonNext } from '../buttons/ButtonNext'
import { Popover } from '../popover/Popover'
import { useT } from '../texts/useT'
import { FilterTag } from './FilterTag'

export interface Filter {
  key: string
  label: string
  /** Shown even while it isn't applied. */
  pinned?: boolean
  /** The controls that its pill opens. */
  filter: ReactNode
}

interface FilterPillProps {
  filter: Filter
  label: string
  isApplied: boolean
  initiallyOpen: boolean
  onRemove?: () => void
}

export function FilterPill({ filter, label, isApplied, initiallyOpen, onRemove }: FilterPillProps) {
  const t = useT()
  const [open, setOpen] = useState(initiallyOpen)
  return (
    <Popover open={open} onOpenChange={setOpen}>
      <Popover.Trigger asChild>
        {isApplied ? (
          <FilterTag onClose={onRemove}>{label}</FilterTag>
        ) : (
          <ButtonNext variant="secondary" size="xs" hasDropdownArrow>
            {label}
          </ButtonNext>
        )}
      </Popover.Trigger>
      <Popover.Content title={filter.label} sx={{ gap: '$px8' }}>
        {filter.filter}
        {onRemove && (
          <ButtonNext variant="tertiary" size="xs" sx={{ alignSelf: 'flex-start' }} onPress={onRemove}>
            {t('ondrel:Filters.clearFilter')}
          </ButtonNext>
        )}
      </Popover.Content>
    </Popover>
  )
}
