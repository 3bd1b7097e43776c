import { useState } from 'react'
import { BottomSheet, Button, Loader, Text, useScreenReader, VStack } from '@/design-system'
import { usePrivacyCover } from '@/shared/common-mobile/app-lock/usePrivacyCover'
import { useInterval } from '@/foundation/hooks'
import { useT } from '../../../typed'
import { RevealError } from './RevealError'
import { useLoadPaymentCardPIN } from './useLoadSecret'
import { useRevealPermission } from './useRevealPermission'

const SECONDS_SHOWN = 8

interface Props {
  /** The PIN stays until it is learnt, with no countdown. */
  isFirstTime?: boolean
  onClose(result: { pinWasRevealed: boolean }): void
}

export function PaymentCardPINBottomSheet({ isFirstTime, onClose }: Props) {
  const t = useT()
  const isCovered = usePrivacyCover()
  const permission = useRevealPermission(t('app:paymentProfile.cardPin.authenticationPrompt'), () =>
    onClose({ pinWasRevealed: false }),
  )
  const { data: pin, isError } = useLoadPaymentCardPIN(permission)
  const hasFailed = isError || permission.hasNoCard
  const close = () => onClose({ pinWasRevealed: pin !== undefined })

  // Who listens to the sheet may need longer than that to reach the PIN.
  const isSelfPaced = useScreenReader() || isFirstTime
  const [count, setCount] = useState(SECONDS_SHOWN)
  useInterval(() => (count > 1 ? setCount(count - 1) : close()), pin && !isSelfPaced ? 1000 : null)

  return (
    <BottomSheet.Modal
      visible
      closeButton="close"
      title={t('app:paymentProfile.cardPin.title')}
      onClose={close}
    >
      <VStack gap="$px16">
        {hasFailed && <RevealError />}
        {!pin && !hasFailed && <Loader sx={{ alignSelf: 'center' }} />}
        {pin ? (
          <>
            <Text>
              {isSelfPaced
                ? t('app:paymentProfile.cardPin.memorize')
                : t('app:paymentProfile.cardPin.disappears', { count })}
            </Text>
            <Text size="size40" weight="medium" textAlign="center" sx={{ letterSpacing: 8 }}>
              {isCovered ? '••••' : pin}
            </Text>
            <Button size="lg" onPress={close}>
              {t('app:paymentProfile.cardPin.close')}
            </Button>
          </>
        ) : null}
      </VStack>
    </BottomSheet.Modal>
  )
}
