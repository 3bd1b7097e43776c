import { useCurrentUserId } from '@/api-sdk/core'
import { hasEnded } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { useInsuredState } from '../../policy/useInsuredState'
import { useOpen, useT } from '../../typed'
import { ProfileRow } from './ProfileRow'

/**
 * For an employee who is about to leave: the list above names a last day of cover, and whoever doesn't know of portability
 * would pay for another insurance. Afterwards, the proofs and the banner tell how it goes on.
 */
export function AfterJobRow() {
  const t = useT()
  const open = useOpen()
  const today = useToday()
  const lastDayAtWork = useInsuredState(useCurrentUserId()).data?.employeeTerminationDate
  if (!lastDayAtWork || hasEnded(lastDayAtWork, today)) return null
  return (
    <ProfileRow
      icon="HeartAdd"
      title={t('app:userProfileTabScreen.body.listItem.afterJob.title')}
      subtitle={t('app:userProfileTabScreen.body.listItem.afterJob.subtitle')}
      onPress={open('AniExplanationModal')}
    />
  )
}
