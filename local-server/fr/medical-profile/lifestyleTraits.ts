import { z } from 'zod'

export const LIFESTYLE_SOURCE = 'lifestyle_screening_survey'

const one = (values: string) => z.enum(values.split(' '))
const score = z.int().min(0).max(100)
const yes = z.boolean()
const frequency = one('never sometimes often')

/** All that the lifestyle screening may store: any other trait or value is refused. */
export const lifestyleTraits = z
  .strictObject({
    last_dentist_visit: one(
      'less_than_1_year less_than_2_years less_than_3_years more_than_3_years cannot_remember',
    ),
    last_ophthalmologist_visit: one(
      'less_than_1_year less_than_2_years less_than_3_years less_than_4_years more_than_5_years cannot_remember',
    ),
    glasses: yes,
    contact_lenses: yes,
    need_for_ophtalmologist_follow_up: yes,
    family_need_for_ophtalmologist_follow_up: yes,
    mild_vision_correction: yes,
    diabetes: yes,
    family_diabetes: yes,

    daily_sitting_time: one('<3h 3h-5h >5h'),
    weekly_physical_activity_time: one('<2h 2h-3h >3h'),
    back_pain: frequency,
    joint_pain: frequency,
    physical_activity_score: score,

    diet_quality: one('healthy balanced unhealthy'),
    gastrointestinal_issues: one('in_good_shape low_energy not_feeling_well'),
    body_perception: one('overweight underweight normal'),
    diet_score: score,

    sleep_quality: one('good medium bad'),
    time_to_fall_asleep: one('<20min 20min-1h >1h'),
    night_wakings: frequency,
    sleep_score: score,

    stress_level: one('low medium high'),
    stress_frequency: frequency,
    inadequacy_feeling: frequency,
    mental_health_score: score,

    baby_inadequacy_feeling: frequency,
    baby_concern_sleep: yes,
    baby_concern_diet: yes,
    baby_concern_development: yes,
    baby_concern_couple_relationship: yes,
    baby_advice_source: one('google social_media pediatrician nurse family_friends'),
    baby_score: score,

    woman_inadequacy_feeling: frequency,
    woman_concern_cycles: yes,
    woman_concern_pain: yes,
    woman_concern_contraception: yes,
    woman_concern_pregnancy: yes,
    woman_concern_menopause: yes,
    woman_score: score,

    prevention_assessment_recommendation_space: one('baby back-pain mind sleep woman nutrition'),
    prevention_assessment_recommendation_is_program: yes,
    prevention_assessment_recommendation_concern: one(
      'diet sleep development cycle pain contraception pregnancy menopause',
    ),
  })
  .partial()
