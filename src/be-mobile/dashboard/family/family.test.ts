/*
 * Pins down the family rules by example: which step and birth-date rule follow from the answers,
 * which known people match what was typed, how covers are filled and emptied, when a child near 25
 * is told of, and how the invitation is worded. The shared fixtures hold two women called Lotte
 * Peeters, told apart by birth date, type and ids, so a function that goes by name alone fails
 * here.
 */
import type { BeContractInfo, CoverageModule, FlexbenStatus } from '@/api-sdk/be/records/contract'
import type { BeDependent, DependentType } from '@/api-sdk/be/records/family'
import { afterType, asKnown, birthDateRule, matchesOf, offerFor } from './add/steps'
import { childrenToTellOf, setUserHasSeenPremiumIncreaseNotice } from './child-of-25/premiumIncrease'
import { entriesOf, lacksSomebody, withoutPerson, withPerson } from './flexben/entries'
import { invitationMessage } from './notices/invitationMessage'
import { shareOf } from './participation'
import { asPerson } from './people'

/**
 * The record's own id is 100 above the user id, so mixing up the two shows: person(2, ...) has
 * user.id 2 and id 102.
 */
const person = (
  id: number,
  type: DependentType,
  firstName: string,
  birthDate: string | null,
): BeDependent => ({
  id: id + 100,
  type,
  startDate: null,
  user: { id, firstName, lastName: 'Peeters', gender: 'F', birthDate, email: null },
})
const lotte = person(1, 'primary', 'Lotte', '1984-09-17')
const daughter = person(2, 'child', 'Lotte', '1999-01-05')

const offer = (name: string, price: number): CoverageModule => ({
  name,
  coverages: [],
  partnerPrice: price,
  childPrice: price,
})
/**
 * The three prices differ so that an expected amount tells which module it came from: 10 is the
 * base, 20 the first upgrade, 30 the second. The cast lets the other fields be absent.
 */
const contract = {
  companyName: 'Studio',
  childPrice: 10,
  dependentCoverageModule: offer('base', 10),
  additionalCoverageModules: [offer('plus', 20), offer('top', 30)],
} as BeContractInfo
const adult = { category: 'adult', coverageModuleName: 'base' } as const
const child = { ...adult, category: 'child' } as const

describe('adding a person', () => {
  // Each row gives the answers so far, the next step and the birth-date rule. A slot already
  // settles the module, so the options step is skipped, and a known sex skips the gender step too.
  test.each([
    [{ type: 'partner' }, 'AddDependentOptions', 'MoreThan18'],
    [{ type: 'child' }, 'AddDependentOptions', 'NoValidation'],
    [{ type: 'child', slot: adult }, 'AddDependentGender', 'MoreThan25'],
    [{ type: 'child', slot: child, sex: 'F' }, 'AddDependentName', 'LessThan25'],
  ] as const)('%j goes to %s, and is held to %s', (answers, step, rule) => {
    expect([afterType(answers, contract), birthDateRule(answers)]).toEqual([step, rule])
  })

  test('without a module there is nothing to choose, and the upgrade brings its own prices', () => {
    expect(afterType({ type: 'child' }, { ...contract, dependentCoverageModule: null })).toBe(
      'AddDependentGender',
    )
    // Nothing was selected, so there is no upgrade. Once it is selected, the child's price is the
    // 20 of 'plus', not the 10 of the contract itself.
    expect(offerFor({ type: 'child' }, contract).upgrade).toBeUndefined()
    expect(offerFor({ type: 'child', hasSelectedCoverageUpgrade: true }, contract).pricing.childPrice).toBe(
      20,
    )
  })

  test.each([
    ['Lotte', 'F', [daughter]],
    ['lotte', 'F', []],
    ['Lotte', 'M', []],
  ] as const)('%s (%s) matches exactly, and never the member', (firstName, sex, matches) => {
    // The 1 is the user id of lotte, who shares the daughter's name and gender and would otherwise
    // match as well.
    expect(matchesOf({ type: 'child', firstName, sex }, [lotte, daughter], 1)).toEqual(matches)
  })

  test.each([
    [child, []],
    [adult, [daughter]],
  ])('a daughter of 25 or more is proposed for %j: %j', (slot, matches) => {
    // The daughter was born in 1999, so she is past 25 and fits the adult slot only.
    const answers = { type: 'child', firstName: 'Lotte', sex: 'F', slot } as const
    expect(matchesOf(answers, [lotte, daughter], 1)).toEqual(matches)
  })

  test('whoever held a former policy is proposed once, as the partner that they join as', () => {
    const els = person(3, 'primary', 'Els', '1985-01-05')
    // The second record changes only the record's id to 900. Both keep user id 3, so they are one
    // person and a single match is expected.
    const known = [els, { ...els, id: 900 }]
    expect(matchesOf({ type: 'partner', firstName: 'Els', sex: 'F' }, known, 1)).toEqual([
      { ...els, type: 'partner' },
    ])
  })

  test.each([
    ['1999-01-05', 2],
    ['2001-01-05', undefined],
  ])('a “lotte” born on %s is the known person %s', (birthDate, userId) => {
    // Lower case is no obstacle here, unlike in the matches above: with the birth date equal too,
    // the typed person takes user id 2.
    const typed = { type: 'child', gender: 'F', firstName: 'lotte', lastName: 'Peeters', birthDate } as const
    expect(asKnown(typed, [lotte, daughter]).userId).toBe(userId)
  })
})

describe('linking flexible benefits', () => {
  const cover = { coverageModuleName: 'base', dailyCare: true, hospitalization: true, dental: false }
  // Gives one entry more than the adults and the child together, for the member: plan(2) makes
  // four. All covers are of module 'base', so only the category tells their slots apart.
  const plan = (adults: number) =>
    ({
      primaryCoverage: cover,
      chosenCoverages: { adults: Array(adults).fill(cover), children: [cover] },
    }) as FlexbenStatus
  const ids = (entries: ReturnType<typeof entriesOf>) => entries.map(({ dependent }) => dependent?.userId)
  // The daughter takes the first free adult entry, right after the member's own.
  const one = withPerson(entriesOf(plan(2), lotte.user, []), adult, asPerson(daughter))

  test('a person fills one entry, also when typed in again', () => {
    expect(ids(one)).toEqual([1, 2, undefined, undefined])
    expect(withPerson(one, adult, asPerson(daughter))).toEqual(one)
    // Without a user id she is still recognised by her other details, so the free child entry
    // stays empty.
    expect(withPerson(one, child, { ...asPerson(daughter), userId: undefined })).toEqual(one)
  })

  test('a cover whose person has left the policy finds nobody', () => {
    const known = [daughter, person(3, 'child', 'An', '2020-01-01')].map(asPerson)
    // Free are one adult and one child cover. The daughter and An fit one each; without the
    // daughter, one free adult cover faces nobody.
    const entries = entriesOf(plan(1), lotte.user, [])
    expect([known, known.slice(1)].map((family) => lacksSomebody(entries, family))).toEqual([false, true])
  })

  test('the member keeps her entry when her namesake leaves', () => {
    expect(ids(withoutPerson(one, asPerson(daughter)))).toEqual([1, undefined, undefined, undefined])
    expect(withoutPerson(one, asPerson(lotte))).toEqual(one)
  })

  test('assignments last until the covers change', () => {
    // Only the number, category and module of the covers count, so another remainingAdults changes
    // nothing. With plan(1) there are three entries against four stored, and the assignments are
    // dropped.
    expect(entriesOf({ ...plan(2), remainingAdults: 5 }, lotte.user, one)).toEqual(one)
    expect(ids(entriesOf(plan(1), lotte.user, one))).toEqual([1, undefined, undefined])
  })
})

describe('a child of 25', () => {
  test('costs what no contract tells', () => {
    const pricing = { ...contract, childParticipation: 0 }
    // With a participation of 0 the younger child costs the full 10. For the one past 25 the share
    // is undefined, which must not be read as free.
    const shares = ['2010-01-01', '1990-01-01'].map((birthDate) =>
      shareOf({ type: 'child', birthDate }, pricing),
    )
    expect(shares).toEqual([10, undefined])
  })

  // Whoever is born on 31 March 2000 turns 25 on 31 March 2025 and is told of from 28 February,
  // the last day of the month before. For a birthday on 29 February, which 2025 lacks, 28 March is
  // the last day that counts.
  test.each([
    ['child', '2000-03-31', '2025-02-28', 1],
    ['child', '2000-03-31', '2025-02-27', 0],
    ['child', '2000-02-29', '2025-03-28', 1],
    ['child', '2000-02-29', '2025-03-29', 0],
    ['partner', '2000-03-01', '2025-03-01', 0],
    ['child', null, '2025-03-01', 0],
  ] as const)('a %s born on %s, on %s: %i to tell of', (type, birthDate, today, count) => {
    expect(childrenToTellOf([person(3, type, 'An', birthDate)], today)).toHaveLength(count)
  })

  test('of twins, the one who was seen is left out', () => {
    const twins = [person(4, 'child', 'An', '2000-03-01'), person(5, 'child', 'Els', '2000-03-01')]
    // What was seen is remembered outside the call, so the ids 4 and 5 are used in no other test
    // here.
    setUserHasSeenPremiumIncreaseNotice(4)
    expect(childrenToTellOf(twins, '2025-03-01')).toEqual([twins[1]])
  })
})

// As percentages, 100 and 0 have wordings of their own. As cents, two equal amounts of 100 are
// merely the same, and the text must hold a euro sign.
test.each([
  ['percentage', 100, 100, 'full', /100\s?%/],
  ['percentage', 0, 0, 'no', /0\s?%/],
  ['percentage', 0, 50, 'different', /0\s?%/],
  ['percentage', 60, 60, 'same', /60\s?%/],
  ['cents', 100, 100, 'same', /€/],
])('shares in %s of %i and %i are worded as "%s"', (participationSchema, partner, kid, kind, share) => {
  const shares = { participationSchema, partnerParticipation: partner, childParticipation: kid }
  expect(invitationMessage({ ...contract, ...shares })).toMatchObject({
    kind,
    values: { participation: expect.stringMatching(share) },
  })
})
