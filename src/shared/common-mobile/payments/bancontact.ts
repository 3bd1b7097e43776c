import { Logger } from '@/foundation/logger'
import { payments } from '@/platform/payments'
import {
  learnOutcome,
  showPage,
  type PaymentOptions,
  type PaymentSheetIntent,
  type SheetOutcome,
} from './paymentSheet'

/** Leads the member to their bank's page, in place of the sheet. */
export const payByBancontact =
  (payer: { name: string; email?: string }) =>
  async (
    { paymentIntentClientSecret: secret }: PaymentSheetIntent,
    { account, onPresent, onCheck }: PaymentOptions,
  ): Promise<SheetOutcome> => {
    const { error } = await showPage(() => payments.confirmBancontact(account, secret, payer), onPresent)
    if (!error) return 'completed'
    const isClosed = error.code === 'Canceled'
    if (!isClosed) Logger.error(`Failed to confirm BanContact payment ${error.code}`, { error })
    return learnOutcome(isClosed ? 'closed' : 'failed', account, secret, onCheck)
  }
