// Packs src/platform/messengerScript.ts with its kit into one text, which phones put into a page. After a change to
// either, run:
//   node scripts/bundle-messenger.mjs
import { execFileSync } from 'node:child_process'
import { readFileSync, writeFileSync } from 'node:fs'

const FOLDER = 'src/platform'
const [target = `${FOLDER}/messengerScript.generated.ts`] = process.argv.slice(2)
const licence = readFileSync('node_modules/@intercom/messenger-js-sdk/LICENSE', 'utf8').trim()

const script = execFileSync(
  'node_modules/.bin/esbuild',
  [`${FOLDER}/messengerScript.ts`, '--bundle', '--minify', '--target=es2020', '--log-level=warning'],
  { encoding: 'utf8' },
)
writeFileSync(
  target,
  `// Written by scripts/bundle-messenger.mjs. The messenger's kit in it has this licence:
//
${licence.replace(/^/gm, '// ').replace(/ +$/gm, '')}

export const messengerScript = ${JSON.stringify(script.trim())}
`,
)
