import { Screen } from '@/design-system'
import { useOpen, useT } from '../typed'
import { useGetMemberCoverageDetails } from './useGetMemberCoverageDetails'

/** For a bar's `banner`: tells a member whose cover hasn't started when it does. */
export function CoverageBanner() {
  const t = useT()
  const open = useOpen()
  const { isCoverageStarted, contractInfo } = useGetMemberCoverageDetails()
  const coverageStartDate = contractInfo?.coverageStartDate
  if (!coverageStartDate || isCoverageStarted) return null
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
