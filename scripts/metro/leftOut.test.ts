import { execFileSync } from 'node:child_process'

// In Node, what the bundler leaves out can be taken away from a real package.
const loadWithoutIt = `
  const { resolver } = require('./metro.config')
  const Module = require('node:module')
  const load = Module._load
  Module._load = (name, parent, ...rest) => {
    const context = { originModulePath: parent?.filename ?? '', resolveRequest: () => ({}) }
    return resolver.resolveRequest(context, name, 'ios').type === 'empty' ? {} : load(name, parent, ...rest)
  }
  console.log(typeof require('@sentry/react').captureException)
`

test('the error reports of phones start without what the bundler leaves out', () =>
  expect(execFileSync('node', ['-e', loadWithoutIt], { encoding: 'utf8' })).toContain('function'))
