import { z } from 'zod'

export const EYE_TEST_SOURCE = 'eyecare_acuity_survey'

/** Null for an answer that was taken back. */
const answer = z.boolean().nullable()

/** All that the eye test asks: any other trait or value is refused. */
export const eyeTraits = z
  .strictObject({
    glasses: answer,
    contact_lenses: answer,
    need_for_ophtalmologist_follow_up: answer,
    family_need_for_ophtalmologist_follow_up: answer,
    mild_vision_correction: answer,
    diabetes: answer,
    family_diabetes: answer,
  })
  .partial()
