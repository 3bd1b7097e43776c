import { useState, type ReactNode } from 'react'
import { useKivoPayCardNumbersMutation, type CardNumbers } from '@/api-sdk/fr/payment-card/card'
import { BottomSheet, Box, Button, HStack, Text, VStack } from '@/design-system'
import { formatDate } from '@/foundation/dates'
import { useSendGuard } from '@/foundation/useSendGuard'
import { usePrivacyCover } from '@/shared/common-mobile/app-lock/usePrivacyCover'
import { Bone } from '@/shared/common-mobile/screens/LoadingList'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useT } from '../../../typed'
import { WithLocalAuthenticationContent } from './WithLocalAuthenticationContent'

export function CardNumbersRevealButton() {
  const t = useT()
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  return (
    <>
      <Button variant="secondary" size="sm" icon="Eye" onPress={() => setIsOpen(true)}>
        {t('app:kivoCards.kivoPaymentCard.cardNumbers.cta')}
      </Button>
      {isOpen && (
        <GuardedCardNumbers onRefused={close}>
          {(details) => (
            <BottomSheet.Modal
              visible
              closeButton="close"
              title={t('app:kivoCards.kivoPaymentCard.cardNumbers.title')}
              onClose={close}
            >
              {details}
            </BottomSheet.Modal>
          )}
        </GuardedCardNumbers>
      )}
    </>
  )
}

interface Props {
  onRefused(): void
  children(details: ReactNode): ReactNode
}

/** Fetches the numbers once the phone has recognised its owner. They live as long as this is mounted. */
export function GuardedCardNumbers({ onRefused, children }: Props) {
  const t = useT()
  const { mutateAsync: fetchNumbers, reset } = useKivoPayCardNumbersMutation()
  const { guard, failure } = useSendGuard()
  const [numbers, setNumbers] = useState<CardNumbers>()
  // The reset takes the answer out of the cache of writes.
  const load = () => guard(() => fetchNumbers().then(setNumbers).finally(reset))

  return (
    <WithLocalAuthenticationContent
      authenticationOptions={{
        promptMessage: t('app:kivoCards.kivoPaymentCard.cardNumbers.auth.promptMessage'),
        cancelLabel: t('app:kivoCards.kivoPaymentCard.cardNumbers.auth.cancel'),
      }}
      onAuthenticationSuccess={load}
      onAuthenticationFailure={onRefused}
    >
      {children(
        failure ? (
          <IncompleteNotice message={t('app:kivoCards.kivoPaymentCard.cardNumbers.failed')} onRetry={load} />
        ) : (
          <KivoPayCardDetails numbers={numbers} />
        ),
      )}
    </WithLocalAuthenticationContent>
  )
}

function KivoPayCardDetails({ numbers }: { numbers?: CardNumbers }) {
  const t = useT()
  const shown = usePrivacyCover() ? undefined : numbers
  const fact = (name: keyof CardNumbers, value?: string) => (
    <Box sx={{ flexGrow: 1, padding: '$px12', borderRadius: '$px12', backgroundColor: 'grey50' }}>
      <Text size="size14" color="grey800">
        {t(`app:kivoCards.kivoPaymentCard.cardNumbers.${name}`)}
      </Text>
      {value ? (
        <Text selectable size="size16" weight="medium">
          {value}
        </Text>
      ) : (
        <Bone width={80} marginVertical={5} />
      )}
    </Box>
  )
  return (
    <VStack gap="$px8">
      {fact('holderName', shown?.holderName)}
      {fact('cardNumber', shown?.cardNumber.replace(/\d{4}(?=\d)/g, '$& '))}
      <HStack gap="$px8" sx={{ alignItems: 'stretch' }}>
        {fact('expiresOn', shown && formatDate(shown.expiresOn, 'mm/yy'))}
        {fact('securityCode', shown?.securityCode)}
      </HStack>
    </VStack>
  )
}
