// A company declares an employee's work stoppage to the provident cover, and follows it: only administrators' web
// pages do so.
import { Logger } from '@/foundation/logger'
import type { NamedFile } from '@/platform/files'
import {
  convertObjectKeysToSnakeCase,
  mutation,
  query,
  url,
  useApiSdk,
  type Id,
  type RequestError,
} from '../../core'
import { PrevoyanceDocumentType } from '../enums/prevoyance'
import { declareEvent, eventsQuery, uploadPrevoyanceDocuments } from './prevoyanceEvents'

export const useWorkStoppageQuery = query((workStoppageId: Id) => ({
  key: ['internalizedWorkStoppage', { workStoppageId }],
  get: url`/admin/work_stoppages/${workStoppageId}`,
}))

/** Those of all the companies in one list. */
export const useWorkStoppagesQuery = eventsQuery('internalizedWorkStoppages', 'work_stoppages')

interface Refreshing {
  /** False when another write follows, which refreshes everything itself. */
  invalidateQueries?: boolean
}

const refresh = ({ invalidateQueries }: Refreshing) => (invalidateQueries === false ? [] : [[]])

/** The switch isn't for the server. */
const withoutSwitch = <Fields extends Refreshing>(fields: Fields) => ({
  ...fields,
  invalidateQueries: undefined,
})

interface Period {
  startDate: string
  endDate: string
  therapeuticPartTimePercentage?: number | null
}

interface Declaration extends Period {
  companyId: Id
  reason: string
  employmentContractStartDate: string
  /** The employee's social-security number. */
  ssn: string
  birthDate: string
  professionalCategory: string
}

export const useCreateWorkStoppageMutation = mutation({
  ifLost: 'settled',
  send: (workStoppage: Declaration & { employeeId: Id } & Refreshing, tools) =>
    declareEvent('work_stoppages', withoutSwitch(workStoppage), tools),
  refresh,
  waits: true,
})

interface Extension extends Period, Refreshing {
  previousWorkStoppageId: Id
  extensionType: string
}

export const useExtendWorkStoppageMutation = mutation({
  ifLost: 'unknown',
  send: ({ previousWorkStoppageId, ...extension }: Extension, { api }) =>
    api.post(
      url`/admin/work_stoppages/${previousWorkStoppageId}/extend`,
      convertObjectKeysToSnakeCase(withoutSwitch(extension)),
    ),
  refresh,
  waits: true,
})

export const useCancelWorkStoppageMutation = mutation({
  ifLost: 'unknown',
  send: ({ workStoppageId }: { workStoppageId: Id }, { api }) =>
    api.post(url`/admin/work_stoppages/${workStoppageId}/cancel`),
  refresh: 'all',
  waits: true,
})

export const useUpdateWorkStoppageRelapseMutation = mutation({
  ifLost: 'again',
  send: ({ id, isNotRelapse }: { id: Id; isNotRelapse: boolean }, { api }) =>
    api.post(url`/admin/work_stoppages/${id}/update_is_not_relapse`, { is_not_relapse: isNotRelapse }),
  refresh: 'all',
  waits: true,
})

interface WorkRestart {
  workStoppageId: Id
  workRestartStatus: string
  workRestartDate?: string | null
}

export const useUpdateWorkStoppageWorkRestartInfoMutation = mutation({
  ifLost: 'again',
  send: ({ workStoppageId, workRestartStatus, workRestartDate }: WorkRestart, { api }) =>
    api.patch(url`/admin/work_stoppages/${workStoppageId}/work_restart`, {
      work_restart_status: workRestartStatus,
      work_restart_date: workRestartDate,
    }),
  refresh: 'all',
  waits: true,
})

interface Documents extends Refreshing {
  workStoppageId: Id
  documentType?: PrevoyanceDocumentType
  files: NamedFile[]
}

export const useUploadWorkStoppageDocumentsMutation = mutation({
  ifLost: 'settled',
  send: ({ workStoppageId, documentType, files }: Documents, tools) =>
    uploadPrevoyanceDocuments(tools, 'work_stoppages', workStoppageId, files, documentType),
  refresh,
  waits: true,
})

interface NewWorkStoppage {
  data: Declaration & { employee: { userId: Id }; files: NamedFile[] }
  /** Also called when only the documents have failed: they can be sent again for this id. */
  onWorkStoppageCreation: (id: Id) => void
  onError: (message: string, code?: number) => void
}

function warn(failure: string, error: unknown) {
  const message = `${failure}: ${(error as RequestError).message}`
  Logger.warn(message)
  return message
}

/** Declares a work stoppage, then sends what justifies it. It tells a failure to `onError`, and never throws. */
export function useCreateWorkStoppage() {
  const { queryClient } = useApiSdk()
  const { mutateAsync: create } = useCreateWorkStoppageMutation()
  const { mutateAsync: upload } = useUploadWorkStoppageDocumentsMutation()

  return async ({ data, onWorkStoppageCreation, onError }: NewWorkStoppage) => {
    const { employee, files, ...declaration } = data

    let id: Id
    try {
      id = (await create({ ...declaration, employeeId: employee.userId, invalidateQueries: false })).id
    } catch (error) {
      // The list tells whether it has arrived all the same.
      void queryClient.invalidateQueries()
      onError(warn('Cannot create work stoppage', error), (error as RequestError).kivocode)
      return
    }
    if (files.length) {
      const documentType = PrevoyanceDocumentType.WorkStoppageJustificationDocument
      await upload({ workStoppageId: id, documentType, files }).catch((error: unknown) =>
        onError(warn('Cannot upload document', error)),
      )
    } else void queryClient.invalidateQueries()
    onWorkStoppageCreation(id)
  }
}
