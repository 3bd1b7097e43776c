import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { Alert } from '@/design-system'
import { coverageHasEnded } from '../../member/coverageStatus'
import { useT } from '../../typed'

/** A stay can lie after the last day of the cover, also one that was accepted before that day was known. */
export function StayAfterCover({ plannedAt }: { plannedAt: string | null | undefined }) {
  const t = useT()
  const { data: info } = useCurrentOrLastCoverageInfoQuery()
  if (!plannedAt || !coverageHasEnded(info, plannedAt)) return null
  const description = t('app:hospitalization.afterCover', { date: info?.coverageEndDate })
  return <Alert variant="warning" description={description} />
}
