// Rules of our own for the linter. Each holds one habit of docs/architecture.md, "Rules that hold everywhere".

const NONE = {
  ArrayExpression: (node) => node.elements.length === 0,
  ObjectExpression: (node) => node.properties.length === 0,
  Literal: (node) => [0, false, ''].includes(node.value),
}
const isNone = (node) => NONE[node.type]?.(node) ?? false

/** Where a name was declared: its own place in that pattern or declaration. */
function declarationOf(name, context) {
  for (let scope = context.sourceCode.getScope(name); scope; scope = scope.upper) {
    const variable = scope.set.get(name.name)
    if (variable) return variable.defs[0]?.name
  }
}

/** `steps.find(…)`, and not a hook's call: its `data` is no answer. */
const isMethodCall = (node) => node.type === 'CallExpression' && node.callee.type === 'MemberExpression'

/** Whether the expression is a query's `data`, or a name for it: `const { data: family } = …`, `const family = ….data`. */
function isAnswer(node, context) {
  if (node.type === 'ChainExpression') return isAnswer(node.expression, context)
  if (node.type === 'MemberExpression') return node.property.name === 'data' && !isMethodCall(node.object)
  const declared = node.type === 'Identifier' && declarationOf(node, context)?.parent
  if (declared?.type === 'Property') return declared.key.name === 'data'
  return declared?.type === 'VariableDeclarator' && declared.init !== null && isAnswer(declared.init, context)
}

/** Whether the expression is what a query has answered, or is nothing while there is no answer: `data?.some(…)`. */
function readsAnswer(node, context) {
  if (isAnswer(node, context)) return true
  if (node.type === 'ChainExpression') return readsAnswer(node.expression, context)
  if (node.type === 'CallExpression') return readsAnswer(node.callee, context)
  if (node.type !== 'MemberExpression') return false
  return isAnswer(node.object, context) ? node.optional : readsAnswer(node.object, context)
}

const unknownIsNotNone = {
  create: (context) => {
    const report = (node) =>
      context.report({
        node,
        message:
          'Not known yet isn’t none: wait for the answer (PendingPage, PendingSection, `data && …`). A list that only draws takes `listedSoFar`.',
      })
    return {
      LogicalExpression(node) {
        if (node.operator === '??' && isNone(node.right) && readsAnswer(node.left, context)) report(node)
      },
      'ObjectPattern > Property > AssignmentPattern'(node) {
        if (node.parent.key.name === 'data' && isNone(node.right)) report(node)
      },
    }
  },
}

const isFunction = (node) => node?.type === 'ArrowFunctionExpression' || node?.type === 'FunctionExpression'

/** Whether the node stands in what runs after a failure: a `catch`, or a callback for errors. */
function followsFailure(node) {
  for (let inner = node, outer = node.parent; outer; inner = outer, outer = outer.parent) {
    if (outer.type === 'CatchClause') return true
    if (!isFunction(inner)) continue
    if (outer.type === 'Property' && outer.key.name === 'onError') return true
    const called = outer.type === 'CallExpression' && outer.callee.property?.name
    if (called === 'catch' || (called === 'then' && outer.arguments[1] === inner)) return true
  }
  return false
}

const isFailure = (node) => {
  if (node.type === 'UnaryExpression') return isFailure(node.argument)
  if (node.type === 'CallExpression') return node.callee.name === 'Boolean' && isFailure(node.arguments[0])
  return (node.type === 'MemberExpression' ? node.property.name : node.name) === 'failure'
}
const isAlert = (node) => node.type === 'JSXElement' && node.openingElement.name.name === 'Alert'

const lostIsNotRefused = {
  create: (context) => ({
    CallExpression(node) {
      const [request] = node.arguments
      if (node.callee.name !== 'showToast' || request?.type !== 'ObjectExpression') return
      const isNegative = request.properties.some(
        ({ key, value }) => key?.name === 'variant' && value.value === 'negative',
      )
      if (isNegative && followsFailure(node))
        context.report({
          node,
          message: 'Without an answer nobody knows whether it was done: take `tellFailure`.',
        })
    },
    'ConditionalExpression, LogicalExpression'(node) {
      const [test, shown] = node.test ? [node.test, node.consequent] : [node.left, node.right]
      if (isFailure(test) && isAlert(shown))
        context.report({
          node,
          message: 'Without an answer nobody knows whether it was done: take `<SendFailure>`.',
        })
    },
  }),
}

const WRITES = ['post', 'patch', 'del', 'uploadFiles']
const isApi = (node) => ['api', 'rawApi'].includes(node.property?.name ?? node.name)
const isSettled = ({ key, value }) => key?.name === 'ifLost' && value.value === 'settled'

/** A mutation's request that leaves straight from its `send` has nobody who asks what became of it. */
const settledIsSettled = {
  create: (context) => ({
    'CallExpression > MemberExpression.callee'(node) {
      if (!WRITES.includes(node.property.name) || !isApi(node.object)) return
      let sender = node.parent
      while (sender && !isFunction(sender)) sender = sender.parent
      const declared = sender?.parent
      if (declared?.key?.name === 'send' && declared.parent.properties.some(isSettled))
        context.report({
          node,
          message: 'Send it by `sendAndCheck` or `sendOrFind`, or say in `ifLost` who else asks the server.',
        })
    },
  }),
}

export default {
  meta: { name: 'kivo' },
  rules: {
    'unknown-is-not-none': unknownIsNotNone,
    'lost-is-not-refused': lostIsNotRefused,
    'settled-is-settled': settledIsSettled,
  },
}
