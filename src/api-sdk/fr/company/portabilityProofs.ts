// An administrator sends the proofs that keep a former employee covered: only their web pages do so.
import type { NamedFile } from '@/platform/files'
import { createForm, mutation, type Id } from '../../core'
import { toParts } from '../../core/http/files'
import type { AniJustificationType } from '../enums/portability'

interface Proofs {
  files: NamedFile[]
  /** The former employee's. */
  policyId: Id
  /** A day of the month that they prove. */
  month: string
  type: AniJustificationType
}

export const useUploadAniDocumentMutation = mutation({
  ifLost: 'unknown',
  send: async ({ files, policyId, month, type }: Proofs, { api }) =>
    api.post(
      '/ani_justifications',
      await createForm([...toParts(files), { policy_id: policyId, month_date: month.slice(0, 7), type }]),
    ),
  refresh: 'all',
  waits: true,
})
