import { useState } from 'react'
import { useLockUserPaymentCardMutation, useUnlockUserPaymentCardMutation } from '@/api-sdk/es/paymentCard'
import { delay } from '@/foundation/delay'
import { isDefined } from '@/foundation/isDefined'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../../../typed'
import { useMemberPaymentCard, type IssuedCard } from '../useMemberPaymentCard'
import { CardActionButton } from './CardActionButton'
import { LockCardInfoBottomSheet } from './sheets'

const CHECK_MARK_MS = 1000

/** Locking asks first, and unlocking happens at once. */
export function LockAction({ card }: { card: IssuedCard }) {
  const t = useT()
  const { refetch } = useMemberPaymentCard()
  const lock = useLockUserPaymentCardMutation()
  const unlock = useUnlockUserPaymentCardMutation()
  const { guard, isSending } = useSendGuard()
  const [isAsking, setIsAsking] = useState(false)
  const [success, setSuccess] = useState(false)

  const setLocked = (isLocked: boolean) =>
    guard(async () => {
      const isAccepted = await (isLocked ? lock : unlock).mutateAsync({ cardId: card.id }).then(
        () => true,
        () => false,
      )
      // An answer can be lost, so the card's own state tells whether it worked, if it has one.
      const { data, error } = await refetch()
      const hasWorked = isDefined(data?.isLocked) ? data.isLocked === isLocked : isAccepted
      if (!hasWorked)
        return tellFailure(error, t(`app:paymentProfile.${isLocked ? 'notLocked' : 'notUnlocked'}`))
      setSuccess(true)
      await delay(CHECK_MARK_MS)
      setSuccess(false)
      setIsAsking(false)
    })

  const isLoading = isSending && !success
  return (
    <>
      <CardActionButton
        icon="Lock"
        label={t(`app:paymentProfile.actions.${card.isLocked ? 'unlock' : 'lock'}`)}
        isLoading={isLoading}
        success={success}
        onPress={() => (card.isLocked ? setLocked(false) : setIsAsking(true))}
      />
      {/* Nobody can tell whether it is locked. */}
      {!isDefined(card.isLocked) && (
        <CardActionButton
          icon="Lock"
          label={t('app:paymentProfile.actions.unlock')}
          isLoading={isLoading}
          onPress={() => setLocked(false)}
        />
      )}
      <LockCardInfoBottomSheet
        visible={isAsking}
        lockIsLoading={isLoading}
        lockSuccess={success}
        onLock={() => setLocked(true)}
        onClose={() => setIsAsking(false)}
      />
    </>
  )
}
