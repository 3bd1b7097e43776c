import { useState } from 'react'
import { useSendTpCardByEmailMutation } from '@/api-sdk/fr/insurance/digitalCard'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { BottomSheet, Button, showToast, TextInput, VStack } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { isEmailValid } from '@/foundation/validation'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'

interface Props {
  onClose(): void
  /** Absent where no text can be read. */
  gotoScanScreen?(): void
  scannedEmail?: string
}

export function KivoCardShare({ onClose, gotoScanScreen, scannedEmail }: Props) {
  const t = useT()
  const userId = useCurrentUser().id
  const { trackEvent } = useTracking()
  const { mutateAsync: sendCard } = useSendTpCardByEmailMutation()
  const { guard, isSending, isDone } = useSendGuard()
  const isMounted = useIsMounted()
  const [typed, setTyped] = useState(scannedEmail ?? '')
  const [isRefused, setIsRefused] = useState(false)
  const email = typed.trim()
  const isBusy = isSending || isDone
  const track = (name: string) => trackEvent({ name: 'button_clicked', properties: { name } })

  const send = () =>
    guard(async () => {
      if (!isEmailValid(email)) return setIsRefused(true)
      track('kivo_card_share_send_email')
      try {
        await sendCard({ userId, email })
      } catch (error) {
        Logger.info('Kivo card failed to share', { error })
        return tellFailure(error, t('app:kivoCardShareScreen.toast.failed'))
      }
      // The toast may outlast this sheet, and mustn't close one that was opened since.
      const onHide = () => isMounted.current && onClose()
      showToast({ variant: 'positive', message: t('app:kivoCardShareScreen.toast.success'), onHide })
      return DONE
    })

  function scan() {
    track('kivo_card_share_email_scanner')
    gotoScanScreen?.()
  }

  return (
    <BottomSheet.Modal
      visible
      avoidKeyboard
      closeButton="close"
      title={t('app:kivoCardShareScreen.title')}
      onClose={onClose}
      footer={
        <Button progress={isSending} disabled={isBusy || !isEmailValid(email)} onPress={send}>
          {t('app:kivoCardShareScreen.cta.send')}
        </Button>
      }
    >
      <VStack gap="$px12">
        <TextInput
          label={t('app:kivoCardShareScreen.email.label')}
          placeholder="claire.martin@example.com"
          inputMode="email"
          textContentType="emailAddress"
          autoCapitalize="none"
          autoCorrect={false}
          clearButtonMode="while-editing"
          enterKeyHint="send"
          autoFocus={!scannedEmail}
          value={typed}
          error={isRefused && t('app:kivoCardShareScreen.toast.wrongEmail')}
          onChange={(text) => {
            setTyped(text)
            setIsRefused(false)
          }}
          onSubmitEditing={send}
        />
        {gotoScanScreen && (
          <Button variant="secondary" icon="Camera" disabled={isBusy} onPress={scan}>
            {t('app:kivoCardShareScreen.cta.scan')}
          </Button>
        )}
      </VStack>
    </BottomSheet.Modal>
  )
}
