import type { User } from '../../src/api-sdk/fr/records/user'
import { day, dayOfMonth } from '../http'
import { createEmployers, createOwnContract, type Cover, type Employer } from './employers'
import { sampleEmployees } from './onboarding/sampleEmployees'
import { enroll, newMember, newPolicy, period, type Member } from './member'

/** Completes the first thirteen digits of a social-security number. */
const withKey = (digits: string) => digits + String(97 - (Number(digits) % 97)).padStart(2, '0')

/** Where a member lives and is paid. */
const home = (userId: number, street: string, iban = 'FR7630006000011234567890189'): Partial<User> => ({
  address: { id: userId + 10, name: null, street, postalCode: '69007', city: 'Lyon', country: 'FR' },
  currentSettlementIban: { id: userId + 20, iban },
})

function moreauFamily(lumen: Employer) {
  const policy = newPolicy(401, lumen, {
    hasPartner: true,
    nChildren: 1,
    hasOption: true,
    optionContract: { id: 451, optionNumber: 1, startDate: '2023-01-01' },
  })
  const [her, his] = ['286116912304561', '185067800608410']
  const atHome = home(101, '12 rue des Teinturiers')
  const camille = newMember(
    101,
    {
      ...atHome,
      guessGender: 'F',
      birthDate: '1986-11-14',
      proEmail: 'cmoreau@atelier-lumen.test',
      firstMobileAppLoginOn: '2021-12-07',
      hasGivenConsentForClinicAt: '2024-02-01T10:00:00',
      hasGivenConsentForPrevention: true,
      visibleNotifications: [
        {
          id: 7601,
          insuranceProfileId: 201,
          notificationType: 'tp_card_status',
          parameters: { isInRenewalPeriod: false },
          title: null,
          content: null,
          createdAt: `${day(-2)}T09:00:00`,
        },
      ],
    },
    lumen,
  )
  const julien = newMember(102, { guessGender: 'M', birthDate: '1985-06-02', address: atHome.address })
  const zoe = newMember(103, {
    firstName: 'Zoé',
    lastName: 'Moreau',
    guessGender: 'F',
    birthDate: '2016-03-21',
  })

  enroll(camille, { id: 201, policy, ssn: her })
  enroll(julien, { id: 202, policy, type: 'partner', ssn: his })
  enroll(zoe, { id: 203, policy, type: 'child', referentSsns: [her, his] })
  for (const state of [...julien.states, ...zoe.states]) state.primaryUserFirstName = 'Camille'
  return [camille, julien, zoe]
}

function delormeCouple(lumen: Employer) {
  const policy = newPolicy(444, lumen, { hasPartner: true })
  const atHome = home(143, '9 rue Saint-Michel')
  const margaux = newMember(143, { ...atHome, guessGender: 'F', birthDate: '1983-02-17' }, lumen)
  const bastien = newMember(144, {
    firstName: 'Bastien',
    lastName: 'Delorme',
    guessGender: 'M',
    birthDate: '1981-05-29',
    address: atHome.address,
  })

  enroll(margaux, { id: 244, policy, ssn: withKey('2830269384017') })
  enroll(bastien, { id: 245, policy, type: 'partner', ssn: withKey('1810538185062') })
  for (const state of bastien.states) state.primaryUserFirstName = 'Margaux'
  return [margaux, bastien]
}

/** A new employee, fresh from her onboarding, and her son. */
function dialloFamily(lumen: Employer) {
  const policy = newPolicy(453, lumen, { ...period(day()), nChildren: 1 })
  const ssn = withKey('2930569389041')
  const atHome = home(152, '27 rue Jaboulay')
  const aicha = newMember(152, { ...atHome, guessGender: 'F', birthDate: '1993-05-08' }, lumen)
  const nael = newMember(153, {
    firstName: 'Naël',
    lastName: 'Diallo',
    guessGender: 'M',
    birthDate: day(-420),
    address: atHome.address,
  })

  enroll(aicha, { id: 252, policy, ssn })
  enroll(nael, { id: 253, policy, type: 'child', referentSsns: [ssn] })
  aicha.features.push({ name: 'prevention_assessment_revamp_2024' }, { name: 'health_program_baby_sleep' })
  for (const state of nael.states) state.primaryUserFirstName = 'Aïcha'
  return [aicha, nael]
}

/** Each is alone on their policy. */
function singles(lumen: Employer) {
  const malik = newMember(
    140,
    { guessGender: 'M', birthDate: '1992-04-18', ...home(140, '5 rue Chevreul') },
    lumen,
  )
  const chloe = newMember(
    141,
    { guessGender: 'F', birthDate: '1999-08-30', ...home(141, '31 rue Pasteur') },
    lumen,
  )
  const thomas = newMember(
    142,
    { guessGender: 'M', birthDate: '1995-01-09', ...home(142, '8 rue Béchevelin') },
    lumen,
  )
  const sofia = newMember(
    151,
    {
      guessGender: 'F',
      birthDate: '1991-07-22',
      hasGivenConsentForPrevention: true,
      ...home(151, '14 rue Jaboulay'),
    },
    lumen,
  )
  const bruno = newMember(
    154,
    { guessGender: 'M', birthDate: '1974-10-26', ...home(154, '60 avenue Berthelot') },
    lumen,
  )
  const ended = newPolicy(455, lumen, {
    ...period('2022-01-01', day(-20)),
    blockReimbursementsReason: 'ani_missing_justifications',
  })
  return [
    enroll(malik, { id: 241, policy: newPolicy(441, lumen), ssn: withKey('1920469387012') }),
    enroll(chloe, { id: 242, policy: newPolicy(442, lumen) }), // no social-security number
    enroll(thomas, {
      id: 243,
      policy: newPolicy(443, lumen, period(day(10))),
      ssn: withKey('1950138185044'),
    }),
    enroll(sofia, { id: 251, policy: newPolicy(452, lumen), ssn: withKey('2910769383021') }),
    enroll(bruno, { id: 255, policy: ended, ssn: withKey('1741042218073') }),
  ]
}

/** They pay for their families themselves. */
function caravelleStaff(caravelle: Employer) {
  const nora = newMember(
    170,
    { guessGender: 'F', birthDate: '1990-05-17', ...home(170, '3 rue Salomon Reinach') },
    caravelle,
  )
  enroll(nora, { id: 271, policy: newPolicy(471, caravelle), ssn: '290056912304560' })

  const policy = newPolicy(472, caravelle, { hasPartner: true })
  const atHome = home(171, '17 rue de Marseille', 'FR7630004000031234567890143')
  const yanis = newMember(171, { guessGender: 'M', birthDate: '1988-09-03', ...atHome }, caravelle)
  const elise = newMember(172, {
    firstName: 'Élise',
    lastName: 'Haddad',
    guessGender: 'F',
    birthDate: '1989-07-21',
    address: atHome.address,
    beneficiaryInviteEmail: 'elise.haddad@example.test',
  })
  enroll(yanis, { id: 272, policy, ssn: '188097511402116' })
  enroll(elise, { id: 273, policy, type: 'partner', ssn: '289077511206496' })
  for (const state of elise.states) state.primaryUserFirstName = 'Yanis'
  return [nora, yanis, elise]
}

/** They stay covered without a salary: one on unpaid leave, one after his job. */
function withoutSalary(lumen: Employer) {
  const maud = newMember(
    157,
    { guessGender: 'F', birthDate: '1987-03-11', ...home(157, '22 rue de la Guillotière') },
    lumen,
  )
  const remi = newMember(
    158,
    { guessGender: 'M', birthDate: '1980-12-02', ...home(158, '4 quai Claude-Bernard') },
    lumen,
  )
  enroll(maud, { id: 257, policy: newPolicy(457, lumen), ssn: withKey('2870369384028') })
  enroll(remi, {
    id: 258,
    policy: newPolicy(458, lumen, { aniStartOn: dayOfMonth(-4), maxAniEndOn: dayOfMonth(8, 0) }),
    ssn: withKey('1801238185031'),
  })
  for (const state of remi.states)
    Object.assign(state, { isAni: true, employeeTerminationDate: dayOfMonth(-4, 0) })
  return [maud, remi]
}

function freelancer(ownContract: Cover) {
  const paul = newMember(160, {
    guessGender: 'M',
    birthDate: '1985-02-20',
    isIndividual: true,
    hasGivenConsentForPrevention: true,
    ...home(160, '11 montée de la Grande-Côte'),
  })
  const policy = newPolicy(461, ownContract, { contractType: 'individual' })
  enroll(paul, { id: 261, policy, ssn: withKey('1850269384035') })
  for (const state of paul.states) Object.assign(state, { type: 'individual', employmentId: undefined })
  return paul
}

/** She has an account, and is covered by the contract of her partner, who has none. */
function blancCouple(lucsContract: Cover) {
  const atHome = home(161, '6 rue Burdeau')
  const luc = newMember(162, {
    firstName: 'Luc',
    lastName: 'Blanc',
    guessGender: 'M',
    birthDate: '1984-04-09',
    isIndividual: true,
    ...atHome,
  })
  const agathe = newMember(161, { guessGender: 'F', birthDate: '1987-10-30', address: atHome.address })
  const policy = newPolicy(462, lucsContract, { contractType: 'individual', hasPartner: true })
  enroll(luc, { id: 262, policy, ssn: withKey('1840469385036') })
  enroll(agathe, { id: 263, policy, type: 'partner', ssn: withKey('2871069385037') })
  for (const state of luc.states) Object.assign(state, { type: 'individual', employmentId: undefined })
  for (const state of agathe.states) state.primaryUserFirstName = 'Luc'
  return [luc, agathe]
}

function withoutDashboard(lumen: Employer) {
  const companyDisplayName = lumen.company.displayName

  const ines = newMember(130, { firstName: null, lastName: null }, lumen)
  ines.capabilities.employeeOnboarding = true
  ines.states = [{ id: 731, type: 'invited', ...period(day(10)), employmentId: 930, companyDisplayName }]

  const clara = newMember(147, { guessGender: 'F', birthDate: '1990-12-05' }, lumen)
  clara.capabilities.endedExemption = true
  clara.states = [
    { id: 748, type: 'exempted', ...period('2023-01-01', day(-30)), exemptionId: 1147, companyDisplayName },
  ]

  return [ines, clara, newMember(148, { guessGender: 'M' })]
}

export function sampleMembers() {
  const { lumen, caravelle } = createEmployers()
  const [paulsContract, lucsContract] = [createOwnContract(lumen), createOwnContract(lumen, 562)]
  const all: Member[] = [
    ...moreauFamily(lumen),
    ...delormeCouple(lumen),
    ...dialloFamily(lumen),
    ...singles(lumen),
    ...caravelleStaff(caravelle),
    ...withoutSalary(lumen),
    freelancer(paulsContract),
    ...blancCouple(lucsContract),
    ...withoutDashboard(lumen),
    ...sampleEmployees(lumen, caravelle),
  ]
  return { all, covers: [lumen, caravelle, paulsContract, lucsContract] }
}
