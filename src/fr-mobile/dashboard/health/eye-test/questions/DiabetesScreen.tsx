/*
 * Asks about diabetes, the member's own or in the family, and leaves storing and moving on to
 * `Question`.
 */
import { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { useT } from '../../../../typed'
import { Question } from './Question'

const { Diabetes, FamilyDiabetes } = MedicalProfileTrait
/**
 * Kept outside the component, as a new array on each render would make `Question` subscribe again.
 */
const asked = [Diabetes, FamilyDiabetes]

export default function DiabetesScreen() {
  const t = useT()
  return (
    <Question
      step="AcuitySurveyDiabetes"
      title={t('eyecare:surveyDiabetes.title')}
      asked={asked}
      rows={[
        { title: t('eyecare:surveyDiabetes.diabetes'), chosen: [Diabetes] },
        { title: t('eyecare:surveyDiabetes.familyDiabetes'), chosen: [FamilyDiabetes] },
        { title: t('eyecare:surveyDiabetes.none'), chosen: [] },
      ]}
    />
  )
}
