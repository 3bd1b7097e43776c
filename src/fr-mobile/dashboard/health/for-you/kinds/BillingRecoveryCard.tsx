import type { ForYouItem } from '@/api-sdk/fr/forYou'
import { useT } from '../../../../typed'
import { recoveryCtasOf, recoveryOf } from '../billingRecovery'
import { ErrorCard } from './StandardCard'

/** Tells of an unpaid contract in its own words, and leads to its payment. */
export function BillingRecoveryCard({ item }: { item: ForYouItem }) {
  const recovery = recoveryOf(item, useT())
  // We have no words for some kinds of contracts, such as that of an unpaid leave. They can be paid all the same.
  if (!recovery) return <ErrorCard item={{ ...item, cta: recoveryCtasOf(item) }} />
  const { visual, alert, cta } = recovery
  return <ErrorCard item={{ ...item, visual, title: alert.title, content: alert.shortContent, cta }} />
}
