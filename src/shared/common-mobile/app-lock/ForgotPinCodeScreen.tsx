import { Button, Screen, Text } from '@/design-system'
import { useHasUnsent } from '../papers/sending/useHasUnsent'
import { StepPage } from '../screens/StepPage'
import { useLogout } from '../session/useLogout'
import { useT as useCommonT } from '../typed'
import { useT } from './typed'
import { usePinCode } from './usePinCode'

export default function ForgotPinCodeScreen({ onDismiss }: { onDismiss(): void }) {
  const t = useT()
  const commonT = useCommonT()
  const hasUnsent = useHasUnsent()
  const { disablePinCode } = usePinCode()
  const { logout } = useLogout()

  // In one turn, so that no frame shows the app between the two.
  function removeCodeAndSignOut() {
    disablePinCode()
    logout()
  }

  return (
    <StepPage
      title={t('auth:forgotPinCodeScreen.title')}
      leftItem={<Screen.BackButton onPress={onDismiss} />}
      footer={
        <Button size="lg" onPress={removeCodeAndSignOut}>
          {t('auth:forgotPinCodeScreen.cta')}
        </Button>
      }
    >
      <Text color="grey800">{t('auth:forgotPinCodeScreen.body.paragraph.first')}</Text>
      <Text color="grey800">{t('auth:forgotPinCodeScreen.body.paragraph.second')}</Text>
      {hasUnsent() && <Text weight="bold">{commonT('commonMobile:logoutPrompt.unsent')}</Text>}
    </StepPage>
  )
}
