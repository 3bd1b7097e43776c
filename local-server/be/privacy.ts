import { z } from 'zod'
import type { RelatedProfile } from '../../src/api-sdk/common/privacy'
import { BeneficiaryPrivacySettingType } from '../../src/api-sdk/core/enums/members'
import { answer, body, found } from '../http'
import { forbidden, type Area } from '../world'
import { beFamilies } from './families'
import type { Insured } from './records'

const change = z.strictObject({
  subject_insurance_profile_id: z.int(),
  type: z.enum(BeneficiaryPrivacySettingType),
  value: z.boolean(),
})

/** What the adults of a Belgian family let each other see. `beFamilies` applies it to every list. */
export const bePrivacy: Area = (world) => {
  const { household, me, privacySettings, self } = world.state(beFamilies)
  const relativesOf = (member: Insured) =>
    household(member).filter((one) => one !== member && one.type !== 'child')

  world.api
    .get('/users/:userId/insurance_profile', (c) => answer(self(c).profile))
    .get('/insurance_profiles/:id', (c) => {
      const family = household(me(c)).map(({ profile }) => profile)
      return answer(found(family.find(({ id }) => String(id) === c.req.param('id'))))
    })
    .get('/users/:userId/related_profiles', (c) =>
      answer(
        relativesOf(self(c)).map(({ profile, user }): RelatedProfile => ({
          id: profile.id,
          userId: user.id,
          firstName: user.firstName,
        })),
      ),
    )
    .get('/privacy/:userId', (c) => {
      const { id } = self(c).profile
      return answer(
        privacySettings.filter((one) => [one.insuranceProfileId, one.subjectInsuranceProfileId].includes(id)),
      )
    })
    .post('/privacy/:userId', async (c) => {
      const member = self(c)
      const { subject_insurance_profile_id: subjectInsuranceProfileId, type, value } = await body(c, change)
      if (!relativesOf(member).some(({ profile }) => profile.id === subjectInsuranceProfileId)) forbidden()

      const userId = member.user.id
      const earlier = privacySettings.find(
        (one) =>
          one.userId === userId &&
          one.subjectInsuranceProfileId === subjectInsuranceProfileId &&
          one.type === type,
      )
      if (earlier) earlier.value = value
      else
        privacySettings.push({
          userId,
          insuranceProfileId: member.profile.id,
          subjectInsuranceProfileId,
          type,
          value,
        })
      return answer({})
    })
}
