import { useEffect } from 'react'
import { useUnpaidLeaveSettingsFromPolicyQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { ListItem } from '@/design-system'
import { unconfirmed } from '@/foundation/unconfirmed'
import { isLeaveOpen } from '../../../policy/payers'
import { useOpen, useT } from '../../../typed'
import { LEAVE_TO_ATTACH } from './toAttach'
import { useLeaveSignature } from './usePrepareMandate'

/** Leads to the mandate without which an unpaid leave ends the cover. Nothing shows once the leave is paid for. */
export function LeaveRow({ policy }: { policy: Policy }) {
  const t = useT()
  const open = useOpen()
  const leave = useUnpaidLeaveSettingsFromPolicyQuery(policy.id).data
  const { hasSigned } = useLeaveSignature(leave?.employmentId)
  const isOpen = isLeaveOpen(policy, leave)
  const signedFor = hasSigned && isOpen ? leave?.employmentId : undefined
  // It may have been signed for on another phone.
  useEffect(() => {
    if (signedFor) unconfirmed.note(LEAVE_TO_ATTACH, signedFor)
  }, [signedFor])
  if (!leave?.employmentId || !isOpen) return null
  return (
    <ListItem
      decorProps={{ type: 'icon', visual: 'UmbrellaHeart', size: 'size32' }}
      title={t('app:unpaidLeave.row.title')}
      subtitle={t(`app:unpaidLeave.row.${hasSigned ? 'signed' : 'open'}`)}
      onPress={open('UnpaidLeave')}
    />
  )
}
