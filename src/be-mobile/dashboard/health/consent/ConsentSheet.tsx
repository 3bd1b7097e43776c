import type { ReactNode } from 'react'
import { useConsentMutation } from '@/api-sdk/be/consent'
import { BottomSheet, Button, Text, VStack } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../../../typed'

interface Props {
  title: string
  children: ReactNode
  smallPrint: ReactNode
  /** Called once. A yes comes only when the server has stored it. */
  onAnswer(isAccepted: boolean): void
}

export function ConsentSheet({ title, children, smallPrint, onAnswer }: Props) {
  const t = useT()
  const giveConsent = useConsentMutation().mutateAsync
  const { guard, isSending, failure } = useSendGuard()

  const answer = (isAccepted: boolean) =>
    void guard(async () => {
      if (isAccepted) await giveConsent(true)
      onAnswer(isAccepted)
      return DONE
    })

  const footer = (
    <VStack gap="$px12">
      <SendFailure failure={failure}>{t('app:consent.shared.failed')}</SendFailure>
      <Button size="md" progress={isSending} onPress={() => answer(true)}>
        {t('app:consent.shared.activateButton')}
      </Button>
      <Text size="size12" color="grey700" textAlign="center">
        {smallPrint}
      </Text>
    </VStack>
  )
  return (
    <BottomSheet.View title={title} closeButton="close" onClose={() => answer(false)} footer={footer}>
      {children}
    </BottomSheet.View>
  )
}
