import { Alert } from '@/design-system'
import { textHook } from '@/foundation/texts'
import type { RepaymentResultTextKey } from './feature'
import type { useCardPayment } from './useCardPayment'

const useT = textHook<RepaymentResultTextKey>()

/** Says how a payment stands that the member can't see: it failed, or nobody knows yet. */
export function PaymentNotice({ notice }: Pick<ReturnType<typeof useCardPayment>, 'notice'>) {
  const t = useT()
  if (!notice) return null
  return (
    <Alert
      isAnswer
      variant={notice === 'failed' ? 'negative' : 'informative'}
      description={t(`app:cardPayment.${notice}`)}
    />
  )
}
