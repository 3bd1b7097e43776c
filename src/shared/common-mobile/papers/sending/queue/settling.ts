// A request may have arrived although its answer didn't. Only the server can tell.
import type { RequestError, Tools } from '@/api-sdk/core'
import { removeCopy } from '../copies'
import { isDuplicate } from '../duplicate'
import { isNotSent, steps, type Attempt } from './attempts'
import type { Operation, QueueRules } from './rules'
import { isRunning } from './running'
import { isFormOpen } from './useFormSlot'

const isRefusal = (error: Attempt['error']) => !!error?.status && error.status < 500

export function createSettling<Entry extends Attempt, Answer>(rules: QueueRules<Entry, Answer>) {
  const kindOf = (entry: Entry) => rules.kindOf?.(entry) ?? ''
  const fetchAnswers = (entry: Entry, tools: Tools) => rules.fetchAnswers(tools, kindOf(entry))

  /** What an attempt may have made: new answers about its subject, for which no other attempt stands. */
  const suspectsOf =
    (entry: Entry, answers: Answer[]): Operation<Entry, Answer[]> =>
    (_, getState) => {
      // Its first request never left, so nothing can have come from it.
      if (!entry.earlierIds) return []
      const others = getState().fileUploads.filter(
        (one) => one.response && one.id !== entry.id && kindOf(one) === kindOf(entry),
      )
      const taken = [...entry.earlierIds, ...others.map((one) => rules.idOf(one.response as Answer))]
      const ids = new Set(taken.map(String))
      return answers.filter((answer) => !ids.has(String(rules.idOf(answer))) && rules.isAbout(entry, answer))
    }

  /** Where contents can be compared they decide: of two papers for one claim, the wrong one must not lose its copy. */
  async function findOwn(entry: Entry, suspects: Answer[], tools: Tools) {
    if (!rules.hasContentOf) return suspects[0]
    for (const answer of suspects) if (await rules.hasContentOf(entry, answer, tools)) return answer
    return undefined
  }

  /** What the attempt's earlier request has made. Fails when the server can't be asked. */
  const findArrival =
    (entry: Entry, tools: Tools): Operation<Entry, Promise<Answer | undefined>> =>
    async (dispatch) =>
      findOwn(entry, dispatch(suspectsOf(entry, await fetchAnswers(entry, tools))), tools)

  /**
   * What a request has made that seems to have failed. A duplicate may be the attempt's own: a connection that is
   * reset after the last byte gets its request repeated. Fails when the server can't be asked about one.
   */
  const findAfterFailure =
    (entry: Entry, error: RequestError, tools: Tools): Operation<Entry, Promise<Answer | undefined>> =>
    async (dispatch) => {
      if (isDuplicate(error)) {
        if (entry.earlierIds?.includes(error.document_id)) return undefined
        const suspects = dispatch(suspectsOf(entry, await fetchAnswers(entry, tools)))
        return suspects.find((answer) => rules.idOf(answer) === error.document_id)
      }
      if (isRefusal(error)) return undefined
      return dispatch(findArrival(entry, tools)).catch(() => undefined)
    }

  /** Turns each attempt that shows as not sent, but that the server holds, into a sent one. It sends nothing. */
  const settle =
    (tools: Tools): Operation<Entry, Promise<void>> =>
    async (dispatch, getState) => {
      const isOpen = (entry?: Entry) =>
        !!entry && isNotSent(entry) && !isRefusal(entry.error) && !isRunning(entry) && !isFormOpen(entry)
      const entries = getState().fileUploads.filter(
        (entry) => rules.subjectOf(entry) !== undefined && isOpen(entry),
      )
      if (!entries.length) return

      // Without an answer they stay as not sent, which a retry or the next check puts right.
      const lists = new Map<string, Promise<Answer[]>>()
      for (const entry of entries) {
        const { id } = entry
        const answers = lists.get(kindOf(entry)) ?? fetchAnswers(entry, tools)
        lists.set(kindOf(entry), answers)
        const answer = await answers
          .then((all) => findOwn(entry, dispatch(suspectsOf(entry, all)), tools))
          .catch(() => undefined)
        if (tools.hasSessionEnded()) return
        if (answer && isOpen(getState().fileUploads.find((one) => one.id === id))) {
          dispatch(steps.succeed({ id, response: answer }))
          rules.onFound?.(tools)
          await Promise.all(rules.filesOf(entry).map(({ fileUri }) => removeCopy(fileUri)))
        } else dispatch(steps.endDoubt({ id }))
      }
    }

  return { fetchAnswers, findArrival, findAfterFailure, settle }
}
