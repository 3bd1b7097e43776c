/*
 * Lists the covers of one category, each with the person assigned to it or a prompt to choose
 * somebody. It keeps no state: a press hands the entry to the caller, which decides what to open.
 * The sheets reuse the title and icon helpers, so a cover or person looks the same there.
 */
import type { FlexbenCoverage } from '@/api-sdk/be/records/contract'
import type { FlexbenLinkingEntry } from '@/api-sdk/be/records/linking'
import { Box, Heading, ListItem, type DecorProps } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { fullNameOf } from '@/foundation/strings'
import { useT, type BeT } from '../../../typed'

const TEXTS = 'app:flexben.dependentCoverageLinkingOverview'

/**
 * The parts come in the fixed order of this list. A cover with daily care and dental but no yearly
 * limit gives two parts joined by a dot; a limit of 0 is left out like a missing one.
 */
export function formattedCoverageTitle(coverage: FlexbenCoverage, t: BeT) {
  const limit = coverage.ambulatoryYearlyLimitCents
  return [
    ...(['dailyCare', 'hospitalization', 'dental'] as const)
      .filter((name) => coverage[name])
      .map((name) => t(`beShared:healthCoverage.${name}`)),
    ...(limit ? [t(`${TEXTS}.coverageItem.title`, { amount: formatCentsAmountWithCurrency(limit) })] : []),
  ].join(' · ')
}

const COLORS = { child: { F: 'indigo', M: 'pink' }, adult: { F: 'orange', M: 'green' } } as const

/**
 * Needs no cover, so the selection sheet can call it for a person who has none yet. Any gender
 * other than 'F' takes the colour under M.
 */
export const getlistEmoji = ({ dependent, category }: Omit<FlexbenLinkingEntry, 'coverage'>): DecorProps =>
  dependent
    ? { type: 'plimsy', visual: 'plimsy', color: COLORS[category][dependent.gender === 'F' ? 'F' : 'M'] }
    : { type: 'icon', visual: 'Plus', color: 'warning' }

interface Props {
  entries: FlexbenLinkingEntry[]
  category: FlexbenLinkingEntry['category']
  onPress(entry: FlexbenLinkingEntry): void
}

export function CoverageLinkingList({ entries, category, onPress }: Props) {
  const t = useT()
  const rows = entries.filter((entry) => entry.category === category)
  // Without rows the heading would stand above nothing.
  if (!rows.length) return null
  return (
    <Box sx={{ paddingTop: '$px8' }}>
      <Heading variant="xs" aria-level={2} marginBottom={0}>
        {t(`${TEXTS}.section.${category}`)}
      </Heading>
      {rows.map((entry, index) => (
        <ListItem
          key={`${entry.coverage.coverageModuleName} - ${index}`}
          decorProps={getlistEmoji(entry)}
          title={formattedCoverageTitle(entry.coverage, t)}
          subtitle={
            entry.dependent
              ? fullNameOf(entry.dependent)
              : t(`${TEXTS}.coverageItem.subtitle.dependentNotAssigned`)
          }
          variant={entry.dependent?.type === 'primary' ? 'disabled' : 'default'}
          onPress={() => onPress(entry)}
        />
      ))}
    </Box>
  )
}
