/*
 * Checks which steps, and with which arguments, a list of changed files calls for. Each case
 * passes through a child process as JSON, and three of the steps are compared. The rule looks at
 * the disk, so the paths must exist or be absent as the cases expect.
 */
import { execFileSync } from 'node:child_process'

// Jest doesn't load .mjs files, so the rule runs in a process of its own.
function stepsFor(files: string[]): Record<string, string[] | undefined> {
  const program = `import('./scripts/lib/changes.mjs').then(({ stepsFor }) =>
    console.log(JSON.stringify(stepsFor(${JSON.stringify(files)}))))`
  return JSON.parse(execFileSync(process.execPath, ['-e', program], { encoding: 'utf8' }))
}

/**
 * An empty list runs the whole step; a missing key leaves the step out.
 */
const ALL: string[] = []
const RELATED = expect.arrayContaining(['--findRelatedTests'])
const JOURNEY = 'e2e/shell/start.journey.ts'

test.each([
  [['README.md'], {}],
  [['local-server/server.test.ts'], { jest: RELATED }],
  [[JOURNEY], { jest: RELATED, journeys: [JOURNEY] }],
  [['src/ca-mobile/CaApp.ts'], { jest: RELATED, journeys: ['e2e/ca/', 'e2e/shell/'] }],
  [['src/api-sdk/fr/deleted.ts'], { jest: ALL, journeys: ['e2e/fr/', 'e2e/shell/'] }],
  [['src/ca-mobile/CaApp.ts', 'src/foundation/dates.ts'], { jest: RELATED, journeys: ALL }],
  [['package.json'], { jest: ALL, journeys: ALL, ios: ALL }],
])('a change of %j runs what it can break', (files, expected) => {
  const { jest, journeys, ios } = stepsFor(files)
  // `toEqual` takes an undefined key for a missing one, so `{}` means none of the three.
  expect({ jest, journeys, ios }).toEqual(expected)
})
