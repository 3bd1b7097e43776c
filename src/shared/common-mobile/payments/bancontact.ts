import { Logger } from '@/foundation/logger'
import { payments } from '@/platform/payments'
import { skipNextAppLockOnAndroid } from '../app-lock/skipNextAppLock'
import { learnOutcome, type PaymentOptions, type PaymentSheetIntent, type SheetOutcome } from './paymentSheet'

/** Leads the member to their bank's page, in place of the sheet. */
export const payByBancontact =
  (payer: { name: string; email: string }) =>
  async (
    { paymentIntentClientSecret: secret }: PaymentSheetIntent,
    { account, onPresent, onCheck }: PaymentOptions,
  ): Promise<SheetOutcome> => {
    onPresent?.()
    const stopSkipping = skipNextAppLockOnAndroid()
    const { error } = await payments.confirmBancontact(account, secret, payer)
    stopSkipping()
    if (!error) return 'completed'
    const isClosed = error.code === 'Canceled'
    if (!isClosed) Logger.error(`Failed to confirm BanContact payment ${error.code}`, { error })
    return learnOutcome(isClosed ? 'closed' : 'failed', account, secret, onCheck)
  }
