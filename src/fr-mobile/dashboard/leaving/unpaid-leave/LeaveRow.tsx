import { useIsFocused } from '@react-navigation/native'
import type { Id } from '@/api-sdk/core'
import { useUnpaidLeaveSettingsFromPolicyQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { ListItem } from '@/design-system'
import { isLeaveOpen } from '../../../policy/payers'
import { useOpen, useT } from '../../../typed'
import { useAttachedLeave } from './useAttachedLeave'
import { useLeaveSignature } from './usePrepareMandate'

/** Leads to the mandate without which an unpaid leave ends the cover. Nothing shows once the leave is paid for. */
export function LeaveRow({ policy }: { policy: Policy }) {
  const t = useT()
  const open = useOpen()
  const leave = useUnpaidLeaveSettingsFromPolicyQuery(policy.id).data
  const { hasSigned } = useLeaveSignature(leave?.employmentId)
  const isFocused = useIsFocused()
  if (!leave?.employmentId || !isLeaveOpen(policy, leave)) return null
  return (
    <>
      {hasSigned && isFocused && <Attachment employmentId={leave.employmentId} />}
      <ListItem
        decorProps={{ type: 'icon', visual: 'UmbrellaHeart', size: 'size32' }}
        title={t('app:unpaidLeave.row.title')}
        subtitle={t(`app:unpaidLeave.row.${hasSigned ? 'signed' : 'open'}`)}
        onPress={open('UnpaidLeave')}
      />
    </>
  )
}

/** For whoever has signed and left before the leave was attached: nobody else attaches it. */
function Attachment({ employmentId }: { employmentId: Id }) {
  useAttachedLeave(employmentId)
  return null
}
