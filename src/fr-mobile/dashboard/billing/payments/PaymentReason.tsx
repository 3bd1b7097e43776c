import { useCurrentUserId } from '@/api-sdk/core'
import { ContractPaymentMethod, PaymentDisputeReason } from '@/api-sdk/fr/enums/payments'
import type { BillingHistory, Payment } from '@/api-sdk/fr/individual/billingHistory'
import { useCurrentBillingIbanQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { HeadingNext, Text, VStack } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useIsDebited } from '../../../policy/useIsDebited'
import { hasSignedSince } from '../../../signing/signed'
import { useFrNavigation, useT } from '../../../typed'
import { failureOf, kindOfCardFailure, kindOfDispute, paymentDisputeReason } from './failureReasons'
import {
  getContractForPayment,
  isFailedPaymentResolved,
  shouldShowDebitsSuspendedWarningForPayment,
} from './paymentHistory'

const DISPUTES = {
  insufficientFunds: 'insufficientFunds',
  incorrectBankingInformation: 'incorrectAccountDetails',
  mandateIssue: 'bankError',
  opposition: 'opposition',
} as const

const CARD_FAILURES = {
  insufficientFunds: 'insufficientFunds',
  problemWithCard: 'incorrectAccountDetails',
  cardExpired: 'cardExpired',
  bankError: 'bankError',
} as const

type Explanation =
  | 'notAuthorized'
  | 'cardRefused'
  | (typeof DISPUTES)[keyof typeof DISPUTES]
  | (typeof CARD_FAILURES)[keyof typeof CARD_FAILURES]

interface Props {
  history: BillingHistory
  payment: Payment
  /** None on a page that already asks what happened. */
  title?: string
}

/** Why a payment failed, and what puts it right: the bank account of a debit, or the card. */
export function PaymentReason({ history, payment, title }: Props) {
  const { id, disputeReason, failureReason, paymentDate } = payment
  const t = useT()
  const account = useCurrentBillingIbanQuery(useCurrentUserId()).data
  const dispute = kindOfDispute(disputeReason)
  const isResolved = isFailedPaymentResolved(history, payment)
  const premiums = useIsDebited()
  // In portability, or after the cover, there is no next debit that another account would save.
  if (!premiums.isDebited) return <Text>{failureOf(payment, t)}</Text>

  const isSuspended =
    dispute !== 'insufficientFunds' && !isResolved && shouldShowDebitsSuspendedWarningForPayment(id, history)
  // Nobody is asked to sign twice.
  const isPutRight = isResolved || hasSignedSince(account, paymentDate)
  const cardFailure = failureReason && CARD_FAILURES[kindOfCardFailure(failureReason)]
  // There the card was for this sum alone: another one on file would pay no premium.
  const isDebited = getContractForPayment(id, history)?.paymentMethod === ContractPaymentMethod.SepaDebit
  return (
    <>
      {dispute && (
        <WhatHappened
          title={title}
          // The account may be right, and its mandate is what the bank lacks.
          explanation={
            disputeReason === PaymentDisputeReason.DebitNotAuthorized ? 'notAuthorized' : DISPUTES[dispute]
          }
          remedy="UpdateBillingIban"
          reasonAlone={isPutRight && paymentDisputeReason(disputeReason, t)}
          isSuspended={isSuspended}
        />
      )}
      {cardFailure && (
        <WhatHappened
          title={title}
          explanation={isDebited && cardFailure !== 'insufficientFunds' ? 'cardRefused' : cardFailure}
          remedy="UpdatePaymentCard"
        />
      )}
    </>
  )
}

interface WhatHappenedProps extends Pick<Props, 'title'> {
  explanation: Explanation
  /** Where the text's link leads, if it has one. */
  remedy: 'UpdateBillingIban' | 'UpdatePaymentCard'
  /** Once nothing is left to put right. */
  reasonAlone?: string | false | null
  isSuspended?: boolean
}

function WhatHappened({ title, explanation, remedy, reasonAlone, isSuspended }: WhatHappenedProps) {
  const t = useT()
  const navigation = useFrNavigation()
  const comp = <InlineLink onPress={() => navigation.navigate(remedy)} />
  return (
    <VStack gap="$px8">
      {title && (
        <HeadingNext level="h2" size="sm">
          {title}
        </HeadingNext>
      )}
      <Text>
        {reasonAlone || t.rich(`app:paymentDetails.whatHappenedParagraph.${explanation}`, { comp })}
      </Text>
      {isSuspended && <Text>{t('app:paymentDetails.debitSuspended')}</Text>}
    </VStack>
  )
}
