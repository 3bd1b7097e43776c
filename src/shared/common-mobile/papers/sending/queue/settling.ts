// A request may have arrived although its answer didn't. Only the server can tell.
import { isApiError, isSameId, NetworkError, type Id, type RequestError, type Tools } from '@/api-sdk/core'
import { removeCopy } from '../copies'
import { isDuplicate } from '../duplicate'
import { isNotSent, isRefused, steps, type Attempt } from './attempts'
import type { Operation, QueueRules } from './rules'
import { isRunning } from './running'
import { isFormOpen } from './useFormSlot'

export function createSettling<Entry extends Attempt, Answer>(rules: QueueRules<Entry, Answer>) {
  const kindOf = (entry: Entry) => rules.kindOf?.(entry) ?? ''
  const idOf = (answer: Answer) => String(rules.idOf(answer))

  /**
   * Nothing when the server fails at this question alone, which must not hold up a request for ever. Fails while the
   * server is out of reach: then nothing should leave either.
   */
  const fetchAnswers = (entry: Entry, tools: Tools) =>
    rules.fetchAnswers(tools, kindOf(entry)).catch((error: unknown) => {
      if (isApiError(error) && error.status <= 500) return undefined
      throw error
    })

  /** What has come since the attempt's first request, and isn't the answer to another. */
  const freshFor =
    (entry: Entry, answers: Answer[] = []): Operation<Entry, Answer[]> =>
    (_, getState) => {
      // Its first request never left, so nothing can have come from it.
      if (!entry.earlierIds) return []
      const others = getState().fileUploads.filter(
        (one) => one.response && one.id !== entry.id && kindOf(one) === kindOf(entry),
      )
      const taken = [...entry.earlierIds.map(String), ...others.map((one) => idOf(one.response as Answer))]
      const ids = new Set(taken)
      return answers.filter((answer) => !ids.has(idOf(answer)))
    }

  /** A paper that the server can't give back proves nothing. */
  const isOwn = async (entry: Entry, answer: Answer, tools: Tools, fresh: Answer[]) =>
    rules.isAbout(entry, answer) &&
    rules.hasContentOf(entry, answer, tools, fresh).catch((error: unknown) => {
      if (isApiError(error)) return false
      throw error
    })

  /** What the attempt has made. A record that another attempt may have made as well settles neither. */
  const findOwn =
    (
      entry: Entry,
      answers: Answer[] | undefined,
      tools: Tools,
    ): Operation<Entry, Promise<Answer | undefined>> =>
    async (dispatch, getState) => {
      const fresh = dispatch(freshFor(entry, answers))
      const isRival = (other: Entry) =>
        other.id !== entry.id && !other.response && !isRefused(other) && kindOf(other) === kindOf(entry)
      for (const answer of fresh) {
        if (!(await isOwn(entry, answer, tools, fresh))) continue
        const rivals = getState().fileUploads.filter(isRival)
        const claims = rivals.map(async (other) => {
          const freshForOther = dispatch(freshFor(other, answers))
          return freshForOther.includes(answer) && isOwn(other, answer, tools, freshForOther)
        })
        if (!(await Promise.all(claims)).some(Boolean)) return answer
      }
      return undefined
    }

  /** What the attempt's earlier request has made. Fails while the server can't say: sent again, it could arrive twice. */
  const findArrival =
    (entry: Entry, tools: Tools): Operation<Entry, Promise<Answer | undefined>> =>
    async (dispatch) => {
      const answers = await fetchAnswers(entry, tools)
      // Not the list's own error: a refusal to list is none of the request.
      if (!answers) throw new NetworkError()
      return dispatch(findOwn(entry, answers, tools))
    }

  /**
   * What a request has made that seems to have failed. A duplicate may be the attempt's own: a connection that is
   * reset after the last byte gets its request repeated. Fails when the server can't be asked about one.
   */
  const findAfterFailure =
    (entry: Entry, error: RequestError, tools: Tools): Operation<Entry, Promise<Answer | undefined>> =>
    async (dispatch) => {
      if (isDuplicate(error)) {
        const isDuplicated = (id: Id) => isSameId(id, error.document_id)
        if (entry.earlierIds?.some(isDuplicated)) return undefined
        const fresh = dispatch(freshFor(entry, await rules.fetchAnswers(tools, kindOf(entry))))
        return fresh.find((answer) => isDuplicated(idOf(answer)) && rules.isAbout(entry, answer))
      }
      if (isRefused({ error })) return undefined
      return dispatch(findArrival(entry, tools)).catch(() => undefined)
    }

  /** Turns each attempt that shows as not sent, but that the server holds, into a sent one. It sends nothing. */
  const settle =
    (tools: Tools): Operation<Entry, Promise<void>> =>
    async (dispatch, getState) => {
      const isOpen = (entry?: Entry) =>
        !!entry && isNotSent(entry) && !isRefused(entry) && !isRunning(entry) && !isFormOpen(entry)
      const entries = getState().fileUploads.filter(
        (entry) => rules.subjectOf(entry) !== undefined && isOpen(entry),
      )
      if (!entries.length) return

      // Without an answer they stay as not sent, which a retry or the next check puts right.
      const lists = new Map<string, ReturnType<typeof fetchAnswers>>()
      for (const entry of entries) {
        const { id } = entry
        const answers = lists.get(kindOf(entry)) ?? fetchAnswers(entry, tools)
        lists.set(kindOf(entry), answers)
        const all = await answers.catch(() => undefined)
        const answer = await dispatch(findOwn(entry, all, tools)).catch(() => undefined)
        if (tools.hasSessionEnded()) return
        const current = getState().fileUploads.find((one) => one.id === id)
        if (!isOpen(current)) continue
        if (answer) {
          dispatch(steps.succeed({ id, response: answer }))
          rules.onFound?.(tools)
          await Promise.all(rules.filesOf(entry).map(({ fileUri }) => removeCopy(fileUri)))
        } else if (current?.triedAt === entry.triedAt) {
          // What can't be compared, or may be another attempt's, may still be its own.
          const isMissing = all && !dispatch(freshFor(entry, all)).some((one) => rules.isAbout(entry, one))
          dispatch(steps.endDoubt({ id, isMissing }))
        }
      }
    }

  return { fetchAnswers, findArrival, findAfterFailure, settle }
}
