/*
 * Keeps what the people of a household allow each other, and serves the routes that read and
 * change it. A choice is stored by giver, setting and receiver, and a default applies where none
 * was made. The checks on cares, addresses and IBANs read the same choices as the routes, so a
 * change counts for both.
 */
import { z } from 'zod'
import type { PrivacySetting } from '../../../src/api-sdk/common/privacy'
import { BeneficiaryPrivacySettingType as Setting } from '../../../src/api-sdk/core/enums/members'
import { answer, body } from '../../http'
import { forbidden, type Area, type World } from '../../world'
import type { Member } from '../member'
import { frMembers, type Insured } from '../members'

const change = z.strictObject({
  subject_insurance_profile_id: z.int(),
  type: z.enum(Object.values(Setting)),
  value: z.boolean(),
})

const typeOf = (member: Member) => member.profile?.lastEnrollmentType

/** What the people of a household allow each other: `const rights = world.state(frRights)`. */
export function frRights(world: World) {
  const members = world.state(frMembers)
  // It stores false as well as true, because a member can lift a default. A missing key means that
  // no choice was made.
  const chosen = new Map<string, boolean>()
  // The order of the two people matters: what 101 sets towards 102 has another key than what 102
  // sets towards 101.
  const keyOf = (by: Member, type: Setting, towards: Member) => `${by.user.id} ${type} ${towards.user.id}`

  /** Until they choose otherwise, adults keep their cares from everybody but the policy's holder. */
  const isSet = (by: Member, type: Setting, towards: Member) =>
    chosen.get(keyOf(by, type, towards)) ??
    (type === Setting.ForbidsAccessToInsuranceData && typeOf(by) !== 'child' && typeOf(towards) !== 'primary')

  const relativesOf = (member: Member) => members.household(member).filter((other) => other !== member)
  // What counts is what the relatives set towards this member. One of them is enough, and without
  // relatives the answer is false.
  const isForbidden = (member: Member, type: Setting) =>
    relativesOf(member).some((other) => isSet(other, type, member))

  /** Somebody with a login of their own looks after their own details. */
  const mayEdit = (member: Member, person: Member) => person === member || !person.hasAccount

  return {
    isSet,
    relativesOf,
    mayEdit,
    set: (by: Member, type: Setting, towards: Member, value: boolean) =>
      chosen.set(keyOf(by, type, towards), value),
    // Either side can close the view. With no choices made, the holder sees a partner's cares, but
    // the partner doesn't see the holder's, since that default spares only the "primary" receiver.
    seesCaresOf: (member: Member, other: Member) =>
      other === member ||
      !(
        isSet(other, Setting.ForbidsAccessToInsuranceData, member) ||
        isSet(member, Setting.HidesInsuranceData, other)
      ),
    mayEditAddress: (member: Member) => !isForbidden(member, Setting.ForbidsAddressEdition),
    // Your own IBAN is open to you whatever the settings. For a relative, having no account comes
    // first, and the setting then matters only if the owner is a child.
    mayEditIban: (member: Member, owner: Member) =>
      owner === member ||
      (mayEdit(member, owner) &&
        !(typeOf(owner) === 'child' && isForbidden(member, Setting.ForbidsChildrenIbanEdition))),
  }
}

export const frPrivacy: Area = (world) => {
  const members = world.state(frMembers)
  const rights = world.state(frRights)

  // Only settings in force are listed, defaults included, which is why `value` can be a constant.
  const settingsOf = (by: Insured, towards: Insured): PrivacySetting[] =>
    Object.values(Setting)
      .filter((type) => rights.isSet(by, type, towards))
      .map((type) => ({
        userId: by.user.id,
        insuranceProfileId: by.profile.id,
        subjectInsuranceProfileId: towards.profile.id,
        type,
        value: true,
      }))

  world.api
    .get('/privacy/:insuranceProfileId/can_display_extra_settings', (c) => {
      const member = members.familyProfile(c)
      const isHolder = typeOf(member) === 'primary'
      const hasChild = rights.relativesOf(member).some((other) => typeOf(other) === 'child')
      return answer({
        displayForbidsChildrenIbanEdition: isHolder && hasChild,
        displayForbidsAddressEdition: isHolder,
      })
    })
    .get('/privacy/:userId', (c) => {
      const { profile } = members.self(c)
      if (!profile) return answer([])
      const me = members.familyProfile(c, profile.id)
      return answer(
        rights.relativesOf(me).flatMap((other) => [...settingsOf(me, other), ...settingsOf(other, me)]),
      )
    })
    .post('/privacy/:userId', async (c) => {
      const me = members.self(c)
      const { subject_insurance_profile_id: id, type, value } = await body(c, change)
      // The search covers relatives only, so a stranger's profile and the member's own are both
      // refused.
      const other = rights.relativesOf(me).find(({ profile }) => profile.id === id) ?? forbidden()
      const isAboutEditing =
        type === Setting.ForbidsAddressEdition || type === Setting.ForbidsChildrenIbanEdition
      // This has to come before the choice is stored, and relies on `forbidden()` not returning.
      if (isAboutEditing && typeOf(me) !== 'primary') forbidden()
      rights.set(me, type, other, value)
      return answer({})
    })
}
