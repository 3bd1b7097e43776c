import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Screen, Text, VStack } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'

export default function AniExplanationModalScreen() {
  const t = useT()
  const { email, proEmail } = useCurrentUser()
  const contactUs = useContactUs()
  const contactLink = <InlineLink onPress={() => contactUs({ page: 'ani_explanation' })} />
  return (
    <StepPage
      title={t('app:aniExplanationModal.title')}
      navTitle={t('app:title.help')}
      leftItem={<Screen.BackButton visual="Close" />}
    >
      <VStack gap="$px16">
        <Text>{t('app:aniExplanationModal.body.paragraph.first')}</Text>
        <Text>{t.rich('app:aniExplanationModal.body.paragraph.second', { contactLink })}</Text>
        <Text>{t.rich('app:aniExplanationModal.body.paragraph.third', { contactLink })}</Text>
        {proEmail && email === proEmail && <Text>{t('app:aniExplanationModal.body.paragraph.fourth')}</Text>}
      </VStack>
    </StepPage>
  )
}
