import { Alert } from '@/design-system'
import { useCoverEnd } from '../../member/useCoverEnd'
import { useT } from '../../typed'
import { CoverNotLoaded } from '../coverage/delays/CoverNotLoaded'

/** A stay can lie after the last day of the cover, also one that was accepted before that day was known. */
export function StayAfterCover({ plannedAt }: { plannedAt: string | null | undefined }) {
  const t = useT()
  const { lastDay, mayEndBefore } = useCoverEnd()
  if (!mayEndBefore(plannedAt)) return null
  if (!lastDay) return <CoverNotLoaded />
  const description = t('app:hospitalization.afterCover', { date: lastDay })
  return <Alert variant="warning" description={description} />
}
