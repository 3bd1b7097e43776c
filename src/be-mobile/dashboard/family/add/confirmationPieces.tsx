import { capitalize, ListItem, Text } from '@/design-system'
import { hasEnded } from '@/foundation/dates'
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

export function BottomText({ coverageStartDate }: { coverageStartDate: string }) {
  const t = useT()
  const isPast = hasEnded(coverageStartDate, useToday())
  return (
    <Text size="size14" color="grey700" textAlign="center">
      {t(isPast ? `${TEXTS}.bottomTextPast` : `${TEXTS}.bottomText`, { coverageStartDate })}
    </Text>
  )
}
