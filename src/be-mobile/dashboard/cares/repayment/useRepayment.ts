import { useState } from 'react'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { useBalanceQuery, useCreateOverpaymentIntentMutation } from '@/api-sdk/be/overpayments'
import type { OverpaymentBalance } from '@/api-sdk/be/records/overpayment'
import { showToast } from '@/design-system'
import { payments, type PaymentAccount } from '@/platform/payments'
import { skipNextAppLockOnAndroid } from '@/shared/common-mobile/app-lock/skipNextAppLock'
import { BE_URL_SCHEME } from '@/shared/common-mobile/deep-links/supportedDeeplinks'
import {
  openStripePaymentSheet,
  type PaymentSheetIntent,
  type SheetOutcome,
} from '@/shared/common-mobile/payments/paymentSheet'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useBeConfig } from '../../../config'
import { useBeNavigation, useT } from '../../../typed'
import { whilePaying } from './bankReturn'

type Way = 'creditcard' | 'bancontact'

async function payByBancontact(
  intent: PaymentSheetIntent,
  account: PaymentAccount,
  payer: { name: string; email: string },
): Promise<SheetOutcome> {
  const stopSkipping = skipNextAppLockOnAndroid()
  const { error } = await payments.confirmBancontact(account, intent.paymentIntentClientSecret, payer)
  stopSkipping()
  if (!error) return 'completed'
  Logger.error(`Failed to confirm BanContact payment ${error.code}`, { error })
  return 'failed'
}

/** Pays the whole debt. Both ways share one guard, so neither takes a press while the other runs. */
export function useRepayment({ userId, userFirstName, balanceInCents }: OverpaymentBalance) {
  const t = useT()
  const navigation = useBeNavigation()
  const account = { publishableKey: useBeConfig().CLAIM_STRIPE_PUBLIC_KEY, urlScheme: BE_URL_SCHEME }
  const { data: family } = useDependentsQuery({ includeAllPolicies: true })
  const { refetch: refetchBalance } = useBalanceQuery()
  const { mutateAsync: createIntent } = useCreateOverpaymentIntentMutation()
  const { guard, isSending, isDone } = useSendGuard()
  const [chosen, setChosen] = useState<Way>()

  const person = family?.find(({ user }) => user.id === userId)?.user
  const payer = {
    name: person ? `${person.firstName} ${person.lastName}` : userFirstName,
    email: person?.email ?? '',
  }

  async function collect(way: Way): Promise<SheetOutcome> {
    const intent = await createIntent({ userId, amount: -balanceInCents }).catch(() =>
      Logger.warn(`Failed creating overpayment intent for user ${userId}`),
    )
    if (!intent) return 'failed'
    // Who has left meanwhile no longer wants to pay.
    if (!navigation.isFocused()) return 'closed'
    return whilePaying(
      way === 'bancontact'
        ? payByBancontact(intent, account, payer)
        : openStripePaymentSheet(intent, { account, returnURL: `${BE_URL_SCHEME}safepay` }),
    )
  }

  const pay = (way: Way) =>
    guard(async () => {
      setChosen(way)
      const outcome = await collect(way)
      if (outcome === 'completed') {
        navigation.navigate('CardOverpaymentSuccessful')
        return DONE
      }
      if (outcome === 'closed') return undefined
      showToast({ variant: 'negative', message: t('app:overpayment.details.failed') })
      // The debt may have changed, or the money may have gone although the answer was lost.
      return void refetchBalance()
    })

  return { pay, running: isSending || isDone ? chosen : undefined }
}
