import { useIsFocused } from '@react-navigation/native'
import type { Id } from '@/api-sdk/core'
import { useUnconfirmedOf } from '@/foundation/unconfirmed'
import { useLoadedQuietly } from '@/foundation/useLoaded'
import { useHasStartSettled } from '@/shared/common-mobile/app/useHasStartSettled'
import { LEAVE_TO_ATTACH } from '../dashboard/leaving/unpaid-leave/toAttach'

/**
 * For whoever has signed for an unpaid leave and left before it was attached to their cover: nobody else attaches it. A
 * page above the tabs may be about to do so itself.
 */
export function LeavesToAttach() {
  const employmentIds = Object.keys(useUnconfirmedOf(LEAVE_TO_ATTACH))
  const hasStartSettled = useHasStartSettled()
  const isAtTabs = useIsFocused()
  return hasStartSettled && isAtTabs && employmentIds.map((id) => <Leave key={id} employmentId={id} />)
}

function Leave({ employmentId }: { employmentId: Id }) {
  const leave = useLoadedQuietly(() => import('../dashboard/leaving/unpaid-leave/Attachment'))
  return leave && <leave.Attachment employmentId={employmentId} />
}
