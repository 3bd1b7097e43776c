import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { Screen } from '@/design-system'
import { useToday } from '@/foundation/today'
import { useOpen, useT } from '../typed'
import { isCoverToCome } from './isCoverToCome'

/** For a bar's `banner`: tells a member whose cover hasn't started when it does. */
export function CoverageBanner() {
  const t = useT()
  const open = useOpen()
  const today = useToday()
  const coverageStartDate = useContractInfoQuery().data?.coverageStartDate
  if (!isCoverToCome(coverageStartDate, today)) return null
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
