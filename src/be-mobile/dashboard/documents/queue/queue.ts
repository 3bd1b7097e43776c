// How the queue makes Belgium's requests, and finds one whose answer was lost.
import { REIMBURSEMENT_REQUESTS_KEY } from '@/api-sdk/be/reimbursementRequests'
import { useUserDocumentsQuery } from '@/api-sdk/be/documents'
import { DECLARATIONS_KEY } from '@/api-sdk/be/keys'
import type { HospitalizationDeclaration } from '@/api-sdk/be/records/hospitalization'
import { isMedicalDocument, userDocumentShape, type UserDocument } from '@/api-sdk/be/records/document'
import { fitShape, isSameId, url, type Id, type Tools } from '@/api-sdk/core'
import { checkedData } from '@/api-sdk/core/cache/checks'
import type { LocalFile } from '@/platform/files'
import { localCopy } from '@/shared/common-mobile/papers/looking/localCopy'
import { haveSameContent } from '@/shared/common-mobile/papers/sending/haveSameContent'
import { createQueue } from '@/shared/common-mobile/papers/sending/queue/createQueue'
import type { HeldRequest } from '@/shared/common-mobile/papers/sending/queue/heldRequest'
import { requestRules } from '@/shared/common-mobile/papers/sending/queue/requests'
import type { Request } from '@/shared/common-mobile/papers/sending/queue/rules'
import type { RequestQueue } from '@/shared/common-mobile/papers/sending/queue/useRequests'
import { parseMimeType } from '@/foundation/files'

/** What the server tells of a request that it holds. Each kind has some of the fields. */
export interface Made {
  id: number
  beneficiaryId?: number | null
  requestType?: string
  plannedAt?: string | null
  userId?: number | null
  type?: string
  contentType?: string | null
}

const lists = {
  /** The papers of a claim come on file with it, and tell it from the person's others. */
  async claim(tools: Tools): Promise<Made[]> {
    const { api, userId } = tools
    const claims = api.get(url<Made[]>`/users/${userId}/reimbursement_request`)
    return (await Promise.all([claims, lists.document(tools)])).flat()
  },
  stay: ({ api }: Tools) => api.get(url<Made[]>`/journal/hospitalization_declarations`),
  document: ({ api }: Tools) => api.get(url<Made[]>`/user_documents`),
}
type Kind = keyof typeof lists

/** Messages to support wait in the same list. */
export const isBelgian = ({ kind }: HeldRequest) => kind in lists

/** The name under which a file is sent. */
export const toPart = (name: string, { fileUri, mimeType }: LocalFile) => ({
  fileUri,
  mimeType: mimeType || parseMimeType(fileUri),
  fileName: name,
  filePostDataName: name,
})

async function send(entry: HeldRequest, request: Request) {
  const { kind, path, fields } = entry
  // A declared stay has no papers, and nothing is read from its answer.
  if (kind === 'stay') return { ...(await request.api.post<object>(path, fields)) }
  const answer = (await requestRules.send(entry, request)) as Made & { reimbursementRequest?: Made }
  const made = kind === 'claim' ? answer.reimbursementRequest : answer
  // A proxy's page with status 200 must not cost the only copies.
  if (!made?.id) throw new Error('The answer names no request')
  return made
}

/** What the server tells of a declared stay in words: for whom and where. */
export const subjectOfStay = (firstName: string | null | undefined, hospital: string | null | undefined) =>
  `${firstName}, ${hospital}`

function isAbout({ kind, fields }: HeldRequest, { beneficiaryId, requestType, plannedAt, userId }: Made) {
  const personId = fields.beneficiary_id as Id
  // The list of claims may leave the person out.
  if (kind === 'claim')
    return requestType === fields.request_type && isSameId(personId, beneficiaryId ?? personId)
  if (kind === 'stay') return !!plannedAt?.startsWith(String(fields.planned_date))
  return isSameId(personId, userId)
}

async function isSameStay({ subject, fields }: HeldRequest, { id }: Made, { api }: Tools) {
  const stay = await api.get(url<HospitalizationDeclaration>`/hospitalization_declarations/${id}`)
  return (
    subject === subjectOfStay(stay.beneficiaryFirstName, stay.hospitalName) &&
    stay.description === fields.description &&
    stay.type === fields.hospitalization_declaration_type &&
    (stay.accidentCircumstance ?? undefined) === fields.accident_circumstance &&
    stay.roomType === fields.room_type
  )
}

async function copyOf({ id, type, contentType }: Made, { api, rawApi }: Tools) {
  const folder = isMedicalDocument(type) ? 'medical_documents' : 'insurance_documents'
  const address = await api.get(url<string>`/${folder}/${id}/public_uri`)
  return localCopy(rawApi, address, contentType)
}

async function hasContentOf(entry: HeldRequest, made: Made, tools: Tools, fresh: Made[]) {
  if (entry.kind === 'stay') return isSameStay(entry, made, tools)
  // Without a paper of its own, a claim looks like any other of that person.
  if (!entry.papers.length) return false
  const isTheirPaper = ({ requestType, userId }: Made) =>
    !requestType && isSameId(userId, entry.fields.beneficiary_id as Id)
  const onFile = entry.kind === 'claim' ? fresh.filter(isTheirPaper) : [made]
  const copies = await Promise.all(onFile.map((one) => copyOf(one, tools)))
  for (const { fileUri } of entry.papers) {
    const areSame = await Promise.all(copies.map((copy) => haveSameContent(fileUri, copy)))
    if (!areSame.includes(true)) return false
  }
  return true
}

/** A new document shows at once, and the server's lists follow. */
function refreshLists({ cache }: Tools, made?: Made) {
  const documentsKey = useUserDocumentsQuery.getKey()
  const others = checkedData<UserDocument[]>(cache, documentsKey)?.filter(({ id }) => !isSameId(id, made?.id))
  const fit = made && fitShape(made, userDocumentShape)
  if (others && fit?.fits) cache.setQueryData(documentsKey, [fit.value, ...others])
  for (const queryKey of [documentsKey, REIMBURSEMENT_REQUESTS_KEY, DECLARATIONS_KEY])
    void cache.invalidateQueries({ queryKey })
}

const queue = createQueue<HeldRequest, Made>({
  ...requestRules,
  send,
  fetchAnswers: (tools, kind) => lists[kind as Kind](tools),
  // A claim and one of its papers can share a number.
  idOf: ({ id, requestType }) => (requestType ? `claim ${id}` : id),
  isAbout,
  hasContentOf,
  // A stay is told with all that was declared, so none is taken for another: it leaves also while their list fails.
  knownIds: ({ cache }, { kind }) =>
    kind === 'stay' ? (checkedData<Made[]>(cache, DECLARATIONS_KEY)?.map(({ id }) => id) ?? []) : undefined,
  onFound: (tools) => refreshLists(tools),
})

export const requestQueue: RequestQueue = {
  ...queue,
  onSent: (tools, answer) => refreshLists(tools, answer as Made),
}
