import { Fragment } from 'react'
import { Screen, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { ReimbursementListItem } from '../../../coverage/repartition/legend'
import { useAccountOwner } from '../../../../policy/claim/useAccountOwner'
import { useOpen, useT, type FrScreen } from '../../../../typed'
import { describePayment, getSingleReimbursementSubtitle } from '../breakdown/subtitles'
import { InduRecoveryMessage, OverReimbursedMessage, SecuMessage } from './messages'

export default function ReimbursementPaymentDetailScreen({ route }: FrScreen<'PaymentDetail'>) {
  const { reimbursements, overpaymentReason, source = 'kivo', isForChild } = route.params
  const t = useT()
  const open = useOpen()
  const ownerOf = useAccountOwner()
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
            const owner = ownerOf(payment)
            return (
              <Fragment key={index}>
                <ReimbursementListItem
                  source={source}
                  title={formatCentsAmountWithCurrency(amount ?? payment?.amount, 2)}
                  {...(isOverReimbursed
                    ? { subtitle: describePayment(payment, t) }
                    : getSingleReimbursementSubtitle(entry, t))}
                  subtitle2={
                    ibanEnd &&
                    t(`app:reimbursementPaymentDetailScreen.body.account.${owner ? 'other' : 'own'}`, {
                      ibanEnd,
                      owner,
                    })
                  }
                />
                {isOverReimbursed && (
                  <OverReimbursedMessage overpaymentReason={overpaymentReason} open={open} />
                )}
                <InduRecoveryMessage reimbursement={entry} open={open} />
              </Fragment>
            )
          })}
          {source === 'ss' && <SecuMessage isForChild={isForChild} />}
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
