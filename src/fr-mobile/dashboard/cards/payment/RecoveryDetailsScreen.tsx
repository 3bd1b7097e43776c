import { useEffect } from 'react'
import { url, useCurrentUserId } from '@/api-sdk/core'
import { toPath } from '@/api-sdk/core/url'
import { useKivoPaymentCardRecoveryDebtQuery } from '@/api-sdk/fr/payment-card/card'
import { Spacer, Text, VStack } from '@/design-system'
import { createDate } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type FrScreen } from '../../../typed'
import { KivoPaymentSupportButton } from '../../help/support-chat/KivoPaymentSupportButton'
import { KivoBalanceTransaction, latestFirst } from './Transactions'

export default function KivoPaymentCardRecoveryDetails({
  navigation,
  route,
}: FrScreen<'KivoPaymentCardRecoveryDetails'>) {
  const t = useT()
  const { recoverySessionId } = route.params
  const query = useKivoPaymentCardRecoveryDebtQuery(useCurrentUserId(), recoverySessionId)
  // A link may bring no id, or one such as ".." that can't stand in a path.
  const hasId = toPath(url`/${recoverySessionId}`).ready
  useEffect(() => {
    if (!hasId) navigation.replace('KivoCards')
  }, [hasId, navigation])
  if (!query.data) return <PendingPage queries={[query]} mayBeGone />

  const { debt, recoverySession, transactions } = query.data
  const variant = debt.totalAmountToRecoverInCents > 0 ? 'withRecovery' : 'withoutRecovery'
  return (
    <StepPage
      title={t(`app:kivoPaymentCardRecoveryDetails.title.${variant}`, {
        amount: formatCentsAmountWithCurrency(debt.totalAmountToRecoverInCents),
        recoveryDate: createDate(recoverySession.recoveryDate),
      })}
      subtitle={t(`app:kivoPaymentCardRecoveryDetails.subtitle.${variant}`, {
        amount: formatCentsAmountWithCurrency(debt.totalPaidAmountInCents),
        recoveryStartDate: createDate(recoverySession.periodStartDate),
        recoveryEndDate: createDate(recoverySession.periodEndDate),
      })}
    >
      <VStack gap="$px12">
        <Text weight="bold">
          {t('app:kivoPaymentCardRecoveryDetails.intro', { transactionsCount: transactions.length })}
        </Text>
        {latestFirst(transactions).map((one) => (
          <KivoBalanceTransaction key={one.id} transaction={one} />
        ))}
      </VStack>
      <Spacer size={36} />
      <KivoPaymentSupportButton />
    </StepPage>
  )
}
