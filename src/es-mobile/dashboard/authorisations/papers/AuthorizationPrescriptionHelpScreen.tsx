import { Box, Button, Emoji, Li, Motion, Text, Ul } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useOpen, useT } from '../../../typed'

export default function AuthorizationPrescriptionHelpScreen() {
  const t = useT()
  const open = useOpen()
  const { displayIntercomHome } = useDisplayIntercom()
  const footer = (
    <>
      <Button size="lg" onPress={open('AuthorizationPrescription')}>
        {t('app:authorization.help.primaryCTA')}
      </Button>
      <Button size="lg" variant="secondary" onPress={displayIntercomHome}>
        {t('app:authorization.help.secondaryCTA')}
      </Button>
    </>
  )
  return (
    <StepPage
      navTitle={t('app:authorization.help.navTitle')}
      title={t('app:authorization.help.title')}
      footer={footer}
    >
      <Text>{t('app:authorization.help.description')}</Text>
      <Ul>
        <Li>{t('app:authorization.help.bullet1')}</Li>
        <Li>{t('app:authorization.help.bullet2')}</Li>
      </Ul>
      <Box
        aria-hidden
        sx={{ alignItems: 'center', padding: '$px40', borderRadius: 16, backgroundColor: 'action50' }}
      >
        <Motion.Floating>
          <Emoji visual="EmojiconDoc" size={96} />
        </Motion.Floating>
      </Box>
    </StepPage>
  )
}
