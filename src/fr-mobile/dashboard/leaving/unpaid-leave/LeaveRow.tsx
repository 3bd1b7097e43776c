import type { Id } from '@/api-sdk/core'
import { useUnpaidLeaveSettingsFromPolicyQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import { ListItem } from '@/design-system'
import { useHasSigned } from '../../../signing/signed'
import { useOpen, useT } from '../../../typed'
import { leavePurpose } from './usePrepareMandate'

/** Leads to the mandate without which an unpaid leave ends the cover. Nothing shows once the leave is paid for. */
export function LeaveRow({ policyId }: { policyId: Id }) {
  const t = useT()
  const open = useOpen()
  const { employmentId, isCovered } = useUnpaidLeaveSettingsFromPolicyQuery(policyId).data ?? {}
  const hasSigned = useHasSigned(leavePurpose(employmentId), isCovered)
  if (!employmentId || isCovered) return null
  return (
    <ListItem
      decorProps={{ type: 'icon', visual: 'UmbrellaHeart', size: 'size32' }}
      title={t('app:unpaidLeave.row.title')}
      subtitle={t(`app:unpaidLeave.row.${hasSigned ? 'signed' : 'open'}`)}
      onPress={open('UnpaidLeave')}
    />
  )
}
