import type { LocalFile } from '@/platform/files'
import {
  forCurrentUser,
  ifMissing,
  ifNone,
  mutation,
  orElse,
  orNull,
  query,
  url,
  wholeList,
  type Id,
} from '../core/endpoints'
import { toAttachment } from './attachments'

export interface ReimbursementRequestDocument {
  id: Id
  typeToDisplay?: string | null
  /** A web address, or a path of the API. */
  publicUri?: string | null
  contentType?: string | null
}

export interface ReimbursementSettlement {
  amountInvoicedInCents: number
  amountReimbursedByKivoInCents: number
  updatedAt?: string | null
}

export interface ReimbursementRequest {
  id: Id
  createdAt: string
  status: string
  /** The `name` of a specialty, such as "Optics". */
  specialty?: string | null
  dependent?: { firstName?: string | null } | null
  settlements?: ReimbursementSettlement[] | null
  doctorName?: string | null
  /** "fully_reimbursed" or "not_reimbursed". Anything else means in part. */
  reimbursementCoverage?: string | null
  noteToUser?: string | null
  documents: ReimbursementRequestDocument[]
}

export const useReimbursementRequestsQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['useReimbursementRequestsQuery', { userId }],
    get: url<ReimbursementRequest[]>`/users/${userId}/reimbursement_requests`,
    shape: [
      {
        id: 'id',
        createdAt: 'string',
        status: 'string',
        'specialty?': 'string',
        'dependent?': { 'firstName?': 'string' },
        settlements: orNull(
          wholeList({
            amountInvoicedInCents: 'number',
            amountReimbursedByKivoInCents: 'number',
            'updatedAt?': 'string',
          }),
        ),
        'doctorName?': 'string',
        'noteToUser?': 'string',
        documents: orElse(
          [{ id: 'id', 'typeToDisplay?': 'string', 'publicUri?': 'string', 'contentType?': 'string' }],
          [],
        ),
      },
    ],
  })),
)

interface NewReimbursementRequest {
  invoice?: LocalFile
  prescription?: LocalFile
  specialtyName: string
  /** The beneficiary's user id, not that of their entry in the family. */
  dependentId: Id
}

export const createReimbursementRequest = ({
  invoice,
  prescription,
  specialtyName,
  dependentId,
}: NewReimbursementRequest) => ({
  path: '/reimbursement_requests',
  fields: { specialty_name: specialtyName, dependent_id: dependentId },
  papers: [invoice, prescription].flatMap((file) => (file ? toAttachment(file) : [])),
})

const NO_ACCOUNT = { iban: null }

export const useIbanQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['useIbanQuery', { userId }],
    get: url<{ iban?: string | null }>`/users/${userId}/iban`,
    shape: ifMissing({ 'iban?': 'string' }, NO_ACCOUNT),
    saved: false,
    recover: ifNone(NO_ACCOUNT),
  })),
)

export const useAddIbanMutation = mutation({
  ifLost: 'again',
  inTurn: 'iban',
  send: ({ userId, iban }: { userId: Id | null | undefined; iban: string }, { api }) =>
    api.post(url`/users/${userId}/iban`, { iban }),
  refresh: 'all',
  waits: true,
})
