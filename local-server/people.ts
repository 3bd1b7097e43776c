/**
 * Gives the local server its sample members, with the password, the code and the app links that go
 * with them. `person` builds a record from an id, a country and a name, and derives the address
 * from the name. `World` copies `people` into its accounts and adds the hashed `PASSWORD`, so a
 * reset starts again from these records. `featured` points at people by id, and a country code
 * ties together a member, a sign-in link and an invitation.
 */
export const countries = ['fr', 'be', 'es', 'ca'] as const
/**
 * The union of the codes in the list, so a code added there is at once a valid country here.
 * `World` also searches the list at run time with the lower-cased region of a locale, "en-CA"
 * giving "ca", so the codes must stay in lower case.
 */
export type Country = (typeof countries)[number]

export interface Person {
  /**
   * `self` compares it as text with the ":userId" of a path, so 101 matches "101".
   */
  id: number
  /**
   * `known` hides the account from a request for another country, and `member` then answers 401.
   */
  country: Country
  firstName: string
  lastName: string
  /**
   * `accountOf` trims and lower-cases what it is given, but not this, so it must be in lower case
   * here. Two people with one address would leave the second out of reach, because the search
   * stops at the first.
   */
  email: string
  /** A few words for the start page. It leaves out whoever has none: their work has no screen in the app. */
  story?: string
}

/** Every sample member's password, until they choose another. */
export const PASSWORD = 'Tournesol-2026'
/** What every text message would hold. */
export const SMS_CODE = '123456'

function person(id: number, country: Country, name: string, story?: string): Person {
  // A name of one word gets an empty last name rather than undefined.
  const [firstName = '', lastName = ''] = name.split(' ')
  const plain = name.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase()
  return { id, country, firstName, lastName, email: `${plain.replace(' ', '.')}@example.test`, story }
}

/** Everybody who has an account. One server answers for all countries, so an id names one person. */
export const people: Person[] = [
  person(101, 'fr', 'Camille Moreau', 'A family, with claims paid and in progress'),
  person(102, 'fr', 'Julien Moreau', 'Her partner, with money to pay back'),
  person(130, 'fr', 'Inès Faure', 'A new employee, not yet enrolled'),
  person(132, 'fr', 'Romain Vasseur', 'A new employee, still insured by a former employer'),
  person(133, 'fr', 'Manon Leroy', 'A new employee, covered as a partner'),
  person(134, 'fr', 'Odile Barre', 'Runs two companies, and is not insured'),
  person(140, 'fr', 'Malik Benali', 'Single, with nothing under way'),
  person(141, 'fr', 'Chloé Girard', 'Has no Social Security number yet'),
  person(142, 'fr', 'Thomas Rey', 'His cover starts in ten days'),
  person(143, 'fr', 'Margaux Delorme', 'A hospital stay, a quote and claims being checked'),
  person(145, 'fr', 'Lucie Perrin', 'An exemption to sign and to prove'),
  person(146, 'fr', 'Hugo Lambert', 'A new exemption, beside an older one'),
  person(147, 'fr', 'Clara Schmitt', 'Her exemption has ended'),
  person(148, 'fr', 'Victor Costa', 'An account without any cover'),
  person(150, 'fr', 'Jeanne Colin', 'A new employee on unpaid leave'),
  person(151, 'fr', 'Sofia Lopes', 'Has never written to a doctor'),
  person(152, 'fr', 'Aïcha Diallo', 'A new employee with a baby'),
  person(154, 'fr', 'Bruno Masson', 'A former employee who owes a proof'),
  person(157, 'fr', 'Maud Lefèvre', 'Her unpaid leave has just begun'),
  person(158, 'fr', 'Rémi Carpentier', 'Covered after his job, against proofs'),
  person(160, 'fr', 'Paul Marchand', 'A freelancer who pays for himself'),
  person(161, 'fr', 'Agathe Blanc'),
  person(170, 'fr', 'Nora Petit', 'Pays for her family herself, and covers nobody yet'),
  person(171, 'fr', 'Yanis Haddad', 'Pays for care with the Kivo card'),
  person(195, 'fr', 'Agnès Fabre'),
  person(196, 'fr', 'Noé Garnier'),
  person(2101, 'be', 'Lotte Peeters', 'A family, with claims paid and in progress'),
  person(2102, 'be', 'Karim Benali', 'Her partner, with an operation ahead'),
  person(2110, 'be', 'Wout Claes', 'Single, with nothing under way'),
  person(2150, 'be', 'Griet Maes'),
  person(6101, 'es', 'Marta Iglesias', 'A family, with appointments and reimbursements'),
  person(6102, 'es', 'Andrés Molina', 'Her partner, without a phone number'),
  person(6105, 'es', 'Irene Iglesias', 'Benefits and a payment card; her cover starts soon'),
  person(6106, 'es', 'Tomás Iglesias', 'Runs a company, and is not insured'),
  person(6107, 'es', 'Lucía Serrano', 'Insured alone, from a day to come'),
  person(6108, 'es', 'Pablo Herrera', 'Has not finished signing up'),
  person(6109, 'es', 'Alba Romero', 'Only a meal benefit and its card'),
  person(6110, 'es', 'Rocío Marín'),
  person(6111, 'es', 'Elsa Prieto', 'Insured alone, and sees the doctors of the network'),
  person(601, 'ca', 'Sarah Tremblay', 'Signed up; her home is almost empty'),
  person(603, 'ca', 'Noah Singh', 'Halfway through the onboarding'),
]

/** Whom the start page shows at once: a few for each country. The others are one press away. */
export const featured = [101, 140, 171, 2101, 2102, 6101, 6105, 601, 603]

/** The link that opens a country's sign-in form. */
export const signInLinks: Partial<Record<string, string>> = {
  fr: 'kivomobile://login',
  be: 'zadizizavedi://login',
  es: 'dorererodode://login',
  ca: 'kivomobile://ca/login',
}

/** Links that the insurer has sent to people without an account. */
export const invitations: { country: Country; name: string; story: string; link: string }[] = [
  {
    country: 'fr',
    name: 'Basile Renaud',
    story: 'An invitation from his new employer',
    link: 'kivomobile://employee-signup/fr-employee-1',
  },
  {
    country: 'fr',
    name: 'Samir Tessier',
    story: 'An invitation to an exemption',
    link: 'kivomobile://exemption-signup/fr-exemption-1',
  },
  {
    country: 'fr',
    name: 'Élise Haddad',
    story: 'An invitation from her partner',
    link: 'kivomobile://beneficiary-signup?token=fr-beneficiary-1',
  },
  {
    country: 'ca',
    name: 'Émile Gagnon',
    story: 'An invitation from his employer',
    link: 'kivomobile://ca/employee-onboarding?token=ca-invite-1',
  },
]
