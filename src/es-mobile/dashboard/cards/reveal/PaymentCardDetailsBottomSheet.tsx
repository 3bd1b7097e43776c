import { BottomSheet, Box, Heading, HStack, Text, VStack } from '@/design-system'
import { usePrivacyCover } from '@/shared/common-mobile/app-lock/usePrivacyCover'
import { useT } from '../../../typed'
import { displayCardNumber, displayCardPassword, displayExpirationDate } from '../cardNumbers'
import { useMemberPaymentCard } from '../useMemberPaymentCard'
import { CardInfo } from './CardInfo'
import { RevealError } from './RevealError'
import { useLoadPaymentCardPAN } from './useLoadSecret'
import { useRevealPermission } from './useRevealPermission'

export function PaymentCardDetailsBottomSheet({ onClose }: { onClose(): void }) {
  const t = useT()
  const isCovered = usePrivacyCover()
  const { paymentCard } = useMemberPaymentCard()
  const permission = useRevealPermission(t('app:paymentProfile.cardDetails.authenticationPrompt'), onClose)
  const { data, isError, isInitialLoading } = useLoadPaymentCardPAN(permission)
  const shown = isCovered ? undefined : data
  const isLoading = isInitialLoading || isCovered

  return (
    <BottomSheet.Modal
      visible
      closeButton="close"
      title={t('app:paymentProfile.cardDetails.title')}
      onClose={onClose}
    >
      <VStack gap="$px12">
        {isError && <RevealError />}
        <CardInfo
          label={t('app:paymentProfile.cardDetails.cardHolder')}
          value={paymentCard?.displayName ?? ''}
        />
        <CardInfo
          label={t('app:paymentProfile.cardDetails.cardNumber')}
          value={displayCardNumber(shown?.pan)}
          isLoading={isLoading}
          removeSpacesOnCopy
        />
        <HStack gap="$px12" sx={{ alignItems: 'stretch' }}>
          <Box sx={{ flex: 1 }}>
            <CardInfo
              label={t('app:paymentProfile.cardDetails.expiryDate')}
              value={displayExpirationDate(shown?.expiration)}
              isLoading={isLoading}
            />
          </Box>
          <Box sx={{ flex: 1 }}>
            <CardInfo
              label={t('app:paymentProfile.cardDetails.cvv')}
              value={shown?.cvc ?? ''}
              isLoading={isLoading}
            />
          </Box>
        </HStack>
        <Heading variant="sm" marginBottom={0}>
          {t('app:paymentProfile.cardDetails.passwordTitle')}
        </Heading>
        <Text size="size14" color="grey800">
          {t('app:paymentProfile.cardDetails.passwordDescription')}
        </Text>
        <CardInfo
          label={t('app:paymentProfile.cardDetails.password')}
          value={displayCardPassword(shown?.password)}
          isLoading={isLoading}
          displayLabel={false}
          removeSpacesOnCopy
        />
      </VStack>
    </BottomSheet.Modal>
  )
}
