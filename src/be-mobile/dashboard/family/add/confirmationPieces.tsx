import { capitalize, ListItem, Text } from '@/design-system'
import { hasEnded, hasStarted } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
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

interface BottomTextProps {
  /** Set when the contract gives the newcomer a day of their own. */
  startDate: string | null | undefined
  familyStart: string | null
}

/** Nobody is covered before the family is. */
export function BottomText({ startDate, familyStart }: BottomTextProps) {
  const t = useT()
  const today = useToday()
  const wanted = startDate || today
  const coverageStartDate = familyStart && !hasStarted(familyStart, wanted) ? familyStart : wanted
  const isPast = hasEnded(coverageStartDate, today)
  return (
    <Text size="size14" color="grey700" textAlign="center">
      {t(isPast ? `${TEXTS}.bottomTextPast` : `${TEXTS}.bottomText`, { coverageStartDate })}
    </Text>
  )
}
