import { convertObjectKeysToSnakeCase } from '../../core/caseConversion'
import { forCurrentUser, mutation, query, url, type Id } from '../../core/endpoints'

interface OverlappingCoverage {
  currentUserId: Id
  /** The care context, as JSON text. */
  context: string
  oldestEmploymentId: Id
  newestEmploymentId: Id
}

export const useGetHelpWithOverlappingCoverageMutation = mutation({
  ifLost: 'unknown',
  send: ({ currentUserId, ...body }: OverlappingCoverage, { api }) =>
    api.post(url`/users/${currentUserId}/ask_help_with_coverage`, convertObjectKeysToSnakeCase(body)),
  refresh: 'all',
  waits: true,
})

/** Whether support has more messages than it can answer in its usual time. */
export const useOverloadMessageStatusQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['intercom-config', { userId }, 'messageStatus'],
    get: url<{ isActive: boolean; message: string | null }>`/intercom_configs/overload_message_status`,
    shape: { isActive: 'boolean', 'message?': 'string' },
  })),
)

/** How support takes messages: "enabled" with the chat, "disabled" without it, "async_only" by the form alone. */
export const useSyncStatusQuery = query(() => ({
  key: ['intercom-config', 'syncStatus'],
  get: url<{ syncStatus: string }>`/intercom_configs/sync_status`,
  shape: { syncStatus: 'string' },
  saved: false,
}))

/** Whether somebody is there to answer the live chat. An answer from the last start would say nothing of now. */
export const useIsOfficeOpenQuery = query(() => ({
  key: ['help-center-is-office-open'],
  get: url<{ isOfficeOpen: boolean }>`/help_center/is_office_open`,
  shape: { isOfficeOpen: 'boolean' },
  pick: ({ isOfficeOpen }: { isOfficeOpen: boolean }) => isOfficeOpen,
  saved: false,
  own: { staleTime: 30_000 },
}))
