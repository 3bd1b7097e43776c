import type { ForYouItem } from '@/api-sdk/fr/forYou'
import { useT } from '../../../../typed'
import { recoveryOf } from '../billingRecovery'
import { ErrorCard } from './StandardCard'

/** Tells of an unpaid contract in its own words, and leads to its payment. */
export function BillingRecoveryCard({ item }: { item: ForYouItem }) {
  const recovery = recoveryOf(item, useT())
  if (!recovery) return <ErrorCard item={item} />
  const { visual, alert, cta } = recovery
  return <ErrorCard item={{ ...item, visual, title: alert.title, content: alert.shortContent, cta }} />
}
