import { spawnSync } from 'node:child_process'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'

function check(files: Record<string, string | object>) {
  const root = mkdtempSync(join(tmpdir(), 'texts-'))
  for (const [path, content] of Object.entries(files)) {
    mkdirSync(dirname(join(root, path)), { recursive: true })
    writeFileSync(join(root, path), typeof content === 'string' ? content : JSON.stringify(content, null, 2))
  }
  const { status, stdout } = spawnSync(process.execPath, [join(__dirname, 'check-texts.mjs'), root], {
    encoding: 'utf8',
  })
  rmSync(root, { recursive: true })
  return { status, stdout }
}

const title = { 'app:title': 'Title' }
const sound = {
  'ca-mobile/home/texts/en.json': title,
  'ca-mobile/home/texts/fr.json': title,
  'ca-mobile/home/Home.tsx': "t('app:title')",
}

test('accepts families, variants and a country’s own wording of a shared key', () => {
  const common = { 'app:status.paid': 'Paid', 'app:step.title': 'Step' }
  expect(
    check({
      ...sound,
      'features/claims/texts/en.json': {
        ...title,
        ...common,
        'app:n_one': 'One',
        'app:n_other': '{{count}}',
        'app:hi': 'Hi',
      },
      'features/claims/texts/fr.json': {
        ...title,
        ...common,
        'app:n_one': '{{count}}',
        'app:n_other': '{{ count }}',
        'app:hi_M': 'Cher',
        'app:hi_F': 'Chère',
      },
      'features/claims/Claims.tsx':
        "t(`app:status.${claim.status}`); t('app:n'); t('app:hi'); const at = 'app:step'; t(`${at}.title`)",
    }),
  ).toEqual({ status: 0, stdout: expect.stringContaining('in order') })
})

test.each([
  ['is not used', { 'ca-mobile/home/Home.tsx': '', 'ca-mobile/home/Home.test.tsx': "t('app:title')" }],
  ['is not used', { 'ca-mobile/home/Home.tsx': '', 'fr-mobile/Home.tsx': "t('app:title')" }],
  ['is not used', { 'ca-mobile/home/Home.tsx': '', 'shared/any.ts': 't(`app:${key}`)' }],
  ['is missing in fr', { 'ca-mobile/home/texts/fr.json': {} }],
  ['fr: {{name}}', { 'ca-mobile/home/texts/fr.json': { 'app:title': '{{name}}' } }],
  ['fr: </b> <b>', { 'ca-mobile/home/texts/fr.json': { 'app:title': '<b>Titre</b>' } }],
  ['has no "_other"', { 'ca-mobile/home/texts/fr.json': { 'app:title_one': 'Titre' } }],
  ['stands twice', { 'ca-mobile/home/texts/fr.json': '{\n"app:title": "a",\n"app:title": "b"\n}' }],
  ['also stands in', { 'ca-mobile/more/texts/en.json': title, 'ca-mobile/more/texts/fr.json': title }],
  ['fr.json is missing', { 'ca-mobile/more/texts/en.json': {} }],
])('fails with "%s" (%#)', (problem, change) => {
  expect(check({ ...sound, ...change })).toEqual({ status: 1, stdout: expect.stringContaining(problem) })
})
