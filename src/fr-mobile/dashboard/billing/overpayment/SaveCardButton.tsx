import { useCurrentUserId } from '@/api-sdk/core'
import { Alert, Button, VStack, type ButtonProps } from '@/design-system'
import { useT } from '../../../typed'
import { useOpenStripeSaveCardModal } from './claimsSheets'
import { OverpaymentStripeProvider } from './OverpaymentStripeProvider'

interface Props extends Pick<ButtonProps, 'size' | 'sx' | 'children'> {
  onPress?(): void
  onSaved(): void
}

/** Opens the sheet in which the member saves a bank card. */
export function SaveCardButton({ onPress, onSaved, ...button }: Props) {
  const t = useT()
  const userId = useCurrentUserId()
  const { openPaymentSheet, loading, isError } = useOpenStripeSaveCardModal()
  if (!userId) return null

  const save = () => {
    onPress?.()
    return openPaymentSheet(userId, onSaved)
  }
  return (
    <OverpaymentStripeProvider>
      <VStack gap="$px8">
        <Button progress={loading} onPress={save} {...button} />
        {isError && <Alert variant="negative" description={t('app:cardSave.failed')} />}
      </VStack>
    </OverpaymentStripeProvider>
  )
}
