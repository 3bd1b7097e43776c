import { Logger } from '@/foundation/logger'
import { payments } from '@/platform/payments'
import type { DeeplinkHandlerParams } from '@/shared/common-mobile/deep-links/types'
import { isPayingWith, readReturnState, removeReturnState } from './returnState'

type Link = Pick<DeeplinkHandlerParams<unknown>, 'navigation' | 'query' | 'loggedIn' | 'uri'>

const TOPIC = '💰 Clinic booking - Stripe:'
const refuse = (reason: string) => Logger.error(`${TOPIC} ${reason}`)

/** Brings the member back from the bank to the summary, which then books. The link itself proves no payment. */
export async function stripeDeeplinkHandler({ navigation: { getState, reset }, query, loggedIn, uri }: Link) {
  Logger.info(`${TOPIC} Got a 3D Secure deeplink callback`)
  const intentId = query.get('payment_intent')
  // Asked before the kit lets that summary go on: a reset would take away what it opens next.
  const isSummaryWaiting = isPayingWith(intentId, getState())

  // After a restart the kit has forgotten the payment, and the money is taken all the same.
  const isReturn = (await payments.handleURLCallback(uri)) || query.has('payment_intent_client_secret')
  if (!isReturn) return refuse('3D Secure callback cannot be handled')
  if (!loggedIn) return refuse('3D Secure callback cannot be handled since user is not logged id')
  if (!intentId) return refuse('"payment_intent" is empty')

  const stored = await readReturnState()
  if (!stored) return refuse('Navigation state for 3D Secure is empty')
  if (stored.stripeIntentId !== intentId)
    return refuse(
      `Strip 3D Secure callback received payment intent ${intentId} that does not match with expected payment intent: ${stored.stripeIntentId}`,
    )

  Logger.info(`${TOPIC} Found navigation state for 3D Secure`)
  await removeReturnState()
  if (!isSummaryWaiting) reset(stored.navigationState)
}
