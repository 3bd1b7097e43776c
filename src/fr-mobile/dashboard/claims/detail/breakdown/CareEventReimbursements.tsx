import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { BaseText, Box } from '@/design-system'
import { currencyFormat, formatCentsAmountWithCurrency } from '@/foundation/money'
import { ReimbursementListItem } from '../../../coverage/repartition/legend'
import { ReimbursementsRepartitionChart } from '../../../coverage/repartition/ReimbursementsRepartitionChart'
import { ADULT_AGE, isUnderAgeOf } from '../../../../identity/family'
import { useT } from '../../../../typed'
import { getMoney } from '../../../../policy/claim/money'
import { useAccountOwner } from '../../../../policy/claim/useAccountOwner'
import { LeftoverPart, type BreakdownProps } from './LeftoverPart'
import { getKivoRows, getSecuPayment } from './shares'
import {
  getMultipleReimbursementsSubtitle,
  getSecuReimbursementSubtitleFromCareEvent,
  getSingleReimbursementSubtitle,
} from './subtitles'

/** Who paid what: the sum, the bar, then a row for each payer. */
export function CareEventReimbursements(props: BreakdownProps) {
  const t = useT()
  const other = props.careEvent.totalReimbursedByOtherInsurer
  return (
    <>
      <TotalCoveredAmount {...props} />
      <Box sx={{ marginTop: '$px12', marginBottom: '$px8' }}>
        <ReimbursementsRepartitionChart {...getMoney(props.careEvent, props.stage).percents} />
      </Box>
      <SecuPart {...props} />
      {other ? (
        <ReimbursementListItem
          source="otherInsurer"
          title={t('frShared:careEventReimbursements.other', {
            amount: formatCentsAmountWithCurrency(other, 2),
          })}
        />
      ) : null}
      <KivoPart {...props} />
      <LeftoverPart {...props} />
    </>
  )
}

function TotalCoveredAmount({ careEvent, stage }: BreakdownProps) {
  const t = useT()
  const { covered, leftover } = getMoney(careEvent, stage)
  const amounts = {
    formattedTotalCoveredAmount: currencyFormat({ value: covered, inCents: true }),
    formattedTotalSpentAmount: currencyFormat({ value: careEvent.totalSpentAmount, inCents: true }),
    count: covered / 100,
  }
  return (
    <BaseText role="heading" aria-level={2} size="size18" weight="medium">
      {leftover === 0
        ? t('app:totalCoveredAmount.full', amounts)
        : t.rich('app:totalCoveredAmount.partial', { grey600: <BaseText color="grey700" /> }, amounts)}
    </BaseText>
  )
}

function SecuPart({ careEvent, open }: BreakdownProps) {
  const t = useT()
  const payment = getSecuPayment(careEvent)
  const patient = useBeneficiariesQuery(useCurrentUserId()).data?.find(
    ({ insuranceProfileId }) => insuranceProfileId === careEvent.insuranceProfileId,
  )
  const isForChild = patient && isUnderAgeOf(patient, ADULT_AGE)
  const amount = formatCentsAmountWithCurrency(careEvent.totalReimbursedBySecu, 2)
  return (
    <ReimbursementListItem
      source="ss"
      title={t('frShared:careEventReimbursements.secu', { amount })}
      {...getSecuReimbursementSubtitleFromCareEvent(careEvent, t)}
      onPress={
        payment &&
        open(
          'PaymentDetail',
          {
            source: 'ss',
            isForChild,
            reimbursements: [{ payment }],
            overpaymentReason: careEvent.overpaymentReason,
          },
          { link: 'open_reimbursement_payment_details_ss' },
        )
      }
    />
  )
}

function KivoPart({ careEvent, open }: BreakdownProps) {
  const t = useT()
  const ownerOf = useAccountOwner()
  return getKivoRows(careEvent).map(({ entries, amount }, index) => {
    const [first, second] = entries
    const overpaymentReason = first?.isOverReimbursed ? careEvent.overpaymentReason : null
    const owner = first && !first.isReimbursedByTp && ownerOf(first.payment)
    return (
      <ReimbursementListItem
        key={index}
        source="kivo"
        title={t('frShared:careEventReimbursements.kivo', {
          amount: formatCentsAmountWithCurrency(amount, 2),
        })}
        {...(second
          ? getMultipleReimbursementsSubtitle(entries, t)
          : getSingleReimbursementSubtitle(first, t))}
        subtitle2={owner && t('frShared:careEventReimbursements.payment.owner', { owner })}
        onPress={
          first &&
          open(
            'PaymentDetail',
            { reimbursements: entries, overpaymentReason },
            { link: 'open_reimbursement_payment_details_kivo' },
          )
        }
      />
    )
  })
}
