import type { ReactNode } from 'react'
import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { useSetSettlementIbanMutation } from '@/api-sdk/fr/beneficiary/settlementIban'
import { useSetBillingIbanMutation } from '@/api-sdk/fr/individual/paymentMethods'
import { Logger } from '@/foundation/logger'
import { useT } from '../../../typed'
import { IbanForm } from '../../billing/bank/IbanForm'
import { usePrepareMandate } from './usePrepareMandate'

export interface SavedAccount {
  id: Id
  iban: string
}

interface Props {
  employmentId: Id
  /** At the right end of the bar. */
  rightItem?: ReactNode
  /** The mandate can be signed now. */
  onSubmit(account: SavedAccount): void
}

/** The page on which an employee on unpaid leave gives the account to debit. `SepaDocumentSigner` comes next. */
export function BillingIban({ employmentId, rightItem, onSubmit }: Props) {
  const t = useT()
  const userId = useCurrentUserId()
  const setBillingIban = useSetBillingIbanMutation()
  const setSettlementIban = useSetSettlementIbanMutation()
  const prepareMandate = usePrepareMandate(employmentId)

  async function submit(iban: string) {
    if (!userId) return
    // The cover doesn't depend on where reimbursements go.
    setSettlementIban
      .mutateAsync({ userId, iban })
      .catch((error) => Logger.warn('Could not save the account to reimburse', { error }))
    const { id } = await setBillingIban.mutateAsync({ userId, iban })
    await prepareMandate(userId, id)
    onSubmit({ id, iban })
  }

  return (
    <IbanForm
      title={t('app:unpaidLeaveBillingIban.title')}
      paragraph={t('app:unpaidLeaveBillingIban.paragraph')}
      buttonLabel={t('app:unpaidLeave.continue')}
      rightItem={rightItem}
      onSubmit={submit}
    />
  )
}
