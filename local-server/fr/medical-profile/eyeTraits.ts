import { z } from 'zod'

export const EYE_TEST_SOURCE = 'eyecare_acuity_survey'

/** All that the eye test asks: any other trait or value is refused. */
export const eyeTraits = z
  .strictObject({
    glasses: z.boolean(),
    contact_lenses: z.boolean(),
    need_for_ophtalmologist_follow_up: z.boolean(),
    family_need_for_ophtalmologist_follow_up: z.boolean(),
    mild_vision_correction: z.boolean(),
    diabetes: z.boolean(),
    family_diabetes: z.boolean(),
  })
  .partial()
