/*
 * Asks whether the member or their family needs an ophthalmologist's follow-up. The third row
 * depends on the profile: whoever wears lenses, by `wearsLenses`, is offered the mild correction,
 * and anyone else the plain "none". So a wearer has no row that leaves all three traits false.
 */
import { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { wearsLenses } from '../steps'
import { Question } from './Question'

const {
  NeedForOphtalmologistFollowUp: Own,
  FamilyNeedForOphtalmologistFollowUp: Family,
  MildVisionCorrection: Mild,
} = MedicalProfileTrait
/**
 * `Mild` is asked even when its row isn't drawn, so that any answer also settles it: "none" passes
 * an empty choice, which makes all three false.
 */
const asked = [Own, Family, Mild]

export default function FollowUpScreen() {
  const t = useT()
  const { medicalProfile } = useAcuityContext()
  return (
    <Question
      step="AcuitySurveyNeedFollowUp"
      title={t('eyecare:surveyNeedFollowUp.title')}
      asked={asked}
      rows={[
        {
          title: t('eyecare:surveyNeedFollowUp.needForOphtalmologistFollowUp'),
          subtitle: t('eyecare:surveyNeedFollowUp.needForOphtalmologistFollowUpSubtitle'),
          chosen: [Own],
        },
        {
          title: t('eyecare:surveyNeedFollowUp.familyNeedForOphtalmologistFollowUp'),
          subtitle: t('eyecare:surveyNeedFollowUp.familyNeedForOphtalmologistFollowUpSubtitle'),
          chosen: [Family],
        },
        wearsLenses(medicalProfile)
          ? {
              title: t('eyecare:surveyNeedFollowUp.mildVisionCorrection'),
              subtitle: t('eyecare:surveyNeedFollowUp.mildVisionCorrectionSubtitle'),
              chosen: [Mild],
            }
          : { title: t('eyecare:surveyNeedFollowUp.none'), chosen: [] },
      ]}
    />
  )
}
