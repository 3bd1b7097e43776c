/*
 * Offers two ways on from the advice to see an ophthalmologist: continue with the test's next
 * step, or look for an appointment through `findOphthalmologist`. Both actions come from the
 * shared context, which is told the step being left. The screen keeps no state and records no
 * answer of its own.
 */
import { Button, Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { HelpButton } from '../help/HelpButton'

/** For a member who should see an ophthalmologist, whatever the test shows. */
export default function ConclusionsScreen() {
  const t = useT()
  const { goOn, findOphthalmologist } = useAcuityContext()
  return (
    <StepPage
      title={t('eyecare:surveyConclusions.needInPersonCheckupsTitle')}
      rightItem={<HelpButton />}
      footer={
        <>
          <Button size="lg" onPress={() => goOn('AcuitySurveyConclusions')}>
            {t('eyecare:surveyConclusions.continueButton')}
          </Button>
          <Button size="lg" variant="secondary" onPress={findOphthalmologist}>
            {t('eyecare:surveyConclusions.checkUpButton')}
          </Button>
        </>
      }
    >
      <Text color="grey800">{t.rich('eyecare:surveyConclusions.needInPersonCheckupsDescription')}</Text>
    </StepPage>
  )
}
