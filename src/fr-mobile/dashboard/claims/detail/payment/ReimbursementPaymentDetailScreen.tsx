import { Fragment } from 'react'
import { Screen, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { ReimbursementListItem } from '../../../coverage/repartition/legend'
import { useOpen, useT, type FrScreen } from '../../../../typed'
import { describePayment, getSingleReimbursementSubtitle } from '../breakdown/subtitles'
import { InduRecoveryMessage, OverReimbursedMessage, SecuMessage } from './messages'

export default function ReimbursementPaymentDetailScreen({ route }: FrScreen<'PaymentDetail'>) {
  const { reimbursements, overpaymentReason, source = 'kivo' } = route.params
  const t = useT()
  const open = useOpen()
  const title = t(`app:reimbursementPaymentDetailScreen.title.${source}`)
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title title={title} />
        <VStack gap="$px8" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px32' }}>
          {reimbursements.map((entry, index) => {
            const { amount, payment, isOverReimbursed, isReimbursedByTp } = entry
            const ibanEnd = !isReimbursedByTp && payment?.ibanEnd
            return (
              <Fragment key={index}>
                <ReimbursementListItem
                  source={source}
                  title={formatCentsAmountWithCurrency(amount ?? payment?.amount, 2)}
                  {...(isOverReimbursed
                    ? { subtitle: describePayment(payment, t) }
                    : getSingleReimbursementSubtitle(entry, t))}
                  subtitle2={ibanEnd && t('app:reimbursementPaymentDetailScreen.body.account', { ibanEnd })}
                />
                {isOverReimbursed && (
                  <OverReimbursedMessage overpaymentReason={overpaymentReason} open={open} />
                )}
                <InduRecoveryMessage reimbursement={entry} open={open} />
              </Fragment>
            )
          })}
          {source === 'ss' && <SecuMessage />}
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
