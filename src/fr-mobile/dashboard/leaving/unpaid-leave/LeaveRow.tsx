import { useEffect } from 'react'
import { useUnpaidLeaveSettingsFromPolicyQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { ListItem } from '@/design-system'
import { unconfirmed, useUnconfirmed } from '@/foundation/unconfirmed'
import { isLeaveOpen } from '../../../policy/payers'
import { useOpen, useT } from '../../../typed'
import { LEAVE_TO_ATTACH, REFUSED } from './toAttach'
import { useLeaveSignature } from './usePrepareMandate'

/** Leads to the mandate without which an unpaid leave ends the cover. Nothing shows once the leave is paid for. */
export function LeaveRow({ policy }: { policy: Policy }) {
  const t = useT()
  const open = useOpen()
  const leave = useUnpaidLeaveSettingsFromPolicyQuery(policy.id).data
  const { hasSigned } = useLeaveSignature(leave?.employmentId)
  const isRefused = useUnconfirmed(LEAVE_TO_ATTACH, String(leave?.employmentId)) === REFUSED
  const isOpen = isLeaveOpen(policy, leave)
  const signedFor = hasSigned && isOpen ? leave?.employmentId : undefined
  // It may have been signed for on another phone.
  useEffect(() => {
    if (signedFor && unconfirmed.read(LEAVE_TO_ATTACH, signedFor) === undefined)
      unconfirmed.note(LEAVE_TO_ATTACH, signedFor)
  }, [signedFor])
  if (!isOpen) return null
  const signed = isRefused ? 'app:leaveToAttach.refused' : 'app:unpaidLeave.row.signed'
  return (
    <ListItem
      decorProps={{ type: 'icon', visual: 'UmbrellaHeart', size: 'size32' }}
      title={t('app:unpaidLeave.row.title')}
      subtitle={t(hasSigned ? signed : 'app:unpaidLeave.row.open')}
      onPress={open('UnpaidLeave')}
    />
  )
}
