import { Alert } from '@/design-system'
import { useCoverEnd } from '../../member/useCoverEnd'
import { useLaterStart, type WhoseStay } from '../../member/useLaterStart'
import { useT } from '../../typed'
import { CoverNotLoaded } from '../coverage/delays/CoverNotLoaded'

/** A stay can lie after the last day of the cover, or before its first, also one that was accepted before that was known. */
export function StayOutsideCover(stay: WhoseStay) {
  const t = useT()
  const { lastDay, mayEndBefore } = useCoverEnd()
  const laterStart = useLaterStart()(stay)
  const warning = (description: string) => <Alert variant="warning" description={description} />

  if (mayEndBefore(stay.plannedAt))
    return lastDay ? warning(t('app:hospitalization.afterCover', { date: lastDay })) : <CoverNotLoaded />
  return laterStart ? warning(t('app:hospitalization.beforeCover', { date: laterStart })) : null
}
