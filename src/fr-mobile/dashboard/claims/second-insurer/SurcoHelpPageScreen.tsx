import { useCurrentUserId } from '@/api-sdk/core'
import { ANext, Button, ParagraphNext } from '@/design-system'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { useT, type FrScreen } from '../../../typed'
import { useOpenHelpArticle } from '../../help/useOpenHelpArticle'
import { isMember } from '../../../policy/isMember'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'

const ARTICLE = 'comment-fonctionnent-les-remboursements-de-votre-surcomplementaire'

export default function SurcoHelpPageScreen({ navigation, route }: FrScreen<'SurcoHelpPage'>) {
  const { beneficiary, careEvent } = route.params
  const { firstName, guessGender: gender, insuranceProfileId } = beneficiary
  const t = useT()
  const openArticle = useOpenHelpArticle()
  const contactUs = useContactUs()
  const whom = isMember(beneficiary, useCurrentUserId()) ? 'currentUser' : 'beneficiary'

  const link = <ANext onPress={() => openArticle(ARTICLE)} />
  const contactLink = <ANext onPress={() => contactUs({ careEvent, beneficiaryFirstName: firstName })} />
  return (
    <StepPage emoji="🤔" title={t(`app:surcoHelpPageScreen.title.${whom}`, { firstName, gender })}>
      <ParagraphNext>{t(`app:surcoHelpPageScreen.body.paragraph.first.${whom}`)}</ParagraphNext>
      <ParagraphNext>{t('app:surcoHelpPageScreen.body.paragraph.second')}</ParagraphNext>
      <ParagraphNext>
        {t.rich(`app:surcoHelpPageScreen.body.paragraph.third.${whom}`, { link })}
      </ParagraphNext>
      <Button
        size="lg"
        sx={{ marginVertical: '$px16' }}
        onPress={() => navigation.navigate('SurcoDeclarationPeriod', { insuranceProfileId })}
      >
        {t(`app:surcoHelpPageScreen.cta.${whom}`)}
      </Button>
      <ParagraphNext>
        {t.rich(`app:surcoHelpPageScreen.body.paragraph.fourth.${whom}`, { contactLink })}
      </ParagraphNext>
    </StepPage>
  )
}
