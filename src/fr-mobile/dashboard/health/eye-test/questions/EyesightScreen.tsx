/*
 * Asks what the member wears to see. The four rows cover each combination of the two traits, so
 * exactly one row can match a fully answered profile.
 */
import { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { useT } from '../../../../typed'
import { Question } from './Question'

const { Glasses, ContactLenses } = MedicalProfileTrait
const asked = [Glasses, ContactLenses]

/**
 * The row for both passes `asked` itself, as there all asked traits are true.
 */
export default function EyesightScreen() {
  const t = useT()
  return (
    <Question
      step="AcuitySurveyEyesight"
      title={t('eyecare:surveyEyesight.title')}
      asked={asked}
      rows={[
        { title: t('eyecare:surveyEyesight.glassesAndContactLenses'), chosen: asked },
        { title: t('eyecare:surveyEyesight.glasses'), chosen: [Glasses] },
        { title: t('eyecare:surveyEyesight.contactLenses'), chosen: [ContactLenses] },
        { title: t('eyecare:surveyEyesight.none'), chosen: [] },
      ]}
    />
  )
}
