import type { FlexbenCoverage, FlexbenStatus } from '@/api-sdk/be/records/contract'
import type { FlexbenLinkingEntry, LinkedDependent } from '@/api-sdk/be/records/linking'
import type { Person } from '@/api-sdk/be/records/user'
import { CHILD_AGE_LIMIT_YEARS, getDependentAge } from '@/shared/common-mobile/family/ages'
import { isSamePerson } from '../people'

type Entries = readonly FlexbenLinkingEntry[]
type Category = FlexbenLinkingEntry['category']

/** A kind of cover. Several entries may be of one kind. */
export interface Slot {
  category: Category
  coverageModuleName: string
}

export const slotOf = ({ category, coverage }: FlexbenLinkingEntry): Slot => ({
  category,
  coverageModuleName: coverage.coverageModuleName,
})

const isOf = (entry: FlexbenLinkingEntry | undefined, slot: Slot) =>
  entry?.category === slot.category && entry.coverage.coverageModuleName === slot.coverageModuleName

/** The member's cover, the adults', the children's. What was assigned holds as long as the plan has the same covers. */
export function entriesOf(status: FlexbenStatus, member: Person, stored: Entries): FlexbenLinkingEntry[] {
  const { id: userId, firstName, lastName, gender, birthDate } = member
  const free = (category: Category) => (coverage: FlexbenCoverage) => ({
    coverage,
    category,
    dependent: null,
  })
  const fresh: FlexbenLinkingEntry[] = [
    {
      coverage: status.primaryCoverage,
      category: 'adult',
      dependent: { userId, firstName, lastName, gender, birthDate, type: 'primary' },
    },
    ...status.chosenCoverages.adults.map(free('adult')),
    ...status.chosenCoverages.children.map(free('child')),
  ]
  const isSamePlan =
    stored.length === fresh.length && fresh.every((entry, at) => isOf(stored[at], slotOf(entry)))
  if (!isSamePlan) return fresh
  return fresh.map((entry, at) => ({ ...entry, dependent: entry.dependent ?? stored[at]?.dependent ?? null }))
}

const holds = ({ dependent }: FlexbenLinkingEntry, person: LinkedDependent) =>
  dependent !== null && isSamePerson(dependent, person)

export const isAssigned = (entries: Entries, person: LinkedDependent) =>
  entries.some((entry) => holds(entry, person))

/** Fills the first free entry of the kind. Nobody gets two. */
export function withPerson(entries: Entries, slot: Slot, dependent: LinkedDependent) {
  const target =
    !isAssigned(entries, dependent) && entries.find((entry) => isOf(entry, slot) && !entry.dependent)
  return entries.map((entry) => (entry === target ? { ...entry, dependent } : entry))
}

/** The member's own entry is fixed. */
export const withoutPerson = (entries: Entries, person: LinkedDependent) =>
  entries.map((entry) =>
    holds(entry, person) && entry.dependent?.type !== 'primary' ? { ...entry, dependent: null } : entry,
  )

/** A child counts as an adult from the age limit on. */
export const categoryOf = ({ type, birthDate }: LinkedDependent): Category =>
  type === 'child' && getDependentAge(birthDate) < CHILD_AGE_LIMIT_YEARS ? 'child' : 'adult'

/** Nobody known is left for one of the covers, such as a partner who has left the policy since the choice. */
export const lacksSomebody = (entries: Entries, known: readonly LinkedDependent[]) =>
  (['adult', 'child'] as const).some((category) => {
    const free = entries.filter((entry) => entry.category === category && !entry.dependent)
    const left = known.filter((one) => categoryOf(one) === category && !isAssigned(entries, one))
    return free.length > left.length
  })
