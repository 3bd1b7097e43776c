import { HTTPException } from 'hono/http-exception'
import * as codes from '../../../src/api-sdk/fr/enums/errorCodes'
import type { Policy } from '../../../src/api-sdk/fr/records/policy'
import { day, errorBody, found, refuse } from '../../http'
import type { World } from '../../world'
import { frTeletransmission } from '../claims/otherPayers'
import { enrolAtClinic } from '../clinic'
import { enroll, newMember, period, type Member } from '../member'
import { frMembers, toBeneficiary, type Insured } from '../members'
import { ageOf, coveredAmong, OLDEST_CHILD_AGE } from '../pricing/prices'

export interface Newcomer {
  type: 'partner' | 'child'
  firstName: string
  lastName: string
  birthDate: string
  startDate: string
  lang: 'fr' | 'en'
  ssn?: string | null
  referentSsns: string[]
  iban?: string | null
  isExtended?: boolean
}

const FIRST_NEW_USER_ID = 104
/** The card service tells the insurer of a payment a little later. */
const READS_UNTIL_ENROLLED = 2

const nameOf = ({
  firstName,
  lastName,
  birthDate,
}: Pick<Member['user'], 'firstName' | 'lastName' | 'birthDate'>) =>
  [firstName, lastName, birthDate].join().toLowerCase()

function refuseAsEnrolled(): never {
  const error = {
    ...errorBody(codes.BENEFICIARY_ALREADY_ENROLLED_ERROR_CODE, 'ALREADY_ENROLLED'),
    type: 'enrollment',
  }
  throw new HTTPException(400, { res: Response.json(error, { status: 400 }) })
}

/** Who may join a policy, and their joining. */
export function frNewcomers(world: World) {
  const members = world.state(frMembers)
  /** The form that a holder has saved last, by policy. */
  const lastSaved = new Map<number, Newcomer>()
  let paidFor: { holder: Member; person: Newcomer; readsLeft: number }[] = []

  const policyOf = (holder: Member): Policy => found(holder.profile?.currentPolicy)

  function check(holder: Member, person: Newcomer) {
    const covered = coveredAmong(members.household(holder))
    const family = [
      ...covered.map((one) => ({ ...one.user, type: toBeneficiary(one).type })),
      ...paidFor.filter((one) => one.holder === holder).map((one) => one.person),
    ]
    const invalid = (why: string) => refuse(400, codes.MODEL_VALIDATION_ERROR_CODE, why)

    if (family.some((one) => nameOf(one) === nameOf(person))) refuseAsEnrolled()
    if (person.ssn && members.all.some(({ profile }) => profile?.ssn === person.ssn))
      refuse(400, codes.SSN_ALREADY_EXISTS_ERROR_CODE, 'SSN_ALREADY_EXISTS')
    if (person.type === 'partner' && family.some(({ type }) => type === 'partner'))
      invalid('type: a second partner')
    if (person.type === 'child' && ageOf(person.birthDate) > OLDEST_CHILD_AGE && !person.isExtended)
      invalid('birth_date: too old')
    if (person.startDate < person.birthDate || person.startDate < (policyOf(holder).startDate ?? day()))
      invalid('start_date: too early')
    if (person.referentSsns.some((ssn) => !covered.some(({ profile }) => profile.ssn === ssn)))
      invalid('referent_ssns: not a parent’s')
  }

  function add(holder: Member, { type, startDate, ssn, referentSsns, iban, ...person }: Newcomer) {
    const policy = policyOf(holder)
    let id = FIRST_NEW_USER_ID
    while (members.all.some(({ user, profile }) => user.id === id || profile?.id === 100 + id)) id++

    const { firstName, lastName, birthDate, lang } = person
    const member = newMember(id, {
      firstName,
      lastName,
      birthDate,
      lang,
      address: holder.user.address,
      createdAt: new Date().toISOString().slice(0, 19),
      currentSettlementIban: iban ? { id: id + 20, iban } : null,
    })
    member.enrollment.startDate = startDate
    enroll(member, { id: 100 + id, policy, type, ssn: ssn ?? null, referentSsns })
    for (const state of member.states)
      Object.assign(state, period(startDate), { primaryUserFirstName: holder.user.firstName })
    members.all.push(member)
    enrolAtClinic(world, member)
    if (ssn || referentSsns.length > 0) world.state(frTeletransmission).set(100 + id, 'pending')
    if (type === 'partner') policy.hasPartner = true
    else policy.nChildren++
    return member as Insured
  }

  const addLater = (holder: Member, person: Newcomer) =>
    void paidFor.push({ holder, person, readsLeft: READS_UNTIL_ENROLLED })

  function noteReadOfFamily(reader: Member) {
    for (const one of paidFor) if (one.holder === reader && --one.readsLeft === 0) add(reader, one.person)
    paidFor = paidFor.filter(({ readsLeft }) => readsLeft > 0)
  }

  return { lastSaved, check, add, addLater, noteReadOfFamily }
}
