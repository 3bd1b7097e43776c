// The conditions and templates of the editors' content, over what is known of the member. Both libraries load
// with this file, so callers take it from `useEvaluators`.
import { Liquid } from 'liquidjs'
import type { ConditionAlias } from '@/api-sdk/content/programs'
import { Logger } from '@/foundation/logger'
import { translator } from '@/foundation/texts'
import { logger } from '../logger'
import { evaluate, parseExpression, substitute, type Variables } from './expressions'
import { toMedicalProfileObject, type MedicalProfile, type Member } from './medicalProfile'

export interface FormatOptions {
  user?: Member
  extraVariables?: Variables
  /** Names for conditions, in order: each may use those before it. */
  aliases?: readonly ConditionAlias[]
  /** Stands for a text that no log may hold. */
  nameInLogs?: string
}

export interface ConditionOptions extends FormatOptions {
  /** What can't be evaluated is then false. A text that isn't an expression still throws. */
  ignoreErrors?: boolean
}

const CHILD_GENDER = 'M'

/** We know nothing of the child, so its words beat any trait of the same name. */
const childVariables = () => ({
  child_name: translator<keyof typeof import('../program/texts/fr.json')>()('healthProgram:yourBaby'),
  child_gender: CHILD_GENDER,
})

function valueOf(
  expression: ReturnType<typeof parseExpression>,
  variables: Variables,
  ignoreErrors: boolean,
) {
  try {
    return evaluate(expression, variables)
  } catch (error) {
    if (ignoreErrors) return false
    throw error
  }
}

export function evaluateConditionWithMedicalProfile(
  condition: string,
  medicalProfile: MedicalProfile,
  { user, extraVariables, aliases = [], ignoreErrors = false }: ConditionOptions = {},
): boolean {
  // The last one goes first, since it may bring in the names of those before it.
  const expression = aliases.reduceRight(
    (outer, alias) => substitute(outer, alias.name, alias.condition),
    parseExpression(condition),
  )
  const variables = {
    ...toMedicalProfileObject(medicalProfile),
    ...(user && { gender: user.guessGender }),
    ...extraVariables,
    ...childVariables(),
  }
  return Boolean(valueOf(expression, variables, ignoreErrors))
}

const told = new Set<string>()

/** Each slip of an editor is told once, not at every render. */
function tellOnce(text: string, tell: () => void) {
  if (!told.has(text)) tell()
  told.add(text)
}

const tellOfCondition = (condition: string, error: unknown) =>
  tellOnce(condition, () => logger.error('A condition cannot be evaluated', { condition, error }))

/** For screens and lists: an editor's slip costs only what this one condition decides. No condition always holds. */
export function isConditionMet(
  condition: string | null | undefined,
  medicalProfile: MedicalProfile,
  options?: ConditionOptions,
) {
  try {
    return !condition || evaluateConditionWithMedicalProfile(condition, medicalProfile, options)
  } catch (error) {
    if (condition) tellOfCondition(condition, error)
    return false
  }
}

/** Of "un|une", a woman reads the second. */
const pickBy = (gender: string | null | undefined) => (forms: unknown) => {
  if (typeof forms !== 'string') throw new Error('Only a text has a form for each gender')
  const [first, second = first] = forms.split('|')
  return gender === 'F' ? second : first
}

const engines = new Map<string | null, Liquid>()

/** Each takes long to make, and is made once. */
function engineFor(gender: Member['guessGender']) {
  const known = engines.get(gender)
  if (known) return known
  // Without templates of its own, the library would look for included ones on the network.
  const engine = new Liquid({ templates: {} })
  engine.registerFilter('genderize', pickBy(gender))
  engine.registerFilter('child_genderize', pickBy(CHILD_GENDER))
  engines.set(gender, engine)
  return engine
}

function templateVariables(
  medicalProfile: MedicalProfile,
  { user, extraVariables, aliases = [] }: FormatOptions,
) {
  // A template takes a withdrawn answer for 0, and a missing one for none.
  const answers = Object.entries(toMedicalProfileObject(medicalProfile)).filter(([, value]) => value !== null)
  const variables: Record<string, unknown> = {
    ...Object.fromEntries(answers),
    ...(user && { name: user.firstName, gender: user.guessGender }),
    ...extraVariables,
    ...childVariables(),
  }
  for (const { name, condition } of aliases) {
    try {
      variables[name] = valueOf(parseExpression(condition), variables, true)
    } catch (error) {
      tellOfCondition(condition, error)
      variables[name] = false
    }
  }
  return variables
}

/** Never run a member's own words through it. A template with a slip is shown as it was written. */
export function formatStringWithMedicalProfile(
  format: string,
  medicalProfile: MedicalProfile,
  options: FormatOptions = {},
): string {
  try {
    const engine = engineFor(options.user?.guessGender ?? null)
    return engine.parseAndRenderSync(format, templateVariables(medicalProfile, options))
  } catch (error) {
    const { nameInLogs } = options
    // The error quotes the text.
    const context = nameInLogs ? { format: nameInLogs } : { format, error }
    tellOnce(format, () => Logger.error('Cannot format string with medical profile', context))
    return format
  }
}
