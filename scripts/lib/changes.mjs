// What `npm test -- --changed` has to run. It judges by folders, and when in doubt it runs more.
import { execFileSync } from 'node:child_process'
import { existsSync } from 'node:fs'

const git = (...args) => execFileSync('git', args, { encoding: 'utf8' }).split('\0').filter(Boolean)

/** All that differs from a commit, whether it is committed, only saved, new or deleted. */
export const filesChangedSince = (commit) => [
  ...git('diff', '-z', '--name-only', '--no-renames', commit, '--'),
  ...git('ls-files', '-z', '--others', '--exclude-standard'),
]

const PROSE = /^docs\/|\.md$/
const JEST_TEST = /\.test\.tsx?$/
const OF_A_COUNTRY = /^(?:src\/(\w\w)-mobile|(?:src\/api-sdk|local-server|e2e)\/(\w\w))\//

/** The journeys that a file can break: a file, some folders, or "e2e/" for all. */
function journeysOf(file) {
  if (JEST_TEST.test(file) || file.startsWith('test/')) return []
  if (file.endsWith('.journey.ts')) return existsSync(file) ? [file] : []
  const country = OF_A_COUNTRY.exec(file)?.slice(1).find(Boolean)
  // The shell is tried through the countries.
  return country ? [`e2e/${country}/`, 'e2e/shell/'] : ['e2e/']
}

/** Jest follows imports, so it can't tell what depends on a deleted file, a script, a setting or its own set-up. */
const isFollowedByJest = (file) => /^(src|local-server|e2e)\//.test(file) && existsSync(file)

/** For each step that the files call for, the arguments that narrow it. The steps that take seconds always run. */
export function stepsFor(changed) {
  const files = changed.filter((file) => !PROSE.test(file))
  const journeys = [...new Set(files.flatMap(journeysOf))]
  const touchesPhones = files.some((file) => /^(modules\/|plugins\/|src\/platform\/|[^/]+$)/.test(file))
  return {
    types: [],
    lint: [],
    format: [],
    texts: [],
    ...(files.length && {
      jest: files.every(isFollowedByJest) ? ['--passWithNoTests', '--findRelatedTests', ...files] : [],
    }),
    ...(journeys.length && { journeys: journeys.includes('e2e/') ? [] : journeys }),
    ...(touchesPhones && { kits: [], prebuild: [], ios: [], android: [] }),
  }
}
