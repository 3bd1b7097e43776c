// The language of the editors' conditions:
//
//   pain_level >= 7 and not has_surgery
//   pain_area in ['neck', 'upper_back'] or 'neck' in all_areas
//
// It has numbers, texts in either quotes, true, false, names, brackets and the operators below. "not" binds
// tightest. A name that isn't known has no value: nothing is larger or smaller than it, and `not` of it is true.
import jsep, { type Expression } from 'jsep'

export type { Expression }
export type Variables = Readonly<Record<string, unknown>>

const isMissing = (value: unknown) => value === undefined || value === null

/** Several answers to one question are kept as one text, joined by commas. */
const partsOf = (value: unknown) =>
  (Array.isArray(value) ? value : String(value).split(',')).map((part) => String(part).trim())

/** With a side that has no value, the result is `otherwise`. Texts are compared and joined as texts. */
const withBoth =
  (otherwise: unknown) =>
  (apply: (left: number, right: number) => unknown) =>
  (left: unknown, right: unknown) =>
    isMissing(left) || isMissing(right) ? otherwise : apply(left as number, right as number)
const compare = withBoth(false)
const calculate = withBoth(undefined)

/** The later ones bind more tightly. */
const operators: Record<string, (left: unknown, right: unknown) => unknown>[] = [
  { or: (left, right) => left || right },
  { and: (left, right) => left && right },
  {
    '==': (left, right) => (left ?? null) === (right ?? null),
    '!=': (left, right) => (left ?? null) !== (right ?? null),
  },
  {
    '<': compare((left, right) => left < right),
    '<=': compare((left, right) => left <= right),
    '>': compare((left, right) => left > right),
    '>=': compare((left, right) => left >= right),
    in: compare((left, right) => partsOf(right).includes(String(left))),
  },
  { '+': calculate((left, right) => left + right), '-': calculate((left, right) => left - right) },
  {
    '*': calculate((left, right) => left * right),
    '/': calculate((left, right) => left / right),
    '%': calculate((left, right) => left % right),
  },
]
const unary: Record<string, (value: unknown) => unknown> = {
  not: (value) => !value,
  '-': (value) => (isMissing(value) ? undefined : -(value as number)),
}

jsep.removeAllBinaryOps()
jsep.removeAllUnaryOps()
for (const [level, names] of operators.entries())
  for (const name of Object.keys(names)) jsep.addBinaryOp(name, level + 1)
for (const name of Object.keys(unary)) jsep.addUnaryOp(name)

const binary = Object.assign({}, ...operators) as (typeof operators)[number]
const parsed = new Map<string, Expression>()

/** Throws when the text isn't one expression. */
export function parseExpression(text: string): Expression {
  const known = parsed.get(text)
  if (known) return known
  const expression = jsep(text)
  if (expression.type === 'Compound') throw new Error('A condition is one expression')
  parsed.set(text, expression)
  return expression
}

const isExpression = (value: unknown): value is Expression =>
  typeof value === 'object' && value !== null && 'type' in value

/** Puts another condition in place of each occurrence of a name. It is parsed only when the name occurs. */
export function substitute(expression: Expression, name: string, condition: string): Expression {
  if (expression.type === 'Identifier')
    return expression.name === name ? parseExpression(condition) : expression
  const inside = (part: unknown): unknown => {
    if (Array.isArray(part)) return part.map(inside)
    return isExpression(part) ? substitute(part, name, condition) : part
  }
  return Object.fromEntries(
    Object.entries(expression).map(([key, part]) => [key, inside(part)]),
  ) as Expression
}

/** Throws on what the language doesn't have, such as a call. */
export function evaluate(expression: Expression, variables: Variables): unknown {
  const valueOf = (part: unknown) => evaluate(part as Expression, variables)
  switch (expression.type) {
    case 'Literal':
      return expression.value
    case 'Identifier': {
      const name = expression.name as string
      return Object.hasOwn(variables, name) ? variables[name] : undefined
    }
    case 'ArrayExpression':
      return (expression.elements as unknown[]).map(valueOf)
    case 'UnaryExpression':
      return unary[expression.operator as string]?.(valueOf(expression.argument))
    case 'BinaryExpression':
      return binary[expression.operator as string]?.(valueOf(expression.left), valueOf(expression.right))
    default:
      throw new Error(`A condition can't hold a ${expression.type}`)
  }
}
