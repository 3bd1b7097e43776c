import type { AffiliationDelay } from '@/api-sdk/be/records/contract'
import { capitalize, ListItem, Text } from '@/design-system'
import { parseDate, utcToday } from '@/foundation/dates'
import { useT } from '../../../typed'
import { COVERAGE_ICONS, type ShownCoverage } from '../coverages'

const TEXTS = 'app:profile.addDependent.confirm'

export function CoverageItem({ coverage }: { coverage: ShownCoverage }) {
  const t = useT()
  return (
    <ListItem
      size="md"
      decorProps={{ type: 'icon', visual: COVERAGE_ICONS[coverage].visual, color: 'grey700' }}
      title={capitalize(t(`app:profile.addDependent.options.coverage_${coverage}`))}
      subtitle={t(`${TEXTS}.coverageHint_${coverage}`)}
    />
  )
}

export function BottomText({ affiliationDelay }: { affiliationDelay: AffiliationDelay | null }) {
  const t = useT()
  const start = affiliationDelay?.newDependentCoverageStartDate
  const coverageStartDate = start ? parseDate(start) : utcToday()
  return (
    <Text size="size14" color="grey700" textAlign="center">
      {t(coverageStartDate < utcToday() ? `${TEXTS}.bottomTextPast` : `${TEXTS}.bottomText`, {
        coverageStartDate,
      })}
    </Text>
  )
}
