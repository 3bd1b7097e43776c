import { useState, type ReactNode } from 'react'
import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { useSetSettlementIbanMutation } from '@/api-sdk/fr/beneficiary/settlementIban'
import { useCurrentBillingIbanQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { formatDate } from '@/foundation/dates'
import { Logger } from '@/foundation/logger'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { getUnpaidLeaveFirstDebitMonth } from '../../../pricing/household/participation'
import { useUnsignedAccount } from '../../../signing/signed'
import { useMandate, type DebitedAccount } from '../../../signing/useMandate'
import { useT } from '../../../typed'
import { endOfIban } from '../../billing/bank/iban'
import { IbanForm } from '../../billing/bank/IbanForm'
import { useSharedAccountNotice } from '../../billing/bank/useSharedAccountNotice'
import { usePrepareMandate } from './usePrepareMandate'

interface Props {
  employmentId: Id
  /** What will be debited each month, in cents, for whoever hasn't read it before. */
  price?: number
  /** For them also the first day that is paid for: the first debit may cover two months. */
  startDate?: string | null
  /** At the right end of the bar. */
  rightItem?: ReactNode
  /** The mandate can be signed now. */
  onSubmit(account: DebitedAccount): void
}

/** The page on which an employee on unpaid leave gives the account to debit. `SepaDocumentSigner` comes next. */
export function BillingIban({ employmentId, price, startDate, rightItem, onSubmit }: Props) {
  const t = useT()
  const userId = useCurrentUserId()
  const unsigned = useUnsignedAccount(useCurrentBillingIbanQuery(userId).data)
  const setSettlementIban = useSetSettlementIbanMutation()
  const { saveAccount } = useMandate()
  const prepareMandate = usePrepareMandate(employmentId)
  const sharedNotice = useSharedAccountNotice(userId)
  const [isReimbursedElsewhere, setIsReimbursedElsewhere] = useState(false)

  async function saveForReimbursements(iban: string) {
    try {
      if (userId) await setSettlementIban.mutateAsync({ userId, iban })
      return true
    } catch (error) {
      Logger.warn('Could not save the account to reimburse', { error })
      return false
    }
  }

  async function submit(iban: string) {
    const [account, isReimbursed] = await Promise.all([saveAccount(iban), saveForReimbursements(iban)])
    // The cover doesn't depend on where reimbursements go: whoever has read of it can go on.
    setIsReimbursedElsewhere(!isReimbursed)
    if (!isReimbursed && !isReimbursedElsewhere) return
    await prepareMandate(account)
    onSubmit(account)
  }

  const unsignedNotice = unsigned
    ? t('app:updateBillingIbanScreen.unsigned', { end: endOfIban(unsigned.iban) })
    : undefined
  const notices = [unsignedNotice, sharedNotice].filter(Boolean).join(' ')
  const amount = formatCentsAmountWithCurrency(price)
  const tellPrice = price !== undefined && t('app:unpaidLeaveBillingIban.price', { amount })
  const first = startDate ? getUnpaidLeaveFirstDebitMonth(startDate) : undefined
  const tellFirstDebit =
    price !== undefined &&
    first?.isBilledForTwoMonths &&
    t('app:unpaidLeaveBillingIban.firstDebit', {
      month: formatDate(first.unpaidLeaveFirstDebitMonth, 'mmmm yyyy'),
      amount: formatCentsAmountWithCurrency(2 * price),
    })
  return (
    <IbanForm
      title={t('app:unpaidLeaveBillingIban.title')}
      paragraph={[t('app:unpaidLeaveBillingIban.paragraph'), tellPrice, tellFirstDebit]
        .filter(Boolean)
        .join(' ')}
      notice={isReimbursedElsewhere ? t('app:unpaidLeaveBillingIban.reimbursedElsewhere') : notices}
      buttonLabel={t('app:unpaidLeave.continue')}
      rightItem={rightItem}
      onSubmit={submit}
    />
  )
}
