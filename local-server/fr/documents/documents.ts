import type { Context } from 'hono'
import type { InsuranceDocumentDetailedStatus } from '../../../src/api-sdk/fr/enums/documents'
import type { ReprocessRequest } from '../../../src/api-sdk/fr/insurance/documents'
import type { Quote } from '../../../src/api-sdk/fr/insurance/quotes'
import type {
  InsuranceDocumentGroup,
  InsuranceDocumentPublic,
} from '../../../src/api-sdk/fr/records/document'
import { StoredFile, type Content } from '../../common/storedFile'
import { found } from '../../http'
import { forbidden, type World } from '../../world'
import { frClaims } from '../claims/claims'
import { frMembers, type Insured } from '../members'
import { frFiles } from './files'

/** `owner` is the insurance profile of the sender. */
export interface Document {
  record: Omit<InsuranceDocumentPublic, 'careEvents' | 'isTerminal' | 'canDelete'>
  owner: number
  policyId: number | undefined
  file: StoredFile
  /** Newest first. */
  reprocessRequests: ReprocessRequest[]
}

export interface Group {
  record: Omit<InsuranceDocumentGroup, 'documents' | 'careEvents'>
  owner: number
}

export type NewDocument = Pick<Document['record'], 'type'> & Partial<Document['record']>

const isUntouched = (status: InsuranceDocumentDetailedStatus) =>
  ['document_received', 'document_under_review', 'quote_under_review'].includes(status)
const isTerminal = (status: InsuranceDocumentDetailedStatus) =>
  /^(refunded|rejected_|no_payment_needed_|fraud_confirmed|quote_not_refunded)|_(validated|processed)$/.test(
    status,
  )

/** The papers that French members have sent: `const documents = world.state(frDocuments)`. */
export function frDocuments(world: World) {
  const members = world.state(frMembers)
  const claims = world.state(frClaims)
  const files = world.state(frFiles)
  const all = new Map<number, Document>()
  const groups = new Map<number, Group>()
  const lastNumbers = new Map<number | undefined, number>()
  let lastId = 20_000

  function addFile(name: string | number, content: Content, owner: number) {
    const file = new StoredFile(content)
    files.set(file.uri(name), { file, owner })
    return file
  }

  function add({ user, profile }: Insured, content: Content, { id = ++lastId, ...fields }: NewDocument) {
    const file = addFile(id, content, profile.id)
    const policyId = profile.currentPolicy?.id
    const policyScopedId = (lastNumbers.get(policyId) ?? 0) + 1
    lastNumbers.set(policyId, policyScopedId)
    const key = (size: number) => (file.hasThumbnail ? `${id}-${size}` : null)
    const record: Document['record'] = {
      id,
      policyScopedId,
      displayableType: null,
      status: 'document_received',
      createdAt: new Date().toISOString(),
      firstName: user.firstName,
      beneficiariesInsuranceProfileIds: [profile.id],
      contentType: file.contentType,
      publicUri: file.uri(id),
      thumbnailKeys: { large1600: key(1600), medium720: key(720), small240: key(240) },
      documentGroupId: null,
      rejectionReason: null,
      quoteInfoItems: [],
      quotesCoverageComputationResultGroups: [],
      ...fields,
    }
    const document: Document = { record, owner: profile.id, policyId, file, reprocessRequests: [] }
    all.set(id, document)
    return document
  }

  function addGroup(
    { profile }: Insured,
    fields: Pick<Group['record'], 'title' | 'emoji'> & Partial<Group['record']>,
  ) {
    const record = { id: ++lastId, context: null, createdAt: new Date().toISOString(), ...fields }
    groups.set(record.id, { record, owner: profile.id })
    return record.id
  }

  const toPublic = ({ record }: Document): InsuranceDocumentPublic => ({
    ...record,
    isTerminal: isTerminal(record.status),
    canDelete: isUntouched(record.status) || record.status.startsWith('rejected_'),
    careEvents: claims.all.filter((event) => event.relatedInsuranceDocumentIds.includes(record.id)),
  })

  function toPublicGroup({ record }: Group): InsuranceDocumentGroup {
    const documents = [...all.values()]
      .filter((one) => one.record.documentGroupId === record.id)
      .map(toPublic)
    return {
      ...record,
      documents,
      careEvents: [...new Set(documents.flatMap(({ careEvents }) => careEvents))],
    }
  }

  /** The record of that id, unless the sender may not see its owner's cares. */
  function mine<Owned extends { owner: number }>(c: Context, records: Map<number, Owned>, id: unknown) {
    world.member(c)
    const record = found(records.get(Number(id)))
    claims.mustSee(c, record.owner)
    return record
  }

  /** Newest first. */
  function allMine<Owned extends Document | Group>(c: Context, records: Map<number, Owned>) {
    const seen = claims.profilesSeenBy(members.me(c))
    return [...records.values()]
      .filter(({ owner }) => seen.includes(owner))
      .sort((a, b) => b.record.createdAt.localeCompare(a.record.createdAt))
  }

  const sender = (c: Context) => members.familyProfile(c, members.me(c).profile?.id ?? forbidden())

  /** By the id of their computation group. */
  const quotes = new Map<number, { quotes: Quote[]; owner: number }>()
  return { all, groups, quotes, add, addFile, addGroup, toPublic, toPublicGroup, mine, allMine, sender }
}
