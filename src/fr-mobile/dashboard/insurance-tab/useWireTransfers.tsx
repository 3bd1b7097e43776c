import { useMemo } from 'react'
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useCareEventsPublicQuery } from '@/api-sdk/fr/insurance/careEvents'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useReimbursementsQuery } from '@/api-sdk/fr/insurance/reimbursements'
import type { CareEventPublic, Reimbursement } from '@/api-sdk/fr/records/careEvent'
import { capitalizeFirst, ListItem } from '@/design-system'
import { datetimeFromString } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT, type Open } from '../../typed'
import { getCareTitle } from '../../policy/careLabels'
import { useAccountOwner } from '../../policy/claim/useAccountOwner'
import { toSegment } from './segment'

export function useWireTransfers(open: Open) {
  const userId = useCurrentUserId()
  const transfers = useReimbursementsQuery(userId)
  const profile = useInsuranceProfileQuery(userId)
  const claims = useCareEventsPublicQuery(profile.data?.id)
  const rows = useMemo(
    () =>
      listedSoFar(transfers.data)
        .filter(({ careEvents }) => careEvents.length > 0)
        .map((transfer) => ({
          type: 'wire-transfer',
          key: transfer.id,
          // One that is still due has no date, and so stands under "in progress".
          date: transfer.succeededAt ? datetimeFromString(transfer.succeededAt) : undefined,
          render: () => (
            <WireTransferListItem
              transfer={transfer}
              claims={listedSoFar(claims.data).filter(({ id }) =>
                transfer.careEvents.some((care) => care.id === id),
              )}
              open={open}
            />
          ),
        })),
    [transfers.data, claims.data, open],
  )
  return toSegment(rows, [transfers], [profile, claims])
}

interface Props {
  transfer: Reimbursement
  /** Those of its claims that the member may see. A relative can keep theirs private, and then even the care isn't named. */
  claims: CareEventPublic[]
  open: Open
}

function WireTransferListItem({ transfer, claims, open }: Props) {
  const t = useT()
  const ownerOf = useAccountOwner()
  const { id, amount, succeededAt, careEvents } = transfer
  const [claim] = claims
  const only = careEvents.length === 1 ? claim : undefined
  // Several transfers may have paid the claim, to different accounts.
  const payments = claim?.reimbursementDetails?.flatMap(({ payment }) => payment ?? [])
  const dueOn = payments?.find(({ receivedAt }) => !receivedAt)?.estimatedReceiptDate
  const [owner, ...others] = new Set(payments?.map(ownerOf))
  const lines = [
    succeededAt
      ? t('app:wireTransferListItem.subtitle', { transferDate: succeededAt })
      : dueOn && t('app:wireTransferListItem.due', { transferDate: dueOn }),
    owner && !others.length && t('app:wireTransferListItem.account', { owner }),
  ]
  const name = careEvents.length === 1 ? 'hidden' : 'multipleItems'
  return (
    <ListItem
      title={only ? getCareTitle(only.label, t) : t(`app:wireTransferListItem.title.${name}`)}
      subtitle={capitalizeFirst(lines.filter(Boolean).join(' · '))}
      decorProps={{ type: 'icon', visual: 'Bills', size: 'size32' }}
      optionProps={{ type: 'text', text: formatCentsAmountWithCurrency(amount, 2) }}
      onPress={
        only
          ? open('CareEventDetail', { careEventId: only.id }, { link: 'open_care_event' })
          : open('CareEventDetailList', { reimbursementId: id, showTotals: true })
      }
    />
  )
}
