/*
 * Builds the sample people whose start with an employer, by invitation or by exemption, is still
 * open, with a policy holder and a company administrator beside them. The two exported helpers
 * change the member they are given and hand the same object back, so their calls can wrap the
 * creation of a member. Where somebody has an earlier policy, its states are marked first and the
 * invitation is added last. Many ids are derived from the member's number, which therefore has to
 * be unique.
 */
import { day } from '../../http'
import type { Employer } from '../employers'
import { enroll, identify, newMember, newPolicy, period, type Member } from '../member'

const home = (userId: number, street: string) => ({
  address: { id: userId + 10, name: null, street, postalCode: '69007', city: 'Lyon', country: 'FR' },
})

/** Invited by Atelier Lumen, and employed there from a day on. The employment has the id 800 + the member's. */
export function invite(member: Member, lumen: Employer, startDate = day(10)) {
  member.employer = lumen
  member.capabilities.employeeOnboarding = true
  // Member 131 gets the state 1031 and the employment 931. An exemption's state is numbered by the
  // same 900 + id, so a member takes one of the two.
  member.states.push({
    id: 900 + member.user.id,
    type: 'invited',
    ...period(startDate),
    employmentId: 800 + member.user.id,
    companyDisplayName: lumen.company.displayName,
  })
  return member
}

/** They have yet to sign it. */
export function exempt(member: Member, lumen: Employer, exemptionId: number) {
  member.employer = lumen
  member.capabilities.exemptionOnboarding = true
  member.states.push({
    id: 900 + member.user.id,
    type: 'exempted',
    ...period('2026-01-01'),
    exemptionId,
    companyDisplayName: lumen.company.displayName,
  })
  return member
}

/** They still have their onboarding, or their exemption, ahead of them. */
export function sampleEmployees(lumen: Employer, caravelle: Employer) {
  // The work address is what sendAgain mails to, and the expired sample invitation is this
  // member's.
  const atWork = { firstName: 'Basile', lastName: 'Renaud', proEmail: 'brenaud@atelier-lumen.test' }
  const basile = invite(newMember(131, atWork), lumen, day())
  const samir = exempt(newMember(135, { firstName: 'Samir', lastName: 'Tessier' }), lumen, 954)

  const romain = newMember(132, {
    guessGender: 'M',
    birthDate: '1984-06-19',
    ...home(132, '7 rue de Gerland'),
  })
  // It runs to day(20), past the day(10) on which the new employment begins by default, so the two
  // overlap.
  const former = newPolicy(432, caravelle, period('2022-01-01', day(20)))
  enroll(romain, { id: 232, policy: former, ssn: '184066938401292' })
  // This has to come before the invitation, whose own state must keep the employment 932.
  for (const state of romain.states) state.employmentId = 732
  invite(romain, lumen)

  const denis = newMember(136, {
    firstName: 'Denis',
    lastName: 'Leroy',
    guessGender: 'M',
    birthDate: '1982-01-14',
  })
  const manon = newMember(133, { guessGender: 'F', birthDate: '1983-09-05', ...home(133, '16 rue Domer') })
  // One policy object for both people, the holder and the partner.
  const theirs = newPolicy(436, caravelle, { hasPartner: true })
  enroll(denis, { id: 236, policy: theirs, ssn: '182016938402104' })
  enroll(manon, { id: 233, policy: theirs, type: 'partner', ssn: '283096938402232' })
  // Done before the invitation is added, so that its state doesn't carry the holder's first name.
  for (const state of manon.states) state.primaryUserFirstName = 'Denis'
  invite(manon, lumen)

  // Everything is filled in, up to the terms. Her unpaid leave is in leaving/unpaidLeaves.
  const jeanne = newMember(150, {
    guessGender: 'F',
    birthDate: '1990-03-27',
    ...home(150, '25 cours Gambetta'),
  })
  identify(jeanne, { id: 250, ssn: '290036938403169' })
  invite(jeanne, lumen, day(-5))

  const lucie = newMember(145, { guessGender: 'F', birthDate: '1988-10-08' })
  const hugo = newMember(146, {
    guessGender: 'M',
    birthDate: '1993-03-30',
    ...home(146, '2 place Jean-Macé'),
  })
  enroll(hugo, { id: 246, policy: newPolicy(446, caravelle), type: 'partner', ssn: '193036912345605' })

  const odile = newMember(134, { guessGender: 'F', adminedCompanies: [lumen.company, caravelle.company] })
  odile.capabilities.adminDashboard = true

  return [
    basile,
    samir,
    romain,
    denis,
    manon,
    jeanne,
    exempt(lucie, lumen, 951),
    exempt(hugo, lumen, 952),
    odile,
  ]
}
