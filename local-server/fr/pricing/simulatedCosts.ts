/*
 * Works out what a household pays each month, person by person and in sums. Each price starts as a
 * total with the company's share, is scaled for the local regime and the salary, and becomes a
 * spread of one or two amounts. The spreads are then added up and written out under names that
 * tell the payer, the discount and the bound. Options follow a simpler path, with neither scaling
 * nor discount. Nothing is kept between calls.
 */
import type { Contract } from '../../../src/api-sdk/fr/records/contract'
import type { Discount } from '../../../src/api-sdk/fr/records/costs'
import { toBeneficiary } from '../members'
import { basePrice, OLDEST_CHILD_AGE, OPTION_PRICES, optionPrice, type Priced } from './prices'

export interface Terms {
  contract: Contract
  numberOfOptions: number
  /** The company pays nothing during an unpaid leave, and nobody does after a job. */
  paidBy: 'member and company' | 'member' | 'nobody'
  /** In cents a month. Null where prices don't depend on it. */
  salary: number | 'unknown' | null
  /** Whether the holder has the local regime of Alsace-Moselle, which pays a part of what we would. */
  isAlsaceMoselle: boolean
  discount: Discount | null
  /** Until it ends, relatives cost nothing. */
  freeMonths: Discount | null
}

/** In cents. The discount is the member's. */
interface Amounts {
  total: number
  company: number
  discount: number
}
const NOTHING: Amounts = { total: 0, company: 0, discount: 0 }
/** One for a fixed price, two for the least and the most that it can be. */
type Spread = [Amounts, Amounts?]

/** The listed prices are those of this salary. The others lie between half and one and a half times as much. */
const USUAL_SALARY = 310_000
/**
 * Salaries under 155,000 or over 465,000 cents change the price no further.
 */
const [LEAST, MOST] = [0.5, 1.5]
const LOCAL_REGIME = 0.75

/**
 * Total and company's share are rounded separately. The discount is passed on as it is.
 */
const scale = ({ total, company, discount }: Amounts, factor: number): Amounts => ({
  total: Math.round(total * factor),
  company: Math.round(company * factor),
  discount,
})

function spread(price: Amounts, salary: Terms['salary']): Spread {
  if (salary === 'unknown') return [scale(price, LEAST), scale(price, MOST)]
  // A salary of 248,000 gives the factor 0.8, so 5000 becomes 4000. Null leaves the listed price.
  return [salary ? scale(price, Math.min(MOST, Math.max(LEAST, salary / USUAL_SALARY))) : price]
}

/** An individual's price has the total alone. */
function amountsOf(prices: Spread[], isIndividual: boolean) {
  // One range among the prices turns the whole sum into a range, in which a fixed price counts the
  // same on both sides.
  const isRange = prices.some(([, most]) => most)
  return Object.fromEntries(
    (isRange ? ['Min', 'Max'] : ['']).flatMap((bound) => {
      const sum = (part: keyof Amounts) =>
        prices.reduce((cents, [least, most = least]) => cents + (bound === 'Max' ? most : least)[part], 0)
      const total = sum('total')
      // The employee's share is what remains, so the two shares add up to the total whatever the
      // rounding. With 6000 in total, 3000 from the company and a discount of 1000, the employee
      // pays 3000, or 2000 after it, and the total falls to 5000.
      const shares = { employee: total - sum('company'), company: sum('company'), total }
      return Object.entries(shares)
        .filter(([payer]) => payer === 'total' || !isIndividual)
        .flatMap(([payer, cents]) => [
          [`${payer}CostInCents${bound}`, cents],
          [`${payer}CostAfterDiscountInCents${bound}`, payer === 'company' ? cents : cents - sum('discount')],
        ])
    }),
  )
}

function personOf({ covered, age, type }: Priced, { contract, isAlsaceMoselle, ...terms }: Terms) {
  const isHolder = type === 'primary'
  // The holder's discount and the relatives' free months never meet on one person.
  const discount = isHolder ? terms.discount : terms.freeMonths
  return {
    fullName: covered?.user.normalizedFullName ?? null,
    userId: covered?.user.id ?? null,
    enrollmentId: covered ? toBeneficiary(covered).id : null,
    beneficiaryAge: age,
    beneficiaryPrimaryIsAlsaceMoselle: isHolder ? isAlsaceMoselle : undefined,
    discounts: discount ? [discount] : [],
    pricingRule: {
      price: { currency: 'EUR' },
      pricingType: type,
      extraInfo: {
        priceStructureCategory: 'per_beneficiary',
        nthChildrenFree: contract.priceRules?.nthChildrenFree,
        ...(type === 'children' && { minAgeIncluded: 0, maxAgeIncluded: OLDEST_CHILD_AGE }),
      },
    },
  }
}

export function simulate(terms: Terms, family: Priced[]) {
  const { contract, salary, paidBy, isAlsaceMoselle } = terms
  const isIndividual = contract.contracteeType === 'individual'

  const inBase =
    (factor = 1) =>
    (person: Priced): Spread => {
      if (paidBy === 'nobody') return [NOTHING]
      const { total, company } = basePrice(contract, person, family)
      // When the member pays alone, the total stays and the company's share moves to the member.
      const paid = paidBy === 'member' ? 0 : company
      // The discount is the member's whole share: 4000 with 2500 from the company gives 1500.
      const ofRelative = terms.freeMonths ? total - paid : 0
      const ofHolder = terms.discount?.amountForPrimaryInCents ?? 0
      const price = { total, company: paid, discount: person.type === 'primary' ? ofHolder : ofRelative }
      return spread(scale(price, factor), salary)
    }
  const inOption =
    (number: number) =>
    (person: Priced): Spread => [
      paidBy === 'nobody' ? NOTHING : { ...optionPrice(number, contract, person, family), discount: 0 },
    ]
  // Without an option the level is 0, which has no price and adds nothing.
  const inOwnOption = (person: Priced) => inOption(person.optionNumber ?? 0)(person)

  // Leaving out the option means the base. A number prices everybody at that level, held or not,
  // and 'own' prices each at their own.
  function group(people: Priced[], priceOf: (person: Priced) => Spread, option?: number | 'own') {
    const isOption = option !== undefined
    const entries = (type: Priced['type']) =>
      people
        .filter((person) => person.type === type)
        .map((person) => {
          // For an unknown salary this is the lower bound, hence the division by LEAST in the
          // rate. From 6000 with 3000 paid by the company it is 3000 and 1500, and 1500 / 0.5 /
          // 310,000 gives 0.97 percent.
          const [{ total, company }] = priceOf(person)
          return {
            ...personOf(person, isOption ? { ...terms, discount: null, freeMonths: null } : terms),
            ...amountsOf([priceOf(person)], isIndividual),
            // In percent of the salary, and of the member's share.
            ...(!isOption &&
              salary === 'unknown' && {
                salaryRate: Math.round(((total - company) / LEAST / USUAL_SALARY) * 10_000) / 100,
              }),
            ...(isOption && { isActiveOnPolicy: option === 'own' || person.optionNumber === option }),
          }
        })
    // A type that nobody has is undefined, or an empty list for children.
    return {
      primary: entries('primary').at(-1),
      partner: entries('partner').at(-1),
      children: entries('children'),
      total: amountsOf(people.map(priceOf), isIndividual),
    }
  }

  // The filter keeps the same objects, and it must: a child's rank is found by identity in the
  // whole family, and a copy would never be free.
  const withOption = family.filter(({ optionNumber }) => optionNumber !== null)
  // Everybody's base, and the option of those who have one.
  const sumWith = (base: (person: Priced) => Spread) =>
    amountsOf([...family.map(base), ...withOption.map(inOwnOption)], isIndividual)
  return {
    kind: contract.contracteeType,
    base: group(family, inBase()),
    alsaceMoselle: isAlsaceMoselle ? group(family, inBase(LOCAL_REGIME)) : null,
    options: OPTION_PRICES.slice(0, terms.numberOfOptions).map((_, index) =>
      group(family, inOption(index + 1), index + 1),
    ),
    activeOption: withOption.length ? group(withOption, inOwnOption, 'own') : null,
    baseAndOptionTotalCost: sumWith(inBase()),
    alsaceMoselleAndOptionTotalCost: isAlsaceMoselle ? sumWith(inBase(LOCAL_REGIME)) : null,
  }
}
