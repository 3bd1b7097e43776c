import { A, Button, Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useContactUs } from '../../dashboard/help/support-chat/useContactUs'
import { useT, type FrScreen } from '../../typed'

export default function EmployeeKnownEmail({ navigation, route }: FrScreen<'EmployeeKnownEmail'>) {
  const t = useT()
  const contactUs = useContactUs()
  const askSupport = () => contactUs({ page: 'known_email', preventDocumentUpload: true, isLoggedOut: true })
  return (
    <StepPage emoji="🤩" title={t('onboarding:employeeKnownEmailScreen.title')}>
      <Text color="grey800">{t('onboarding:employeeKnownEmailScreen.body.paragraph.first')}</Text>
      <Text weight="bold">{route.params.email}</Text>
      <Text color="grey800">{t('onboarding:employeeKnownEmailScreen.body.paragraph.second')}</Text>
      <Text color="grey800">{t('onboarding:employeeKnownEmailScreen.body.paragraph.third')}</Text>
      <Button
        sx={{ alignSelf: 'flex-start', marginVertical: '$px8' }}
        onPress={() => navigation.navigate('EmployeeKnownEmailPassword', route.params)}
      >
        {t('onboarding:employeeKnownEmailScreen.cta')}
      </Button>
      <Text size="size14" color="grey700">
        {t.rich('onboarding:employeeKnownEmailScreen.contactCare', {
          contactLink: <A onPress={askSupport} />,
        })}
      </Text>
    </StepPage>
  )
}
