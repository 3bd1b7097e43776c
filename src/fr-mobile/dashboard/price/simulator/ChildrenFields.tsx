import type { PricingInputField } from '@/api-sdk/fr/insurance/healthPricing'
import { SelectInput, Text } from '@/design-system'
import { formatOrdinal } from '@/foundation/money'
import { useT } from '../../../typed'

const TEXTS = 'frShared:costs.memberDisplay.costSimulator.fields.children'
const COUNTS = Array.from({ length: 11 }, (_, count) => ({ value: count }))

interface Props {
  input?: PricingInputField
  counts: number[]
  onChange(counts: number[]): void
}

/** How many children there are, for each range of ages that has its own price. */
export function ChildrenFields({ input, counts, onChange }: Props) {
  const t = useT()
  const ranges = input?.ageRanges ?? []
  const nthChildrenFree = input?.nthChildrenFree
  function help() {
    if (!nthChildrenFree) return undefined
    if (nthChildrenFree === 2) return t(`${TEXTS}.help_child_pack`)
    return t.rich(`${TEXTS}.help_nth_children_free`, {}, { nthChildrenFree: formatOrdinal(nthChildrenFree) })
  }
  return ranges.map(({ min, max }, place) => (
    <SelectInput
      key={`${min}-${max}`}
      label={
        <>
          {t(`${TEXTS}.label`)}{' '}
          <Text color="grey700">{t(`${TEXTS}.label_age_range`, { minAge: min, maxAge: max })}</Text>
        </>
      }
      items={COUNTS}
      value={counts[place]}
      onChange={(count) => onChange(counts.map((before, index) => (index === place ? count : before)))}
      helpText={place === ranges.length - 1 ? help() : undefined}
    />
  ))
}
