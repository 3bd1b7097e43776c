import { useCurrentUserId } from '@/api-sdk/core'
import { useCreateOverpaymentSetupIntentMutation } from '@/api-sdk/fr/individual/overpayments'
import { Alert, Button, VStack, type ButtonProps } from '@/design-system'
import { useCardSaving } from '@/shared/common-mobile/payments/useCardSaving'
import { useFrNavigation, useT } from '../../../typed'
import { OverpaymentStripeProvider } from './OverpaymentStripeProvider'
import { useClaimsSheetOptions } from './useClaimsSheetOptions'

interface Props extends Pick<ButtonProps, 'size' | 'sx' | 'children'> {
  onPress?(): void
  onSaved(): void
}

/** Opens the sheet in which the member saves a bank card. */
export function SaveCardButton({ onPress, onSaved, ...button }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const userId = useCurrentUserId()
  const options = useClaimsSheetOptions()
  const createIntent = useCreateOverpaymentSetupIntentMutation({ gcTime: 0 })
  const { save, isBusy, notice } = useCardSaving(onSaved, () => navigation.isFocused())
  if (!userId) return null

  const press = () => {
    onPress?.()
    return save({ ...options, createIntent: () => createIntent.mutateAsync({ userId }) })
  }
  return (
    <OverpaymentStripeProvider>
      <VStack gap="$px8">
        <Button progress={isBusy} onPress={press} {...button} />
        {notice && (
          <Alert
            isAnswer
            variant={notice === 'failed' ? 'negative' : 'informative'}
            description={t(`app:cardSave.${notice}`)}
          />
        )}
      </VStack>
    </OverpaymentStripeProvider>
  )
}
