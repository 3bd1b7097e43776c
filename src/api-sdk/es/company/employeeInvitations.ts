// Administrators' web pages invite a company's employees here, one by one or hundreds at once.
import { useMutation, type UseMutationOptions } from '@tanstack/react-query'
import { useState } from 'react'
import { Logger } from '@/foundation/logger'
import { mutation, url, useApiSdk, type CamelCaseApi, type Id, type RequestError } from '../../core'
import { sendBy } from '../../core/mutation'
import { createTools } from '../../core/tools'
import { refreshingWrite } from './refreshingWrite'

interface Invitation {
  email: string
  /** The reference under which the company's payroll knows the employee. */
  payrollId?: string
}

interface Invitations {
  companyId: Id
  /** Of the mails. */
  lang: string
  startDate: string
  invitations: Invitation[]
}

/** What became of each address. */
interface InvitationResult {
  alreadyInvitedEmails: string[]
  invitedEmails: string[]
  errorEmails: string[]
}

const invite = ({ companyId, lang, startDate, invitations }: Invitations, api: CamelCaseApi) =>
  api.post(url<InvitationResult>`/companies/${companyId}/employee_onboardings`, {
    lang,
    start_date: startDate,
    invitations: invitations.map(({ email, payrollId }) => ({ email, payroll_id: payrollId })),
  })

export const useSendInvitationsMutation = mutation({
  ifLost: 'again',
  send: (invitations: Invitations, { api }) => invite(invitations, api),
  refresh: 'all',
  yields: true,
})

/** The server takes no more in one request. */
const BATCH_SIZE = 50

/**
 * Any number of invitations, in one request after the other. The first that fails is the last: what was sent before
 * stays sent. The result also tells how far it is.
 */
export function useSendBatchedInvitationsMutation(
  options?: Omit<UseMutationOptions<InvitationResult, RequestError, Invitations>, 'mutationFn'>,
) {
  const sdk = useApiSdk()
  const [progress, setProgress] = useState({
    /** In milliseconds. */
    estimatedRemainingTime: 0,
    processedEmailsCount: 0,
    isBatched: false,
  })

  async function sendAll({ invitations, ...common }: Invitations) {
    const { api, cache, hasSessionEnded } = createTools(sdk)
    const count = Math.ceil(invitations.length / BATCH_SIZE)
    const start = Date.now()
    const result: InvitationResult = { alreadyInvitedEmails: [], invitedEmails: [], errorEmails: [] }
    setProgress((before) => ({ ...before, processedEmailsCount: 0, isBatched: count > 1 }))

    for (let call = 1; call <= count; call++) {
      const batch = invitations.slice((call - 1) * BATCH_SIZE, call * BATCH_SIZE)
      try {
        const answer = await sendBy('again', () => invite({ ...common, invitations: batch }, api))
        result.alreadyInvitedEmails.push(...answer.alreadyInvitedEmails)
        result.invitedEmails.push(...answer.invitedEmails)
        result.errorEmails.push(...answer.errorEmails)
        if (answer.errorEmails.length)
          Logger.error('Employee invite: some emails could not be used to invite employees')
      } catch (error) {
        Logger.error(`Employee invite: batch call ${call} out of ${count} failed`, { error })
        throw error
      } finally {
        if (!hasSessionEnded()) void cache.invalidateQueries()
      }
      setProgress((before) => ({
        ...before,
        processedEmailsCount: before.processedEmailsCount + batch.length,
        estimatedRemainingTime: ((Date.now() - start) / call) * (count - call),
      }))
    }
    return result
  }

  return { ...useMutation({ mutationFn: sendAll, ...options }), ...progress }
}

export const useCancelEmployeeInvitationMutation = refreshingWrite(
  'unknown',
  ({ employeeOnboardingId }: { employeeOnboardingId: Id }, { api }) =>
    api.patch(url`/employee_onboardings/cancel/${employeeOnboardingId}`),
)

/** The table in which a company lists whom it enrols by itself. Resolves to the address of the saved file. */
export const useDownloadAutoEnrollmentCSVTemplateMutation = refreshingWrite('again', (_: void, { rawApi }) =>
  rawApi.fileDownload('/companies/auto-enrollment-template'),
)
