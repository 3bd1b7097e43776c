// The products and the versions of an offer that a subscription can change to: only sales pages show them.
import { query, search, url, type Id } from '../../core'
import type { AmendmentFlowChannel, SubscriptionType } from '../enums/subscriptions'

export const useBuilderProductCardQuery = query((cardId: Id) => ({
  key: ['useBuilderProductCardQuery', cardId],
  get: url`/builder-product-cards/${cardId}`,
  rule: 'fixed',
}))

export const useBuilderProductCardsQuery = query(
  (subscriptionId: Id, channel: AmendmentFlowChannel | undefined) => ({
    key: ['useBuilderProductCardsQuery', 'subscriptionId', subscriptionId, 'channel', channel],
    get: search(url<unknown[]>`/builder-product-cards?subscription_id=${subscriptionId}`, { channel }),
    shape: ['unknown'],
    rule: 'fixed',
    saved: false,
  }),
)

interface OfferVersions {
  subscriptionId: Id | null | undefined
  subscriptionType: SubscriptionType
  channel?: AmendmentFlowChannel
  /** Only those that respect the collective labour agreement. */
  isCompliantOnly?: boolean
}

export const useOfferVersionCardsQuery = query(
  ({ subscriptionId, subscriptionType, channel, isCompliantOnly }: OfferVersions) => ({
    key: [
      'availableOfferVersions',
      'subscriptionId',
      subscriptionId,
      'subscriptionType',
      subscriptionType,
      'channel',
      channel,
      'isCompliantOnly',
      isCompliantOnly,
    ],
    get: search(
      url<
        unknown[]
      >`/offer-version-cards?subscription_id=${subscriptionId}&subscription_type=${subscriptionType}`,
      { channel, is_compliant_only: isCompliantOnly || undefined },
    ),
    shape: ['unknown'],
    rule: 'fixed',
    saved: false,
  }),
)
