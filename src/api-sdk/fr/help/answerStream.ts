import type { NamedFile } from '@/platform/files'
import { device } from '@/platform/device'
import { delay } from '@/foundation/delay'
import {
  convertObjectKeysToCamelCase,
  convertObjectKeysToSnakeCase,
  createForm,
  fitShape,
  orElse,
  UnexpectedAnswerError,
  type Api,
} from '../../core'
import { createEventReader } from '../../core/http/eventStream'
import { toParts } from '../../core/http/files'

export interface AutomatedAnswerStreamRequest {
  memberMessage: string
  /** A short code, such as "coverage_table". */
  entryPoint: string
  /** Where the member came from. */
  context?: Record<string, string | null | undefined>
  /** The contact that this question continues. */
  aiAssistantContactId?: string | null
  files?: NamedFile[]
}

/** A card that opens a screen of the app. */
export interface NavigationInfo {
  screenName: string
  linkText: string
  screenParams?: Record<string, unknown> | null
  iconVisual?: string | null
  iconVariant?: string | null
  emojiVisual?: string | null
  useSecondaryButton?: boolean | null
}

/** One event of the stream. What it says of the whole answer holds when it is the last. */
export interface AutomatedAnswerStreamPayload {
  aiAssistantContactId?: string | null
  specializedEngine?: boolean | null
  canAnswer?: boolean | null
  firstTimeUser?: boolean | null
  /** The next piece of the answer. */
  automatedAnswer?: string | null
  isMultiShotEnabled?: boolean | null
  isEndOfConversation?: boolean | null
  navigationInfo: NavigationInfo | null
  setUnsatisfied?: boolean | null
  askForUnsatisfiedMessage?: boolean | null
}

const payloadShape = {
  'aiAssistantContactId?': 'string',
  'automatedAnswer?': 'string',
  // A broken card doesn't cost the answer.
  navigationInfo: orElse({ screenName: 'string', linkText: 'string' }, null),
} as const

const END = '[DONE]'
const REPEAT_AFTER_MS = 1000
/** So long may the assistant say nothing. */
const PATIENCE_MS = 60_000

function parsePayload(data: string) {
  const fitted = fitShape<AutomatedAnswerStreamPayload>(parse(data), payloadShape)
  if (!fitted.fits) throw new UnexpectedAnswerError(fitted.faults)
  return fitted.value
}

// The parser's own message would quote the answer.
function parse(data: string): unknown {
  try {
    return convertObjectKeysToCamelCase(JSON.parse(data))
  } catch {
    return undefined
  }
}

const createQuestion = ({ files = [], ...request }: AutomatedAnswerStreamRequest) =>
  createForm([
    {
      message: request.memberMessage,
      entry_point: request.entryPoint,
      context: request.context && JSON.stringify(convertObjectKeysToSnakeCase(request.context)),
      ai_assistant_contact_id: request.aiAssistantContactId || undefined,
    },
    ...toParts(files),
  ])

/**
 * Asks the assistant. `onPayload` gets each event as it arrives. Resolves once the answer is whole, and rejects when
 * it fails, is cut, stays silent or is stopped by `signal`.
 */
export async function streamAutomatedAnswer(
  api: Api,
  request: AutomatedAnswerStreamRequest,
  { signal, onPayload }: { signal: AbortSignal; onPayload(payload: AutomatedAnswerStreamPayload): void },
) {
  const question = await createQuestion(request)
  const giveUpAt = Date.now() + PATIENCE_MS
  let hasBegun = false

  // An answer that ends before it has begun is asked for again. Later, its words would come twice.
  while (!hasBegun && !signal.aborted && Date.now() < giveUpAt) {
    const isWhole = await ask(api, question, signal, (payload) => {
      hasBegun = true
      onPayload(payload)
    })
    if (isWhole) return
    if (!hasBegun) await delay(REPEAT_AFTER_MS)
  }
  throw new Error('The answer was cut')
}

/** Tells whether the end mark has come. */
async function ask(
  api: Api,
  question: FormData,
  signal: AbortSignal,
  onPayload: (payload: AutomatedAnswerStreamPayload) => void,
) {
  const line = new AbortController()
  const close = () => line.abort()
  signal.addEventListener('abort', close)
  let outcome: 'whole' | Error | undefined

  const read = createEventReader((data) => {
    if (outcome) return
    try {
      if (data === END) outcome = 'whole'
      else onPayload(parsePayload(data))
    } catch (error) {
      outcome = error as Error
    }
    if (outcome) close()
  })

  try {
    await api.post('/automated_answer/generate_answer', question, {
      headers: { 'X-Platform': device.os },
      signal: line.signal,
      onText: read,
    })
  } catch (error) {
    outcome ??= error as Error
  } finally {
    signal.removeEventListener('abort', close)
  }
  if (outcome instanceof Error) throw outcome
  return outcome === 'whole'
}
