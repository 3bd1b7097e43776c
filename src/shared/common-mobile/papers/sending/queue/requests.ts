import { checkFile } from '../checkFile'
import { copyAllForUpload } from '../copies'
import { sendFiles } from '../sendFile'
import { newAttempt } from './attempts'
import type { HeldRequest } from './heldRequest'
import type { QueueRules } from './rules'

export type NewRequest = Pick<
  HeldRequest,
  'kind' | 'subject' | 'path' | 'fields' | 'papers' | 'slot' | 'isVisitors' | 'isUnlisted'
>

/** Checks the papers, and copies them to where they last. Each keeps the name under which it is sent. */
export async function holdRequest(request: NewRequest, { anyKind = false } = {}): Promise<HeldRequest> {
  for (const paper of request.papers) await checkFile(paper, { anyKind })
  const copies = await copyAllForUpload(request.papers)
  const papers = request.papers.map((paper, index) => ({ ...paper, fileUri: copies[index]!.fileUri }))
  return { ...newAttempt(), ...request, papers }
}

/** For a country's `QueueRules`, which add how its API tells what it holds. */
export const requestRules = {
  filesOf: ({ papers }) => papers,
  kindOf: ({ kind }) => kind,
  subjectOf: ({ kind, subject, path, fields }) => subject && JSON.stringify([kind, subject, path, fields]),
  async send({ path, papers, fields }, { api, onProgress }): Promise<unknown> {
    const answer = await sendFiles(api, { path, files: papers, fields, onProgress })
    // A proxy's page with status 200 must not cost the only copies.
    if (typeof answer === 'string' && /^\s*</.test(answer)) throw new Error('The answer is a web page')
    return answer
  },
} satisfies Partial<QueueRules<HeldRequest, never>>
