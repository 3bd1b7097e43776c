import { Screen } from '@/design-system'
import { useOpen, useT } from '../typed'
import { useCoverToCome } from './useCoverToCome'

/** For a bar's `banner`: tells a member whose cover hasn't started when it does. */
export function CoverageBanner() {
  const t = useT()
  const open = useOpen()
  const coverageStartDate = useCoverToCome()
  if (!coverageStartDate) return null
  return (
    <Screen.Banner
      color="negative"
      icon="RoundedHelp"
      title={t('app:coverage.banner.start', { date: coverageStartDate })}
      touchesTopEdge={false}
      onPress={open('CoverageNotStarted', { coverageStartDate })}
    />
  )
}
