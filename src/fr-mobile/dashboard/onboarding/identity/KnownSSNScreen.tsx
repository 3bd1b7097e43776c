import { A, Button, Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { formatString, SSN_FORMAT } from '../../../identity/masks'
import { useT, type FrScreen } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { NEW_MEMBER_HELP, OnboardingScreenHelpButton } from '../OnboardingScreenHelpButton'

const TEXTS = 'onboarding:employeeOnboardingKnownSSNScreen'

/** The member had an account before, such as a partner's or a former job's. */
export default function EmployeeOnboardingKnownSSN({
  navigation,
  route,
}: FrScreen<'EmployeeOnboardingKnownSSN'>) {
  const t = useT()
  const contactUs = useContactUs()
  const { ssn } = route.params
  const askSupport = () => contactUs({ page: 'known_ssn', preventDocumentUpload: true })
  return (
    <StepPage
      emoji="🤩"
      title={t(`${TEXTS}.title`)}
      rightItem={<OnboardingScreenHelpButton helpSection={NEW_MEMBER_HELP} />}
    >
      <Text color="grey800">{t(`${TEXTS}.body.paragraph.first`)}</Text>
      <Text weight="bold">{formatString(ssn, SSN_FORMAT)}</Text>
      <Text color="grey800">{t(`${TEXTS}.body.paragraph.second`)}</Text>
      <Text color="grey800">{t(`${TEXTS}.body.paragraph.third`)}</Text>
      <Button
        size="sm"
        sx={{ alignSelf: 'flex-start', marginVertical: '$px8' }}
        onPress={() => navigation.navigate('EmployeeOnboardingKnownSSNPassword', { ssn })}
      >
        {t(`${TEXTS}.cta`)}
      </Button>
      <Text size="size14" color="grey700">
        {t.rich(`${TEXTS}.contactCare`, { contactLink: <A onPress={askSupport} /> })}
      </Text>
    </StepPage>
  )
}
