import { Alert } from '@/design-system'
import { useCoverEnd } from '../../member/useCoverEnd'
import { useHasLeftPolicy } from '../../member/useHasLeftPolicy'
import { useLaterStart, type WhoseStay } from '../../member/useLaterStart'
import { useT } from '../../typed'
import { CoverNote } from '../coverage/delays/CoverNote'

/** Says why the cover doesn't hold a stay: by its day, or since the patient has left the policy. It may have been accepted before. */
export function StayOutsideCover(stay: WhoseStay) {
  const t = useT()
  const { lastDay, mayEndBefore } = useCoverEnd()
  const laterStart = useLaterStart()(stay)
  const hasLeft = useHasLeftPolicy()(stay)
  const warning = (description: string) => <Alert variant="warning" description={description} />

  if (mayEndBefore(stay.plannedAt))
    return lastDay ? warning(t('app:hospitalization.afterCover', { date: lastDay })) : <CoverNote />
  if (laterStart) return warning(t('app:hospitalization.beforeCover', { date: laterStart }))
  return hasLeft ? warning(t('app:profile.unknownPerson')) : null
}
