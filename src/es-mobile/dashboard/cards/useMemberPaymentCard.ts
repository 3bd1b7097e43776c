import { useGetUserPaymentCard, type EsPaymentCard } from '@/api-sdk/es/paymentCard'

export type IssuedCard = EsPaymentCard & { id: string }

const isIssued = (card: EsPaymentCard | null | undefined): card is IssuedCard => Boolean(card?.id)

export function useMemberPaymentCard() {
  const { data, error, isLoading, refetch } = useGetUserPaymentCard()
  return { paymentCard: isIssued(data) ? data : undefined, isInitialLoading: isLoading, error, refetch }
}
