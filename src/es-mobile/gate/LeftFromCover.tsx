import { VStack } from '@/design-system'
import { useOpenWaiting } from '@/shared/common-mobile/navigation/openLater'
import { UpcomingAppointments } from '../dashboard/health/UpcomingAppointments'
import { Unsent } from '../member/Unsent'
import { useHasAppointments } from '../member/useHasAppointments'
import type { EsRouteName } from '../typed'

/** A link or a notification still leads to them. */
const OUTLASTING: EsRouteName[] = [
  'UserBooking',
  'UserVirtualBooking',
  'MedicalChatVideoScreen',
  'ReimbursementsList',
  'TransactionDetails',
]

/** What is booked, and what was never sent, for whoever has no tab left on which it could stand. */
export function LeftFromCover() {
  const hasAppointments = useHasAppointments()
  useOpenWaiting(true, OUTLASTING)

  return (
    <>
      {hasAppointments && (
        <VStack gap="$px16">
          <UpcomingAppointments />
        </VStack>
      )}
      <Unsent kind="claim" load={() => import('../dashboard/claims/UnsentClaims')} />
      <Unsent kind="authorisation" load={() => import('../dashboard/authorisations/UnsentAuthorisations')} />
    </>
  )
}
