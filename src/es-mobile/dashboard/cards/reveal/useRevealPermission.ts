import { useEffect, useEffectEvent } from 'react'
import { useWithLocalAuthentication } from '@/shared/common-mobile/app-lock/useWithLocalAuthentication'
import { useT } from '../../../typed'
import { useMemberPaymentCard } from '../useMemberPaymentCard'

/** Asks for the phone's lock as soon as its sheet mounts, so mount that only while it is open. */
export function useRevealPermission(promptMessage: string, onRefused: () => void) {
  const t = useT()
  const { isReady, isPending, isSuccess, isFailure, authenticate } = useWithLocalAuthentication()
  const { paymentCard, isInitialLoading } = useMemberPaymentCard()

  const ask = useEffectEvent(() => void authenticate({ promptMessage, cancelLabel: t('app:cancel') }))
  useEffect(() => {
    if (isReady && isPending) ask()
  }, [isReady, isPending])

  const refuse = useEffectEvent(onRefused)
  useEffect(() => {
    if (isFailure) refuse()
  }, [isFailure])

  return {
    paymentCardId: paymentCard?.id ?? '',
    enabled: isSuccess && paymentCard !== undefined,
    hasNoCard: !paymentCard && !isInitialLoading,
  }
}
