import { capitalize, Icon } from '@/design-system'
import { useT } from '../../typed'

export const COVERAGE_ICONS = {
  hospitalization: { visual: 'Hospital', variant: 'green-to-blue' },
  dental: { visual: 'ToothBrace', variant: 'yellow-to-orange' },
  daily_care: { visual: 'Stethoscope', variant: 'blue-to-pink' },
  ambulatory: { visual: 'Stethoscope', variant: 'blue-to-pink' },
} as const
export type ShownCoverage = keyof typeof COVERAGE_ICONS

/** A module holds other coverages too, which members aren't shown. */
export const isShownCoverage = (coverage: string): coverage is ShownCoverage => coverage in COVERAGE_ICONS

export const getIconFromCoverage = (coverage: string) =>
  isShownCoverage(coverage) ? <Icon key={coverage} size="size32" {...COVERAGE_ICONS[coverage]} /> : null

/** "Hospital stays, everyday care & dental care" */
export function useTitleFromCoverages(coverages: readonly string[] = []) {
  const t = useT()
  const labels = coverages
    .filter(isShownCoverage)
    .map((coverage) => t(`app:profile.addDependent.options.coverage_${coverage}`))
  return capitalize([labels.slice(0, -1).join(', '), labels.at(-1)].filter(Boolean).join(' & '))
}
