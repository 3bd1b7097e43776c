import { useIsFocused } from '@react-navigation/native'
import { useUnpaidLeaveSettingsFromPolicyQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { ListItem } from '@/design-system'
import { useUnconfirmed } from '@/foundation/unconfirmed'
import { isLeaveOpen } from '../../../policy/payers'
import { useOpen, useT } from '../../../typed'
import { Attachment } from './Attachment'
import { LEAVE_TO_ATTACH } from './toAttach'
import { useLeaveSignature } from './usePrepareMandate'

/** Leads to the mandate without which an unpaid leave ends the cover. Nothing shows once the leave is paid for. */
export function LeaveRow({ policy }: { policy: Policy }) {
  const t = useT()
  const open = useOpen()
  const leave = useUnpaidLeaveSettingsFromPolicyQuery(policy.id).data
  const { hasSigned } = useLeaveSignature(leave?.employmentId)
  const isFocused = useIsFocused()
  const isLeftToTabs = useUnconfirmed(LEAVE_TO_ATTACH, String(leave?.employmentId)) !== undefined
  if (!leave?.employmentId || !isLeaveOpen(policy, leave)) return null
  return (
    <>
      {/* It may have been signed for on another phone. */}
      {hasSigned && isFocused && !isLeftToTabs && <Attachment employmentId={leave.employmentId} />}
      <ListItem
        decorProps={{ type: 'icon', visual: 'UmbrellaHeart', size: 'size32' }}
        title={t('app:unpaidLeave.row.title')}
        subtitle={t(`app:unpaidLeave.row.${hasSigned ? 'signed' : 'open'}`)}
        onPress={open('UnpaidLeave')}
      />
    </>
  )
}
