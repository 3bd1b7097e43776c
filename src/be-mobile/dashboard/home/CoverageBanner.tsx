import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { Screen } from '@/design-system'
import { hasStarted } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { coverageHasEnded, noCoverage, notOnboarded } from '../../member/coverageStatus'
import { useDisplayIntercom } from '../../support/useDisplayIntercom'
import { useOpen, useT } from '../../typed'

/** Stands under a tab's bar, and says why the member isn't covered today. */
export function CoverageBanner() {
  const t = useT()
  const open = useOpen()
  const today = useToday()
  const { data: info } = useCurrentOrLastCoverageInfoQuery()
  const { displayIntercomConversationsList } = useDisplayIntercom()
  const askSupport = () => displayIntercomConversationsList()

  const banner = (color: 'action' | 'negative', title: string, onPress: (() => void) | undefined) => (
    <Screen.Banner {...{ color, title, onPress }} icon={onPress && 'RoundedHelp'} touchesTopEdge={false} />
  )
  if (info?.coverageStartDate && !hasStarted(info.coverageStartDate, today)) {
    const title = t('app:coverage.banner.start', { date: info.coverageStartDate })
    return banner('action', title, open('CoverageNotStartedHelp'))
  }
  if (notOnboarded(info)) return banner('negative', t('app:coverage.banner.notOnboarded'), askSupport)
  if (noCoverage(info)) return banner('negative', t('app:coverage.banner.noCoverage'), askSupport)
  if (coverageHasEnded(info, today))
    return banner('action', t('app:coverage.banner.end', { date: info?.coverageEndDate }), askSupport)
  return null
}
