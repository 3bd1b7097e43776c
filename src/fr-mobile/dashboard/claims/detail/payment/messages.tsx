import type { OverpaymentReason } from '@/api-sdk/fr/enums/overpayments'
import { useCareEventPublicQuery } from '@/api-sdk/fr/insurance/careEvents'
import type { ReimbursementDetail } from '@/api-sdk/fr/records/careEvent'
import { A, BaseText, Icon } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { formatNearDay } from '@/foundation/dates'
import { useT, type Open } from '../../../../typed'
import { getCareTitle } from '../../../../policy/careLabels'
import { AlertButton, StatusAlert } from '../alerts/StatusAlert'

export function OverReimbursedMessage({
  overpaymentReason,
  open,
}: {
  overpaymentReason?: OverpaymentReason | null
  open: Open
}) {
  const t = useT()
  return (
    <StatusAlert
      color="negative"
      icon={<Icon visual="RoundedExclamationMark" />}
      title={t('app:reimbursementPaymentDetailScreen.body.overReimbursedMessage.reason.title')}
      text={
        t.fromServer(`frShared:overpayment.reasonsLong.${overpaymentReason}`) ??
        t('frShared:overpayment.reasonsLong.default')
      }
    >
      <AlertButton variant="secondary" onPress={open('OverpaymentDetails')}>
        {t('app:reimbursementPaymentDetailScreen.body.overReimbursedMessage.cta')}
      </AlertButton>
    </StatusAlert>
  )
}

/** Names the claim for which money was kept back, once that claim is known. */
export function InduRecoveryMessage({
  reimbursement,
  open,
}: {
  reimbursement: Partial<ReimbursementDetail>
  open: Open
}) {
  const t = useT()
  const overpaid = useCareEventPublicQuery(reimbursement.induRecoveryCareEventId).data
  if (!overpaid) return null

  const excess =
    Math.trunc(overpaid.totalAmountPaidByKivo ?? 0) - Math.trunc(overpaid.totalReimbursedByKivo ?? 0)
  const onPress = open('CareEventDetail', { careEventId: overpaid.id })
  return (
    <StatusAlert
      color="negative"
      title={t('app:reimbursementPaymentDetailScreen.body.induRecoveryMessage.title')}
      text={t.rich(
        'app:reimbursementPaymentDetailScreen.body.induRecoveryMessage.paragraph.first',
        { careEventLink: <A color="action700" sx={{ textDecorationLine: 'underline' }} onPress={onPress} /> },
        {
          label: getCareTitle(overpaid.label, t),
          careDate: formatNearDay(overpaid.careDate),
          overReimbursedAmount: formatCentsAmountWithCurrency(excess),
        },
      )}
    />
  )
}

export function SecuMessage({ isForChild }: { isForChild?: boolean }) {
  const t = useT()
  return (
    <StatusAlert
      color="informative"
      title={t('app:reimbursementPaymentDetailScreen.body.secuMessage.title')}
      text={t.rich(
        `app:reimbursementPaymentDetailScreen.body.secuMessage.paragraph.${isForChild ? 'child' : 'first'}`,
      )}
    >
      <BaseText color="grey800">
        {t('app:reimbursementPaymentDetailScreen.body.secuMessage.paragraph.second')}
      </BaseText>
    </StatusAlert>
  )
}
