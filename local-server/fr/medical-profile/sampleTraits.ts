import type { CollectedTrait } from '../../../src/api-sdk/fr/medicalProfile'
import { day } from '../../http'

const answers = (sourceType: string, createdAt: string, values: Record<string, unknown>): CollectedTrait[] =>
  Object.entries(values).map(([trait, value]) => ({ trait, properties: { value }, sourceType, createdAt }))

const lifestyle = () =>
  answers('lifestyle_screening_survey', `${day(-120)}T19:40:00Z`, {
    last_dentist_visit: 'less_than_2_years',
    last_ophthalmologist_visit: 'less_than_1_year',
    glasses: true,
    contact_lenses: false,
    need_for_ophtalmologist_follow_up: false,
    family_need_for_ophtalmologist_follow_up: false,
    mild_vision_correction: true,
    diabetes: false,
    family_diabetes: false,
    daily_sitting_time: '>5h',
    weekly_physical_activity_time: '2h-3h',
    back_pain: 'often',
    joint_pain: 'never',
    diet_quality: 'balanced',
    gastrointestinal_issues: 'in_good_shape',
    body_perception: 'normal',
    sleep_quality: 'bad',
    time_to_fall_asleep: '20min-1h',
    night_wakings: 'sometimes',
    stress_level: 'medium',
    stress_frequency: 'sometimes',
    inadequacy_feeling: 'never',
    physical_activity_score: 56,
    sleep_score: 56,
    mental_health_score: 78,
    diet_score: 89,
    prevention_assessment_recommendation_space: 'back-pain',
    prevention_assessment_recommendation_is_program: true,
  })

const backPain = (area: string) =>
  answers('back_pain_program', `${day(-4)}T18:40:00Z`, { pain_level: 6, pain_area: area })

/** By the member's id. */
export const sampleTraits = (): Record<number, CollectedTrait[]> => ({
  101: [...lifestyle(), ...backPain('lower_back')],
  151: backPain('neck'),
  160: answers('move_better_survey', `${day(-6)}T18:00:00Z`, { back_pain_duration: 'months' }),
})
