import { useState } from 'react'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { useBalanceQuery, useCreateOverpaymentIntentMutation } from '@/api-sdk/be/overpayments'
import type { OverpaymentBalance } from '@/api-sdk/be/records/overpayment'
import { Logger } from '@/foundation/logger'
import { BE_URL_SCHEME } from '@/shared/common-mobile/deep-links/supportedDeeplinks'
import { payByBancontact } from '@/shared/common-mobile/payments/bancontact'
import { useCardPayment } from '@/shared/common-mobile/payments/useCardPayment'
import { useBeConfig } from '../../../config'
import { repaymentOf } from '../../../member/useFamilyBalance'
import { useBeNavigation } from '../../../typed'
import { whilePaying } from './bankReturn'

type Way = 'creditcard' | 'bancontact'

/** Pays the whole debt. Both ways are one payment, so neither takes a press while the other runs. */
export function useRepayment({ userId, userFirstName, balanceInCents }: OverpaymentBalance) {
  const navigation = useBeNavigation()
  const account = { publishableKey: useBeConfig().CLAIM_STRIPE_PUBLIC_KEY, urlScheme: BE_URL_SCHEME }
  const { data: family } = useDependentsQuery({ includeAllPolicies: true })
  const { refetch: refetchBalance } = useBalanceQuery()
  const createIntent = useCreateOverpaymentIntentMutation()
  const [chosen, setChosen] = useState<Way>()
  const amount = -balanceInCents
  const payment = useCardPayment(
    { purpose: repaymentOf(userId), owed: amount },
    () => navigation.navigate('CardOverpaymentSuccessful'),
    navigation.isFocused,
  )

  const person = family?.find(({ user }) => user.id === userId)?.user
  const payer = {
    name: person ? `${person.firstName} ${person.lastName}` : userFirstName,
    // A child has none, and the card service refuses an empty one.
    email: person?.email || undefined,
  }

  async function pay(way: Way) {
    setChosen(way)
    await whilePaying(
      payment.pay({
        amount,
        account,
        returnURL: `${BE_URL_SCHEME}safepay`,
        collect: way === 'bancontact' ? payByBancontact(payer) : undefined,
        createIntent: () =>
          createIntent.mutateAsync({ userId, amount }).catch((error: unknown) => {
            Logger.warn(`Failed creating overpayment intent for user ${userId}`)
            throw error
          }),
      }),
    )
    // The debt may have changed meanwhile.
    void refetchBalance()
  }

  const { isBusy, notice } = payment
  return { pay, isBusy, running: isBusy ? chosen : undefined, notice }
}
