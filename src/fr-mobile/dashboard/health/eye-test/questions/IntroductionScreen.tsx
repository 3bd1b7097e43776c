import { Box, Button, ListItem, Screen, Text, TextButton } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useFrNavigation, useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { HelpButton } from '../help/HelpButton'

const needs = [
  ['place', 'Sun'],
  ['room', 'Ruler'],
  ['sound', 'MusicOnSingle'],
] as const

/** What the test is and isn't, and what the member needs for it. */
export default function IntroductionScreen() {
  const t = useT()
  const navigation = useFrNavigation()
  const { isLoadingMedicalProfile, goOn, leave, findOphthalmologist } = useAcuityContext()
  return (
    <StepPage
      title={t('eyecare:introduction.title')}
      subtitle={t('eyecare:introduction.subtitle')}
      leftItem={<Screen.BackButton visual="Close" onPress={leave} />}
      rightItem={<HelpButton />}
      footer={
        // Which question comes first depends on what is known.
        <Button size="lg" progress={isLoadingMedicalProfile} onPress={() => goOn('AcuityIntroduction')}>
          {t('eyecare:introduction.start')}
        </Button>
      }
    >
      {/* Some come because their eyesight has just changed, and would lose time with a test. */}
      <Text color="grey800">{t('eyecare:urgent')}</Text>
      <Box>
        {needs.map(([need, visual]) => (
          <ListItem
            key={need}
            title={t(`eyecare:introduction.${need}.title`)}
            subtitle={t(`eyecare:introduction.${need}.subtitle`)}
            decorProps={{ type: 'icon', visual, size: 'size24', color: 'grey800' }}
          />
        ))}
      </Box>
      <Text color="grey800">
        {t.rich('eyecare:introduction.notForYou', { link: <InlineLink onPress={findOphthalmologist} /> })}
      </Text>
      <TextButton size="lg" onPress={() => navigation.navigate('AcuityStory')}>
        {t('eyecare:introduction.howItWorks')}
      </TextButton>
    </StepPage>
  )
}
