export interface Person {
  id: number
  country: 'fr' | 'be' | 'es' | 'ca'
  firstName: string
  lastName: string
  email: string
  /** One line for the start page. Those without one are left off it. */
  story?: string
}

/** Every sample member's password, until they choose another. */
export const PASSWORD = 'Tournesol-2026'

function person(id: number, country: Person['country'], name: string, story?: string): Person {
  const [firstName = '', lastName = ''] = name.split(' ')
  const plain = name.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase()
  return { id, country, firstName, lastName, email: `${plain.replace(' ', '.')}@example.test`, story }
}

/** Everybody who has an account. One server answers for all countries, so an id names one person. */
export const people: Person[] = [
  person(101, 'fr', 'Camille Moreau', 'An employee with a partner, a daughter and claims in every state.'),
  person(102, 'fr', 'Julien Moreau'),
  person(130, 'fr', 'Inès Faure'),
  person(140, 'fr', 'Malik Benali'),
  person(141, 'fr', 'Chloé Girard'),
  person(142, 'fr', 'Thomas Rey'),
  person(147, 'fr', 'Clara Schmitt'),
  person(148, 'fr', 'Victor Costa'),
  person(154, 'fr', 'Bruno Masson'),
  person(
    171,
    'fr',
    'Yanis Haddad',
    'An employee of another company, who pays for his care with the Kivo card.',
  ),
  person(601, 'ca', 'Sarah Tremblay', 'A member with a partner and a daughter.'),
  person(603, 'ca', 'Noah Singh', 'A new employee who stopped halfway through the onboarding.'),
]

/** Links that the insurer has sent to people without an account. */
export const invitations: { country: Person['country']; name: string; story: string; link: string }[] = [
  {
    country: 'ca',
    name: 'Émile Gagnon',
    story: 'Invited by his employer: his link leads to the sign-up.',
    link: 'kivomobile://ca/employee-onboarding?token=ca-invite-1',
  },
]
