/*
 * Works out which features a policy has: a basic set for everybody, followed by extras looked up
 * by contract id. The lists are built by functions, so each call returns new objects and a change
 * to one result can't reach another.
 */
import type { Policy } from '../../src/api-sdk/fr/records/policy'
import type { FeatureFlagItem } from '../../src/api-sdk/fr/records/user'

/**
 * Any run of whitespace separates names, so a long list can wrap over indented lines. A space at
 * either end would add a flag with an empty name.
 */
const flags = (names: string): FeatureFlagItem[] => names.split(/\s+/).map((name) => ({ name }))

export const basicFlags = () =>
  flags('quote_in_app tp_partial help_center_v2_mobile user_feedback_help_article')

const caravelleFlags = () => flags('care_event_journal_v2')

const lumenFlags = () => [
  ...flags(`async_form_voice_message shop_talk_to_dietitian talk_to_optician
    eyecare_acuity_rotating_e walk_collective_challenge walk_reminder health_program_back_pain
    health_program_better_sleep health_program_move_better health_program_booking_v2
    health_program_off_boarding_flow eyewear_for_kids eyewear_vto eyewear_chat_triage
    eyewear_krys_optical_network eyewear_favorites eyewear_search_by_size eyewear_frame_testimonials
    eyewear_try_at_home eyewear_glasses_advice user_feedback_health_guarantee quote_reprocess_flow`),
  { name: 'medical_chat_triage', featureMetadata: { hiddenItems: [] } },
  { name: 'lifestyle_screening', featureMetadata: { disabledSpecialties: [] } },
  {
    name: 'clinic_doctor_ai',
    isActive: true,
    featureMetadata: { restrictedSpecialty: ['general_medicine'] },
  },
]

/**
 * A contract missing here gets the basic flags alone. Contract 561 gets two of the flags that 501
 * also has.
 */
const byContract: Record<number, () => FeatureFlagItem[]> = {
  501: lumenFlags,
  502: caravelleFlags,
  561: () => flags('health_program_move_better health_program_off_boarding_flow'),
}

/** What is switched on for everybody on this policy. */
export const flagsOn = ({ contractId }: Policy) => [...basicFlags(), ...(byContract[contractId]?.() ?? [])]
