import { useGetUserPaymentCard, type EsPaymentCard } from '@/api-sdk/es/paymentCard'

export type IssuedCard = EsPaymentCard & { id: string }

const isIssued = (card: EsPaymentCard | null | undefined): card is IssuedCard => Boolean(card?.id)

export function useMemberPaymentCard() {
  const { data, error, isLoading, isFetched, refetch } = useGetUserPaymentCard()
  return {
    paymentCard: isIssued(data) ? data : undefined,
    /** Whether there is one. */
    isKnown: data !== undefined,
    isInitialLoading: isLoading && !isFetched,
    error,
    refetch,
  }
}
