import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Screen, Text, VStack } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../typed'

export default function AniExplanationModalScreen() {
  const t = useT()
  const { email, proEmail } = useCurrentUser()
  return (
    <StepPage
      title={t('app:aniExplanationModal.title')}
      navTitle={t('app:title.help')}
      leftItem={<Screen.BackButton visual="Close" />}
    >
      <VStack gap="$px16">
        <Text>{t('app:aniExplanationModal.body.paragraph.first')}</Text>
        <Text>{t('app:aniExplanationModal.body.paragraph.second')}</Text>
        <Text>{t('app:aniExplanationModal.body.paragraph.third')}</Text>
        {proEmail && email === proEmail && <Text>{t('app:aniExplanationModal.body.paragraph.fourth')}</Text>}
      </VStack>
    </StepPage>
  )
}
