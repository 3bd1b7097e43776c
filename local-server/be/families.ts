import type { Context } from 'hono'
import type { BeDependent } from '../../src/api-sdk/be/records/family'
import type { PrivacySetting } from '../../src/api-sdk/common/privacy'
import { BeneficiaryPrivacySettingType } from '../../src/api-sdk/core/enums/members'
import type { Content } from '../common/storedFile'
import { found } from '../http'
import { forbidden, type World } from '../world'
import type { Insured } from './records'
import {
  ambulatoryLimit,
  sampleCares,
  sampleDeclarations,
  sampleIllnesses,
  sampleRequests,
} from './sampleCares'
import { sampleDocuments, toDocument, type NewDocument } from './sampleDocuments'
import { samplePeople } from './samplePeople'

type Asked = string | number | null | undefined

/** A record names its person by their insurance profile, or else by their user id. */
type Owned = { insuranceProfileId: number | null } | { userId: number | null; beneficiaryId?: number | null }

const is = (id: number, asked: Asked) => String(id) === String(asked)

const concerns = (record: Owned, { user, profile }: Insured) =>
  'insuranceProfileId' in record
    ? record.insuranceProfileId === profile.id
    : (record.beneficiaryId ?? record.userId) === user.id

export function toDependent({ enrollmentId, type, startDate, user, iban, profile }: Insured): BeDependent {
  const { id, firstName, lastName, gender, birthDate, email } = user
  return {
    id: enrollmentId,
    type,
    startDate,
    user: { id, firstName, lastName, gender, birthDate, email, lastSettlementIban: iban ? { iban } : null },
    insuranceProfile: profile,
  }
}

/**
 * All that the insurer holds about Belgian members, and who may see what: `const families = world.state(beFamilies)`.
 * Areas change the lists and their records in place.
 */
export function beFamilies(world: World) {
  const people = samplePeople()
  const documents = sampleDocuments()
  const privacySettings: PrivacySetting[] = []
  let lastId = 30_000

  const byId = (userId: Asked) => people.find(({ user }) => is(user.id, userId))
  found(byId(2101)).limits.push(ambulatoryLimit())

  /** Who sent the request. */
  const me = (c: Context) => byId(world.member(c).id) ?? forbidden()

  /** Everybody on the person's policy, they too. */
  const household = ({ policy }: Insured) => people.filter((other) => other.policy === policy)

  /** Those for whom somebody claims and declares: a grown-up child does so for themselves alone. */
  const actsFor = (member: Insured) => (member.type === 'child' ? [member] : household(member))

  const hasSet = (who: Insured, type: BeneficiaryPrivacySettingType, towards: Insured) =>
    privacySettings.some(
      (setting) =>
        setting.value &&
        setting.type === type &&
        setting.userId === who.user.id &&
        setting.subjectInsuranceProfileId === towards.profile.id,
    )

  /** The household, without those who forbid it and those whom the member has hidden. */
  const seenBy = (member: Insured) =>
    household(member).filter(
      (other) =>
        !hasSet(other, BeneficiaryPrivacySettingType.ForbidsAccessToInsuranceData, member) &&
        !hasSet(member, BeneficiaryPrivacySettingType.HidesInsuranceData, other),
    )

  /** The records that the sender may see. */
  function allMine<Record extends Owned>(c: Context, records: Record[]) {
    const seen = seenBy(me(c))
    return records.filter((record) => seen.some((person) => concerns(record, person)))
  }

  /** The record of that id, which is the path's ":id" unless given. Refuses one that the sender may not see. */
  function mine<Record extends Owned & { id: number }>(
    c: Context,
    records: Record[],
    id: Asked = c.req.param('id'),
  ) {
    world.member(c)
    return allMine(c, [found(records.find((record) => is(record.id, id)))])[0] ?? forbidden()
  }

  /** It gets the next number of the person's policy. */
  function addDocument(person: Insured, content: Content, fields: Omit<NewDocument, 'userId'>) {
    const numbers = documents
      .filter((one) => household(person).some((other) => concerns(one, other)))
      .map(({ policyScopedNumber }) => policyScopedNumber ?? 0)
    const document = toDocument(++lastId, content, {
      userId: person.user.id,
      policyScopedNumber: Math.max(0, ...numbers) + 1,
      ...fields,
    })
    documents.unshift(document)
    return document
  }

  return {
    people,
    privacySettings,
    documents,
    cares: sampleCares(),
    declarations: sampleDeclarations(),
    illnesses: sampleIllnesses(),
    requests: sampleRequests(),
    /** An id that no record has. */
    nextId: () => ++lastId,
    byId,
    household,
    actsFor,
    seenBy,
    me,
    /** The sender, for a path with ":userId". */
    self: (c: Context) => byId(world.self(c).id) ?? forbidden(),
    /** The person of the sender's household with this user id, which is the path's ":userId" unless given. */
    familyUser: (c: Context, id: Asked = c.req.param('userId')) =>
      household(me(c)).find(({ user }) => is(user.id, id)) ?? forbidden(),
    allMine,
    mine,
    addDocument,
  }
}

export type Families = ReturnType<typeof beFamilies>
