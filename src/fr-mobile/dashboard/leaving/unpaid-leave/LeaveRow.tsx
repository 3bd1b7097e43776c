import { useUnpaidLeaveSettingsFromPolicyQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { ListItem } from '@/design-system'
import { isLeaveOpen } from '../../../policy/payers'
import { useHasSigned } from '../../../signing/signed'
import { useOpen, useT } from '../../../typed'
import { leavePurpose } from './usePrepareMandate'

/** Leads to the mandate without which an unpaid leave ends the cover. Nothing shows once the leave is paid for. */
export function LeaveRow({ policy }: { policy: Policy }) {
  const t = useT()
  const open = useOpen()
  const leave = useUnpaidLeaveSettingsFromPolicyQuery(policy.id).data
  const hasSigned = useHasSigned(leavePurpose(leave?.employmentId), leave?.isCovered)
  if (!isLeaveOpen(policy, leave)) return null
  return (
    <ListItem
      decorProps={{ type: 'icon', visual: 'UmbrellaHeart', size: 'size32' }}
      title={t('app:unpaidLeave.row.title')}
      subtitle={t(`app:unpaidLeave.row.${hasSigned ? 'signed' : 'open'}`)}
      onPress={open('UnpaidLeave')}
    />
  )
}
