// An administrator invites many employees by a file that lists them: only their web pages do so.
import type { NamedFile } from '@/platform/files'
import { createForm, isRefusal, mutation, type Id } from '../../core'
import { toParts } from '../../core/http/files'

interface BulkInvitation {
  bulkInviteFiles: NamedFile[]
  /** Whether `entityId` is that of an account, which holds several companies, or of one company. */
  isAccount: boolean
  entityId: Id
}

export const useUploadBulkInviteFileMutation = mutation({
  ifLost: 'unknown',
  send: async ({ bulkInviteFiles, isAccount, entityId }: BulkInvitation, { api }) =>
    api.post(
      '/employee_bulk_import/admin_upload_and_process_bulk_invite_file',
      await createForm([
        ...toParts(bulkInviteFiles),
        { [isAccount ? 'account_id' : 'company_id']: entityId },
      ]),
    ),
  refresh: (_invitation, _tools, error) => (isRefusal(error) ? [] : [[]]),
})
