import { useRef, useState } from 'react'
import { BottomSheet, Button } from '@/design-system'
import { useT } from './typed'

/**
 * For a form that changes the address with which the member logs in: mistyped, it would lock them out, and lead our letters
 * to a stranger. The form sends an address once `isConfirmed` gives true, and draws the `LoginCheck`.
 */
export function useLoginCheck() {
  const [email, setEmail] = useState('')
  const [visible, setVisible] = useState(false)
  const confirmed = useRef('')

  function isConfirmed(typed: string) {
    if (confirmed.current === typed) return true
    setEmail(typed)
    setVisible(true)
    return false
  }
  const close = () => setVisible(false)
  const confirm = () => {
    confirmed.current = email
    close()
  }
  return { isConfirmed, check: { email, visible, close, confirm } }
}

type Props = ReturnType<typeof useLoginCheck>['check'] & { onConfirmed(): void }

export function LoginCheck({ email, visible, close, confirm, onConfirmed }: Props) {
  const t = useT()
  return (
    <BottomSheet.Modal
      visible={visible}
      title={t('userProfile:profile.personalInfo.update.email.check.title')}
      message={t.rich('userProfile:profile.personalInfo.update.email.check.message', {}, { email })}
      onClose={close}
    >
      <BottomSheet.Actions>
        <Button
          onPress={() => {
            confirm()
            onConfirmed()
          }}
        >
          {t('userProfile:profile.personalInfo.update.email.check.yes')}
        </Button>
        <Button variant="secondary" onPress={close}>
          {t('userProfile:profile.personalInfo.update.email.check.no')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
