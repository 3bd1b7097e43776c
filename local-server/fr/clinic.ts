/*
 * Makes a clinic patient of each French member, then gives account 101 sample conversations and
 * therapy sessions. A patient is partly a view of the member: names, consent, cover and household
 * are looked up when asked for, while gender, phone and language are fixed at enrolment. Enrolment
 * has to come first, because the conversations need the patient record. enrolAtClinic and
 * deleteConversations are exported for changes made to a member later on.
 */
import { atClinic, HOUR, MINUTE } from '../common/clinic/booking/clock'
import { diaryOf } from '../common/clinic/booking/diary'
import { byPatient, byProfessional, clinicConversations, newPart } from '../common/clinic/conversations'
import { clinicPatients, type Patient } from '../common/clinic/patients'
import { clinicTeam } from '../common/clinic/team'
import { day, found } from '../http'
import type { Area, World } from '../world'
import { coverPeriodOf, type Member } from './member'
import { frMembers } from './members'

const WITHOUT_PHONE = 151
const genders: Partial<Record<string, string>> = { F: 'female', M: 'male' }

/**
 * The names are getters, so copying `user` with a spread would freeze them at their value of that
 * moment. `household` is passed as a function for the same reason: relatives added after enrolment
 * are still found.
 */
function toPatient(member: Member, household: () => Member[]): Patient {
  const { id, lang } = member.user
  return {
    accountId: id,
    user: {
      id: `cu-${id}`,
      // A new employee gives their name later.
      get firstName() {
        return member.user.firstName
      },
      get lastName() {
        return member.user.lastName
      },
      gender: genders[member.user.guessGender ?? ''] ?? null,
      phone: id === WITHOUT_PHONE ? null : '+33612345678',
      properties: { hasAccessToOrientation: id !== WITHOUT_PHONE },
    },
    language: lang === 'en' ? 'en' : 'fr',
    // Consent is the presence of a date, so withdrawing it means setting null again, not
    // undefined.
    hasConsented: () => member.user.hasGivenConsentForClinicAt !== null,
    isCovered: () => coverPeriodOf(member).isActive,
    // The id arrives as text while members carry numbers, hence the conversion.
    mayBookFor: (userId) => household().some(({ user }) => String(user.id) === userId),
    // Without the flag there is no assistant. With it, a list in `restrictedSpecialty` limits the
    // assistant to the specialties named, and anything other than a list means no restriction.
    hasAssistant(specialty) {
      const flag = member.features.find(({ name }) => name === 'clinic_doctor_ai')
      const only = flag?.featureMetadata?.restrictedSpecialty
      return !!flag && (!Array.isArray(only) || only.includes(specialty))
    },
  }
}

/** They are in clear, since the member has no key before her first sign-in. */
function sampleConversations(world: World, patient: Patient) {
  const { open } = world.state(clinicConversations)
  const { byId } = world.state(clinicTeam)
  // The times are UTC, so a clock in France shows them one or two hours later.
  const at = (days: number, time: string) => `${day(days)}T${time}:00.000Z`
  const [camille, doctor, physio] = [
    byPatient(patient),
    byProfessional(byId('ma-1')),
    byProfessional(byId('ma-2')),
  ]

  // The last view, at 20:00, falls between the assistant's question at 19:53 and the doctor's
  // reply at 21:05, which leaves that reply as the one unread part.
  open({ patient, specialty: 'general_medicine', lastViewedByUser: at(-1, '20:00') }).parts = [
    newPart({
      ...camille,
      id: 'p-1',
      createdAt: at(-1, '19:52'),
      body: 'Bonjour, Zoé a de la fièvre depuis ce matin.',
    }),
    newPart({
      authorType: 'ai',
      id: 'p-2',
      createdAt: at(-1, '19:53'),
      body: 'Quelle température a-t-elle ce soir ?',
    }),
    newPart({
      ...doctor,
      id: 'p-3',
      createdAt: at(-1, '21:05'),
      body: 'Bonjour Camille, 38,2 °C sans autre signe : du repos et à boire. Écrivez-moi demain.',
    }),
  ]

  // Closed, and viewed after its last part. Three parts share the time 16:09 and p-6 comes after
  // p-9, so the place in the list gives the order, not the id or the time alone.
  open({
    patient,
    specialty: 'physiotherapy',
    topic: 'muscle_joint_pain',
    hasBeenClosedByMedicalAdmin: true,
    lastViewedByUser: at(-8, '18:00'),
  }).parts = [
    newPart({
      ...camille,
      id: 'p-4',
      createdAt: at(-8, '15:40'),
      body: 'J’ai mal en bas du dos quand je reste assise.',
    }),
    newPart({
      ...physio,
      id: 'p-5',
      createdAt: at(-8, '16:08'),
      body: 'Essayez de vous lever et de marcher un peu toutes les heures. Écrivez-moi si la gêne persiste.',
    }),
    newPart({
      ...physio,
      id: 'p-7',
      createdAt: at(-8, '16:09'),
      body: 'Tout ce qui aide est réuni ici. kivomobile://space?space=back-pain',
    }),
    newPart({
      ...physio,
      id: 'p-8',
      createdAt: at(-8, '16:09'),
      body: 'Et une courte vidéo, pour mieux dormir malgré la gêne. kivomobile://video?datoId=v-1&space=sleep',
    }),
    newPart({
      ...physio,
      id: 'p-9',
      createdAt: at(-8, '16:09'),
      body: 'Votre programme est prêt, à suivre un peu chaque jour. kivomobile://health-program?program=back-pain',
    }),
    newPart({ authorType: 'bot', id: 'p-6', createdAt: at(-8, '16:10'), partType: 'rating' }),
  ]
}

/** A session that is about to start, an invitation, and one credit left. */
function sampleSessions(world: World, patientId: number) {
  const { add, creditsOf } = diaryOf(world)
  const therapyAt = (startsAt: number) =>
    ({ patientId, sessionType: 'therapy', startsAt, endsAt: startsAt + 45 * MINUTE }) as const

  // Changes the diary's own record in place. usage.ts reads the same `remaining` for the
  // psychology allowance, so the two agree on one session left.
  Object.assign(creditsOf(patientId), { remaining: 1, used: 3 })
  // Four minutes are counted from the moment the world is made, so on a server left running this
  // session soon lies in the past.
  add({
    ...therapyAt(Date.now() + 4 * MINUTE),
    medicalAdminId: 'ma-3',
    confirmedAt: Date.now() - 72 * HOUR,
    creditsSpent: 1,
    nPastNormalSessionsWithExpert: 2,
  })
  // Still to be accepted, with a deadline exactly one day before it starts.
  add({
    ...therapyAt(atClinic(day(3), '17:00')),
    medicalAdminId: 'ma-4',
    status: 'pending',
    validationLimitAt: atClinic(day(2), '17:00'),
  })
}

/** A member who withdraws the clinic consent can have their conversations deleted with it. */
export function deleteConversations(world: World, accountId: number) {
  const { all, remove } = world.state(clinicConversations)
  for (const conversation of all()) if (conversation.patient.accountId === accountId) remove(conversation)
}

/**
 * Call it once for a member: it appends without looking for an earlier entry, and a second call
 * would list the patient twice.
 */
export function enrolAtClinic(world: World, member: Member) {
  const household = () => world.state(frMembers).household(member)
  world.state(clinicPatients).all.push(toPatient(member, household))
}

/** The French members at the clinic. */
export const frClinic: Area = (world) => {
  for (const member of world.state(frMembers).all) enrolAtClinic(world, member)
  const camille = world.state(clinicPatients).all.find(({ accountId }) => accountId === 101)
  sampleConversations(world, found(camille))
  sampleSessions(world, 101)
}
