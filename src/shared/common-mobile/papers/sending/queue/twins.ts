import { haveSameContent } from '../haveSameContent'
import { isNotSent, type Attempt } from './attempts'
import type { Operation, QueueRules } from './rules'
import { endingOf, isRunning, type Ending } from './running'

type Rules<Entry extends Attempt> = Pick<
  QueueRules<Entry, never>,
  'subjectOf' | 'filesOf' | 'refusesDuplicates'
>

/** The same papers alone make no second try: one sheet can be about two people, or two treatments. */
async function areSame<Entry extends Attempt>(rules: Rules<Entry>, one: Entry, other: Entry) {
  const subject = rules.subjectOf(one)
  if (subject === undefined || subject !== rules.subjectOf(other)) return false
  const [papers, others] = [rules.filesOf(one), rules.filesOf(other)]
  if (papers.length !== others.length) return false
  for (const [index, { fileUri }] of papers.entries())
    if (!(await haveSameContent(fileUri, others[index]!.fileUri))) return false
  return true
}

/** The attempt that a new one repeats: it has failed, or is still under way and comes to this ending. */
export interface Twin<Entry> {
  twin?: Entry
  ending?: Promise<Ending>
}

export const findTwin =
  <Entry extends Attempt>(rules: Rules<Entry>, entry: Entry): Operation<Entry, Promise<Twin<Entry>>> =>
  async (_, getState) => {
    for (const twin of getState().fileUploads) {
      const ending = isRunning(twin) ? endingOf(twin) : undefined
      // A server that refuses duplicates tells the two apart itself.
      const mayRepeat = ending ? !rules.refusesDuplicates : isNotSent(twin)
      if (mayRepeat && (await areSame(rules, entry, twin))) return { twin, ending }
    }
    return {}
  }
