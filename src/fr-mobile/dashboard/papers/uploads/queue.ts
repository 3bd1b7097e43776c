// How the queue sends a French paper, and finds one whose answer was lost.
import { isSameId, url, type Id, type Tools } from '@/api-sdk/core'
import { checkedData } from '@/api-sdk/core/cache/checks'
import { sendAndCompare } from '@/api-sdk/core/sendAndCheck'
import { FileUploadCategory } from '@/api-sdk/fr/enums/documents'
import type { AniJustificationType } from '@/api-sdk/fr/enums/portability'
import { createDocumentGroup } from '@/api-sdk/fr/insurance/documentGroups'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { readProofIds } from '@/api-sdk/fr/insurance/portability'
import { QueryKeyTag } from '@/api-sdk/fr/keys'
import { showToast } from '@/design-system'
import { localCopy } from '@/shared/common-mobile/papers/looking/localCopy'
import { haveSameContent } from '@/shared/common-mobile/papers/sending/haveSameContent'
import { createQueue } from '@/shared/common-mobile/papers/sending/queue/createQueue'
import type { Operation, Request } from '@/shared/common-mobile/papers/sending/queue/rules'
import { endingOf } from '@/shared/common-mobile/papers/sending/queue/running'
import { sendFile } from '@/shared/common-mobile/papers/sending/sendFile'
import { onSignOut } from '@/foundation/signOut'
import { translator } from '@/foundation/texts'
import type { FrTextKey } from '../../../typed'
import { dropGroupIfEmptyAction } from './emptyGroups'
import { fileOf } from './fileOf'
import {
  hasLostItsRequest,
  isClaimDocument,
  isForClaim,
  isForGroup,
  pagesOf,
  type CreatedDocument,
  type FileUpload,
  type SharedRequest,
} from './fileUploads'

const t = translator<FrTextKey>()

/** With the server's keys, since it stands in for the answer that was lost. */
interface DocumentOnFile extends CreatedDocument {
  document_group_id: number | null
  /** Whom it is filed under. */
  beneficiaries_insurance_profile_ids?: number[]
  care_events: { id: number }[]
  public_uri: string
  content_type: string | null
}

/** By the request's key. */
const groups = new Map<string, { id: Promise<Id>; hasFailed: boolean }>()
onSignOut(() => groups.clear())

/** None when no paper of the request has got as far, or when it couldn't be made. */
export const groupMadeFor = ({ key }: SharedRequest) => groups.get(key)?.id.catch(() => undefined)

/** For a new try at a request whose group couldn't be made, or went because it was empty. */
export function forgetGroup({ key }: SharedRequest, { ifFailed = false } = {}) {
  if (!ifFailed || groups.get(key)?.hasFailed) groups.delete(key)
}

/** The first paper that leaves makes the group of all. If that fails, they wait together for the next try. */
function groupFor(request: SharedRequest, isRetry: boolean, tools: Tools) {
  const known = groups.get(request.key)
  if (known && !(isRetry && known.hasFailed)) return known.id
  const group = { id: createDocumentGroup(request, tools), hasFailed: false }
  group.id.catch(() => (group.hasFailed = true))
  groups.set(request.key, group)
  return group.id
}

async function send(entry: FileUpload, { tools, api, onProgress }: Request) {
  const { fileCategory, postUrl: path, postData } = entry
  if (!path) throw new Error(`The fileUpload id ${entry.id} has no address`)
  const { fileUri, fileName, mimeType } = await fileOf(entry)
  const post = () =>
    sendFile<Partial<CreatedDocument>[] | undefined>(api, {
      path,
      file: { fileUri, fileName, mimeType, filePostDataName: fileName },
      fields: postData ?? {},
      onProgress,
    })
  // Proofs stand in other lists than the documents.
  if (fileCategory === FileUploadCategory.aniJustification) {
    const proof = (postData ?? {}) as { policy_id: Id; type?: AniJustificationType; month_date?: string }
    return sendAndCompare(post, () => readProofIds(proof.policy_id, tools, proof.type, proof.month_date))
  }
  if (fileCategory === FileUploadCategory.exemptionJustification) {
    const [, , exemptionId] = path.split('/')
    const { readExemptionProofIds } = await import('@/api-sdk/fr/insurance/exemptionJustifications')
    return sendAndCompare(post, () => readExemptionProofIds(exemptionId!, tools))
  }
  const answer = await post()
  // A proxy's page with status 200 must not cost the only copy.
  if (isClaimDocument(entry) && !answer?.[0]?.id) throw new Error('The answer names no document')
  return answer
}

async function fetchAnswers({ rawApi, userId }: Tools) {
  const documents = await rawApi.get(url<DocumentOnFile[]>`/users/${userId}/visible_insurance_documents`)
  return documents.map((document) => [document])
}

function isFiledAs(entry: FileUpload, document: DocumentOnFile) {
  const { postData } = entry
  const { type, document_group_id, care_events, beneficiaries_insurance_profile_ids: people } = document
  if (postData?.related_care_event_id) return care_events.some(({ id }) => isForClaim(entry, id))
  if (document_group_id) return isForGroup(entry, document_group_id)
  const personId = postData?.selected_beneficiary_id as Id | undefined
  const isTheirs = !personId || !people || people.some((id) => isSameId(id, personId))
  return !postData?.document_group_id && type === postData?.document_type && isTheirs
}

/** A group is made anew at each try, so the care that it was made for stands for it. */
function subjectOf(entry: FileUpload) {
  if (!isClaimDocument(entry)) return undefined
  const { postData: told } = entry
  return [
    told?.document_type,
    told?.selected_refund_request_document_category,
    told?.selected_beneficiary_id,
    told?.related_care_event_id,
    told?.selected_care_hub ?? told?.document_group_id,
  ].join(' ')
}

/** A group was made for its papers, so it goes when nothing else is in it or on its way. */
function dropGroupOf(
  { postData, request }: FileUpload,
  tools: Tools,
): Operation<FileUpload, Promise<unknown>> {
  return async (dispatch) => {
    const groupId = postData?.document_group_id
    const isGone = groupId && (await dispatch(dropGroupIfEmptyAction(String(groupId), tools)))
    if (isGone && request) forgetGroup(request)
  }
}

/** Sent alone, a paper is a request of its own. */
const withoutRequest = (postData: FileUpload['postData']) =>
  Object.fromEntries(
    Object.entries(postData ?? {}).filter(
      ([name]) => name !== 'document_group_id' && name !== 'related_care_event_id',
    ),
  )

export const queue = createQueue<FileUpload, DocumentOnFile[]>({
  filesOf: pagesOf,
  async complete(entry, tools) {
    const { request, postData, error } = entry
    const isLost = hasLostItsRequest(entry)
    if (!request) return isLost ? { postData: withoutRequest(postData) } : {}
    const former = postData?.document_group_id
    if (former && !isLost) return {}
    const key = former ? `${request.key} ${former}` : request.key
    return {
      postData: { ...postData, document_group_id: await groupFor({ ...request, key }, !!error, tools) },
    }
  },
  makeReady: fileOf,
  send,
  subjectOf,
  fetchAnswers,
  idOf: (documents) => documents[0]?.id,
  isAbout: (entry, [document]) => !!document && isFiledAs(entry, document),
  async hasContentOf(entry, [document], { rawApi }) {
    if (!document) return false
    const { fileUri } = await fileOf(entry)
    return haveSameContent(fileUri, await localCopy(rawApi, document.public_uri, document.content_type))
  },
  knownIds({ cache, userId }, entry) {
    const key = useVisibleInsuranceDocumentsQuery.getKey(userId)
    const onFile = checkedData<{ id: number; documentGroupId?: number | null }[]>(cache, key)
    // What lies in the paper's own group already is where it was meant to be.
    const others = onFile?.filter((one) => !one.documentGroupId || !isForGroup(entry, one.documentGroupId))
    return others?.map(({ id }) => id) ?? []
  },
  refusesDuplicates: true,
  // A proof for the agency or the employer, which is chosen anew. Messages have no category.
  isGoneOnFailure: (entry) => !!entry.fileCategory && !isClaimDocument(entry),
  onCutShort: () =>
    showToast({ variant: 'negative', message: t('frShared:upload.cutShort'), duration: 15_000 }),
  onFound: ({ cache }) => void cache.invalidateQueries({ queryKey: [QueryKeyTag.InsuranceApi] }),
  onReplaced: dropGroupOf,
})

export const { start: uploadFile, remove: insuranceDocumentUploadRemoveAction } = queue

/** For an attempt that no flow goes on with. */
export const abandonAttemptAction =
  (entry: FileUpload, tools: Tools): Operation<FileUpload, Promise<void>> =>
  async (dispatch) => {
    void dispatch(insuranceDocumentUploadRemoveAction(entry))
    // Its paper may be arriving in the group just now.
    await endingOf(entry)
    await dispatch(dropGroupOf(entry, tools))
  }
